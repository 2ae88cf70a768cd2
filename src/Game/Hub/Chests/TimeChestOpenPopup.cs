using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Chests;

/// <summary>A chest that waits for a tap. What it holds comes out one by one, and the colour of its light tells first how good it is.</summary>
internal sealed class TimeChestOpenPopup : SceneComponent, IPopup
{
    public const string Template = "Prefabs/UI/HubScene/Popups/OpenChest/OpenChestScreen";

    private const string Gold = "Prefabs/Ui/General/Particles/MagicGold", Sparks = "chest.reveal.";
    private const float LandTime = .28f, ShakeTime = .3f, ShakePerRank = .14f, FlashTime = .4f, MoveTime = .28f, FlightTime = .2f, PopTime = .22f;

    /// <summary>What is rare lets the player wait a little longer.</summary>
    private const float SuspensePerRank = .16f;

    private const float AsideSize = .58f;

    private static readonly Vector2 Above = new(0, -640), Aside = new(0, 158), Higher = new(0, -92), Mouth = new(0, 190);

    /// <summary>Where its gold comes out, while it still stands in the middle.</summary>
    private static readonly Vector2 Inside = new(0, 115);

    [Required] private readonly Picture _rays = null!, _glow = null!, _chest = null!, _light = null!;
    [Required] private readonly RewardItem _item = null!;
    [Required] private readonly Element _sparks = null!, _flash = null!;
    [Required] private readonly Button _clickedImage = null!, _skip = null!;
    [Required] private readonly Label _title = null!, _left = null!, _hint = null!;

    [Inject] private readonly ArtLibrary _art = null!;
    [Inject] private readonly TimeLootBoxSpawner _looks = null!;
    [Inject] private readonly Tweens _tweens = null!;
    [Inject] private readonly IColorsProvider _colours = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly RewardItemFillService _lines = null!;
    [Inject] private readonly InterfaceSounds _sounds = null!;
    [Inject] private readonly IPopupSystem _popups = null!;

    private TimeChestOpenPopupConfig _config = null!;
    private ParticleLayer _particles = null!;
    private Action _onTap = null!;
    private int _shown;

    private string Name => _texts.Get(_config.NameKey);

    private int BestRank => _config.Reward.Max(line => line.RankOf());

    protected override void OnCreated()
    {
        _particles = _sparks.SceneObject.AddChild("Particles").Add<ParticleLayer>();
        _particles.Fill();
        _clickedImage.Clicked += () => _onTap();
        _clickedImage.SceneObject.Add<SpaceTap>();
        _skip.Clicked += () => Leave(_config.OnSkip);
        _chest.Sprite = _looks.Spawn(_config.Kind, isOpen: false);
        _title.Write(_config.Quantity > 1 ? $"{Name} ×{_config.Quantity}" : Name);
        _onTap = Shake;
    }

    protected override void OnEnabled()
    {
        var (screen, chest) = (SceneObject.Get<Element>(), _chest.SceneObject);
        _tweens.Start(this, LandTime / 2, share => screen.Alpha = share);
        _tweens.Start(this, LandTime, share => chest.LocalPosition = Above * (1 - share), Ease.In)
            .Then(PopTime, share => Squash(1 - share));
    }

    protected override void OnDisabled() => _tweens.Kill(this);

    [Template(Template)]
    private static void Build(SceneObject popup) => popup.BuildAs("Screens/11-chest").AddView<TimeChestOpenPopup>();

    [Inject]
    private void Construct(TimeChestOpenPopupConfig config) => _config = config;

    /// <summary>The light climbs through the colours up to that of the best thing inside.</summary>
    private void Shake()
    {
        Settle(default, 1);
        _onTap = Burst;
        _hint.SceneObject.IsActive = _chest.Hops = false;
        var (chest, best) = (_chest.SceneObject, BestRank);
        _tweens.Start(this, ShakeTime + ShakePerRank * best, share =>
        {
            Shine((int)MathF.Ceiling(share * best));
            _glow.Alpha = .5f + .5f * share;
            chest.LocalPosition = new(MathF.Sin(share * 70) * 14 * share, 0);
            chest.LocalRotation = MathF.Sin(share * 55) * 7 * share;
            chest.LocalScale = new(1 + .12f * share);
        }, Ease.Linear).OnEnd(Burst);
    }

