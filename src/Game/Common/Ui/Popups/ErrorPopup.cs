/*
 * Shows a brief message that goes away without a press. ErrorPopupRender creates the prefab with
 * the config, which Construct has to store before OnCreated reads the text from it. OnCreated sets
 * the small, transparent starting state; OnEnabled animates from there and at the end asks the
 * popup system to close the same config.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui.Popups;

internal interface IErrorPopupConfig : IPopupConfig
{
    /// <summary>The key of the message.</summary>
    string Text { get; }

    /// <summary>What the message leaves open.</summary>
    IReadOnlyList<object>? TextArgs { get; }
}

/// <summary>A short message that closes itself.</summary>
internal sealed class ErrorPopupConfig(string text, params object[] textArgs) : IErrorPopupConfig
{
    public string Text { get; set; } = text;

    /// <summary>
    /// An empty list, not null, when only the text is given.
    /// </summary>
    public IReadOnlyList<object> TextArgs => textArgs;

    /// <summary>
    /// IsHeard follows this by default and is false too; the popup plays its own sound in
    /// OnCreated.
    /// </summary>
    public bool IsModal => false;
}

internal sealed class ErrorPopupRender : PopupRenderBase<IErrorPopupConfig>
{
    protected override IPopup CreatePopup(IErrorPopupConfig config, SceneObject parent, IReadOnlyList<SceneObject> hideElements) =>
        parent.Create<ErrorPopup>("Prefabs/UI/General/Popups/Error/ErrorPopup", config);
}

/// <summary>Fades in while it grows, stays for half a second and goes.</summary>
internal sealed class ErrorPopup : SceneComponent, IPopup
{
    private const float InitialScale = .7f, FadeDuration = .2f, DelayDuration = .5f;

    [Required] private readonly Element _popupTransform = null!;
    [Required] private readonly ILocalizeTextComponent _text = null!;

    [Inject] private readonly IPopupSystem _popupSystem = null!;
    [Inject] private readonly Tweens _tweens = null!;

    [Inject] private readonly InterfaceSounds _sounds = null!;

    private IErrorPopupConfig _popupConfig = null!;

    protected override void OnCreated()
    {
        // OnEnabled reads this scale as its starting point, so it has to be set before.
        _popupTransform.SceneObject.LocalScale = new(InitialScale);
        _popupTransform.Alpha = 0;
        _text.SetText(_popupConfig.Text, _popupConfig.TextArgs);
        _sounds.Play("ClickDenied");
    }

    protected override void OnEnabled()
    {
        var (panel, scale) = (_popupTransform, _popupTransform.SceneObject.LocalScale.X);
        // Growth takes 0.2 + 0.5 = 0.7 seconds, so it goes on after the fade-in, through the wait.
        // At a share of 0.5 the scale is 0.7 + 0.3 * 0.5 = 0.85.
        _tweens.Start(this, FadeDuration + DelayDuration, share => panel.SceneObject.LocalScale = new(scale + (1 - scale) * share));
        // Fading in, waiting and fading out take 0.2 + 0.5 + 0.2 = 0.9 seconds before Close. It
        // must get the very config that was shown, since a popup is known by that object and not
        // by its text.
        _tweens.Start(this, FadeDuration, share => panel.Alpha = share).Wait(DelayDuration)
            .Then(FadeDuration, share => panel.Alpha = 1 - share)
            .OnEnd(() => _popupSystem.Close(_popupConfig));
    }

    /// <summary>
    /// Both animations were started with this component as their owner, so one call covers them.
    /// </summary>
    protected override void OnDisabled() => _tweens.Kill(this);

    [Template("Prefabs/UI/General/Popups/Error/ErrorPopup")]
    private static void Build(SceneObject popup) => popup.BuildAs("Screens/26-toast").AddView<ErrorPopup>();

    [Inject]
    private void Construct(IErrorPopupConfig popupConfig) => _popupConfig = popupConfig;
}
