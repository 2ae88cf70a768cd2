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

    private const float GreetingSize = 2.2f, GreetingDelay = .35f, LinesSize = .62f, FadeDuration = .2f;

    private static readonly Vector2 Hand = new(10, -4), BesideHer = new(370, 0);

    [Required] private readonly Listing _gachaRewards = null!;
    [Required] private readonly Button _dim = null!;
    [Required] private readonly Label _title = null!;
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
        if (_popupConfig.LootReward.Select(HeroOf).FirstOrDefault(hero => hero is not null) is { } hero) Welcome(hero);
    }

    protected override void OnEnabled()
    {
        var screen = SceneObject.Get<Element>();
        _tweens.Start(this, FadeDuration, share => screen.Alpha = share);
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