    private void Burst()
    {
        Settle(default, 1);
        _onTap = Reveal;
        _sounds.Play("ChestOpen");
        _chest.Sprite = _looks.Spawn(_config.Kind, isOpen: true);
        _particles.Play(_art.Effect(Gold), fromMiddle: Inside);
        _tweens.Start(this, FlashTime, share => _flash.Alpha = 1 - share);
        _tweens.Start(this, PopTime, share => Squash(-(1 - share)))
            .Then(MoveTime, MakeRoom, Ease.InOut)
            .OnEnd(Reveal);
    }

    /// <summary>First only a light, then the thing itself. A tap does not wait for it.</summary>
    private void Reveal()
    {
        Settle(default, 1);
        MakeRoom(1);
        _flash.Alpha = 0;
        if (_shown == _config.Reward.Count)
        {
            Leave(_config.OnClick);
            return;
        }
        var (rank, left) = (_config.Reward[_shown].RankOf(), _config.Reward.Count - _shown - 1);
        _onTap = ShowItem;
        _item.SceneObject.IsActive = _title.SceneObject.IsActive = _hint.SceneObject.IsActive = false;
        _left.Write(left > 0 ? $"×{left}" : "");
        Shine(rank);
        var light = _light.SceneObject;
        light.IsActive = true;
        _light.Tint = ColourOf(rank);
        _tweens.Start(this, FlightTime, share => (light.LocalPosition, light.LocalScale) = (Mouth * (1 - share), new(.3f + .9f * share)))
            .Then(SuspensePerRank * Math.Max(0, rank - (int)QualityType.Uncommon), share => light.LocalScale = new(1.2f + share + .12f * MathF.Sin(share * 40)), Ease.Linear)
            .OnEnd(ShowItem);
    }

    private void ShowItem()
    {
        _tweens.Kill(this);
        _onTap = Reveal;
        var line = _config.Reward[_shown++];
        if (line.LootRewardModel is IHeroRewardModel)
        {
            Leave(_config.OnClick);   // there she is
            return;
        }
        _light.SceneObject.IsActive = false;
        _lines.Fill(_item, line);
        _title.Show(line.LootRewardModel.NameKey());   // white: the colours of qualities are made for words on parchment
        _hint.Show("ui.label.tap");
        _item.SceneObject.IsActive = _title.SceneObject.IsActive = _hint.SceneObject.IsActive = true;
        _particles.Play(_art.Effect(Sparks + ((QualityType)line.RankOf()).Key));
        _sounds.Play(line.RankOf() >= (int)QualityType.Epic ? "LvlUp" : "RewardShow");
        var item = _item.SceneObject;
        _tweens.Start(this, PopTime, share => item.LocalScale = new(share), Ease.Back);
    }

    private void Leave(Action then)
    {
        _popups.Close(_config);
        then();
    }

    private Colour ColourOf(int rank) =>
        rank == 0 ? Colour.Parse("#FFE27A") : _colours.GetColor($"color.gacha.{((QualityType)rank).Key}.text");

    private void Shine(int rank) => _rays.Tint = _glow.Tint = ColourOf(rank);

    /// <summary>Ends what moves, and puts the chest where it would have come to.</summary>
    private void Settle(Vector2 place, float size)
    {
        _tweens.Kill(this);
        SceneObject.Get<Element>().Alpha = 1;
        _chest.SceneObject.LocalRotation = 0;
        Put(place, size);
    }

    /// <summary>The chest goes down, and the light up to where its things appear.</summary>
    private void MakeRoom(float share)
    {
        Put(Aside * share, 1 - (1 - AsideSize) * share);
        _rays.SceneObject.LocalPosition = _glow.SceneObject.LocalPosition = Higher * share;
    }

    private void Put(Vector2 place, float size) => (_chest.SceneObject.LocalPosition, _chest.SceneObject.LocalScale) = (place, new(size));

    /// <param name="strength">Broad and low above 0, tall and thin below.</param>
    private void Squash(float strength) => _chest.SceneObject.LocalScale = new(1 + .14f * strength, 1 - .16f * strength);
}
