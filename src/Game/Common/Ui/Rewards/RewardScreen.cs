using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

/// <summary>Shows what the player has just got, until a tap anywhere.</summary>
internal sealed class RewardScreen : SceneComponent, IPopup
{
    public const string Template = "Prefabs/UI/HubScene/Popups/OpenChest/RewardScreen";

    /// <summary>What she shows of herself as she joins.</summary>
    private const string Greeting = "vfx.selma.fire-cone", GreetingClip = "attack2";

    private const string Gold = "Prefabs/Ui/General/Particles/MagicGold";

    private const float GreetingSize = 2.2f, GreetingDelay = .35f, LinesSize = .62f, FadeDuration = .2f;

    private const float FlashTime = .4f, PopTime = .16f, RiseTime = .3f, ChestSize = 2.27f;

    private static readonly Vector2 Hand = new(10, -4), BesideHer = new(370, 0);

    /// <summary>Where a chest has waited for the tap, seen from where it makes room for the rest.</summary>
    private static readonly Vector2 ChestPlace = new(0, 238);

    [Required] private readonly Listing _gachaRewards = null!;
    [Required] private readonly Button _dim = null!;
    [Required] private readonly Label _title = null!;
    [Required] private readonly Picture _flash = null!, _chest = null!;
    [Required] private readonly Element _sparks = null!;
    [Required] private readonly LivingFigure _hero = null!;
    [Required] private readonly Label _heroText = null!;

    [Inject] private readonly ArtLibrary _art = null!;
    [Inject] private readonly Tweens _tweens = null!;
    [Inject] private readonly IRewardsPresenter _rewards = null!;
    [Inject] private readonly RewardChimes _chimes = null!;
    [Inject] private readonly IPopupSystem _popups = null!;

    private RewardPopupConfig _popupConfig = null!;

    protected override void OnCreated()
    {
        _dim.Clicked += Leave;
        _rewards.Present(_popupConfig.LootReward.Where(reward => HeroOf(reward) is null), _gachaRewards.SceneObject);
        if (_popupConfig.Chest is not null) SceneObject.Add(new Caution { IsEverywhere = true });   // the second click on a chest would put away unseen what was in it
        if (_popupConfig.LootReward.Select(HeroOf).FirstOrDefault(hero => hero is not null) is { } hero) Welcome(hero);
    }

    protected override void OnEnabled()
    {
        var screen = SceneObject.Get<Element>();
        if (_popupConfig.Chest is { } chest) Burst(chest);
        else _tweens.Start(this, FadeDuration, share => screen.Alpha = share);
        _chimes.Play(this, _popupConfig.LootReward.Count);
    }

    protected override void OnDisabled() => _tweens.Kill(this);

    [Template(Template)]
    private static void Build(SceneObject popup)
    {
        popup.BuildAs("Screens/12-rewards");
        popup.FindChild("background")!.IsActive = false;
        popup.FindChild("title")!.Name = "_title";
        var dim = popup.FindChild("dim")!;
        dim.Name = "_dim";
        dim.Add(new Button { Sinks = false, Lights = false, Role = ButtonRole.Go | ButtonRole.Back });
        dim.Add<SpaceTap>();
        popup.AddView<RewardScreen>();
    }

    private static string? HeroOf(IRewardLootInfo reward) =>
        reward is IRewardModelLootInfo { LootRewardModel: IHeroRewardModel hero } ? hero.HeroLootModel.HeroId : null;

    [Inject]
    private void Construct(RewardPopupConfig popupConfig) => _popupConfig = popupConfig;

    /// <summary>Only the first tap counts.</summary>
    private void Leave()
    {
        _dim.Clicked -= Leave;
        _popups.Close(_popupConfig);
        _popupConfig.OnClick?.Invoke();
    }

    /// <summary>The chest bursts open where it has waited, and makes room for what was in it.</summary>
    private void Burst(Sprite open)
    {
        var chest = _chest.SceneObject;
        (_chest.Sprite, chest.IsActive, chest.LocalPosition, chest.LocalScale, _flash.Alpha) = (open, true, ChestPlace, new(ChestSize), 1);
        var gold = _sparks.SceneObject.AddChild("Particles").Add<ParticleLayer>();
        gold.Fill();
        gold.Play(_art.Effect(Gold));
        _tweens.Start(this, FlashTime, share => _flash.Alpha = 1 - share);
        _tweens.Start(this, PopTime, share => chest.LocalScale = ChestSize * new Vector2(1 - .14f * (1 - share), 1 + .16f * (1 - share)))
            .Then(RiseTime, share => (chest.LocalPosition, chest.LocalScale) = (ChestPlace * (1 - share), new(ChestSize + (1 - ChestSize) * share)), Ease.InOut);
        Shine();
    }

    /// <summary>The best of it stands in a light of its own.</summary>
    private void Shine()
    {
        IRewardModelLootInfo[] lines = [.. _popupConfig.LootReward.OfType<IRewardModelLootInfo>().Where(line => HeroOf(line) is null)];
        foreach (var (line, place) in lines.Zip(_gachaRewards.SceneObject.Children))
        {
            if (line.WorthOf() < lines.Max(other => other.WorthOf())) continue;
            var light = place.FindChild("light")!;
            (light.IsActive, light.Get<Picture>().Tint) = (true, RewardLight.Of(line.RankOf()));
        }
    }

    /// <summary>A hero is no line among others: she stands in the middle, and they are beside her.</summary>
    private void Welcome(string heroId)
    {
        _hero.SceneObject.IsActive = _heroText.SceneObject.IsActive = true;
        (_gachaRewards.SceneObject.LocalPosition, _gachaRewards.SceneObject.LocalScale) = (BesideHer, new(LinesSize));
        _title.Show(heroId + ".name");
        _heroText.Show(heroId + ".reward.description");
        _hero.Rig = "hero-preview." + heroId;
        _tweens.Start(this).Wait(GreetingDelay).Do(Greet);
    }

    private void Greet()
    {
        _hero.Player!.PlayOver(GreetingClip);
        var fire = _hero.SceneObject.AddChild("Fire", Hand).Add<ParticleLayer>();
        fire.Fill();
        fire.Play(_art.Effect(Greeting), GreetingSize);
    }
}
