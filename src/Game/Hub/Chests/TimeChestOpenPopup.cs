/*
 * Shows a closed chest that drops in, waits for one tap and then runs the action in its config.
 * Construct supplies that config, which OnCreated needs for the picture and the title; OnEnabled
 * starts the fall. A tap runs Open, which goes straight to Burst, or through Shake if the config
 * asks for suspense. Burst closes the popup before it calls OnClick. The reward is read only to
 * colour the light; nothing is given to the player here.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Chests;

/// <summary>A chest that waits for a tap.</summary>
internal sealed class TimeChestOpenPopup : SceneComponent, IPopup
{
    public const string Template = "Prefabs/UI/HubScene/Popups/OpenChest/OpenChestScreen";

    private const float LandTime = .28f, PopTime = .22f;

    private static readonly Vector2 Above = new(0, -640);

    [Required] private readonly Picture _rays = null!, _glow = null!, _chest = null!;
    [Required] private readonly Button _clickedImage = null!;
    [Required] private readonly Label _title = null!, _hint = null!;

    [Inject] private readonly TimeLootBoxSpawner _looks = null!;
    [Inject] private readonly Tweens _tweens = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly InterfaceSounds _sounds = null!;
    [Inject] private readonly IPopupSystem _popups = null!;

    private TimeChestOpenPopupConfig _config = null!;

    private string Name => _texts.Get(_config.NameKey);

    protected override void OnCreated()
    {
        _clickedImage.Clicked += Open;
        _clickedImage.SceneObject.Add<SpaceTap>();
        _chest.Sprite = _looks.Spawn(_config.Kind, isOpen: false);
        _title.Write(_config.Quantity > 1 ? $"{Name} ×{_config.Quantity}" : Name);
    }

    protected override void OnEnabled()
    {
        var (screen, chest) = (SceneObject.Get<Element>(), _chest.SceneObject);
        _tweens.Start(this, LandTime / 2, share => screen.Alpha = share);
        // The chest starts 640 off its place and ends on it. Landing squashes it to 1.14 of its
        // width and 0.84 of its height, and the second step brings both back to 1.
        _tweens.Start(this, LandTime, share => chest.LocalPosition = Above * (1 - share), Ease.In)
            .Then(PopTime, share => chest.LocalScale = new(1 + .14f * (1 - share), 1 - .16f * (1 - share)));
    }

    protected override void OnDisabled() => _tweens.Kill(this);

    [Template(Template)]
    private static void Build(SceneObject popup) => popup.BuildAs("Screens/11-chest").AddView<TimeChestOpenPopup>();

    [Inject]
    private void Construct(TimeChestOpenPopupConfig config) => _config = config;

    /// <summary>Only the first tap counts, also while the chest still falls.</summary>
    private void Open()
    {
        _clickedImage.Clicked -= Open;
        if (_config.Suspense > 0) Shake();
        else Burst();
    }

    /// <summary>The light climbs through the colours up to that of the best thing inside.</summary>
    private void Shake()
    {
        // The fall may still be running and would fight with the shaking over position and scale.
        // Its fade-in dies with it, so the alpha has to be set to 1 by hand.
        _tweens.Kill(this);
        _hint.SceneObject.IsActive = _chest.Hops = false;
        SceneObject.Get<Element>().Alpha = 1;
        // Max throws on an empty reward. OpenChestPopupPresenter queues no chest without loot, and
        // any other caller must keep to that.
        var (chest, best) = (_chest.SceneObject, _config.Reward.Max(line => line.RankOf()));
        _tweens.Start(this, _config.Suspense, share =>
        {
            // Rounding up reaches the best rank only in the last stretch: with a best rank of 3, a
            // share of 0.5 gives 1.5 and so the light of rank 2.
            _rays.Tint = _glow.Tint = RewardLight.Of((int)MathF.Ceiling(share * best));
            _glow.Alpha = .5f + .5f * share;
            chest.LocalPosition = new(MathF.Sin(share * 140) * 14 * share, 0);
            chest.LocalRotation = MathF.Sin(share * 110) * 7 * share;
            chest.LocalScale = new(1 + .12f * share);
        }, Ease.Linear).OnEnd(Burst);
    }

    private void Burst()
    {
        _sounds.Play("ChestOpen");
        SceneObject.IsActive = false;   // or it would fade away across the chest that bursts open
        _popups.Close(_config);
        _config.OnClick();
    }
}
