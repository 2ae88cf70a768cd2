/*
 * Carries one simple popup from creation to closing. OnCreated draws the elements, switches on the
 * parts the config asks for and sets the state from which the animation starts. OnEnabled plays
 * it, hides scene elements and switches off the popup below; OnDisabled brings the scene elements
 * back, and Close the popup below. The close button goes through IPopupSystem, which drops the
 * config from its list before the shower calls Close here.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Shows the elements of a <see cref="SimplePopupConfig"/> on a panel that grows in.</summary>
internal sealed class SimplePopup : SceneComponent, IPopup
{
    private const float FadeOutDuration = .2f, DimDuration = .15f, Overshoot = 1.03f;

    [Required] private readonly Stack _container = null!;
    [Required] private readonly Element _backgroundImage = null!;
    [Required] private readonly Button _closeButton = null!;
    [Required] private readonly Element _screenDim = null!;

    [Inject] private readonly ISimplePopupElementsContainerRender _simplePopupElementsContainerRender = null!;
    [Inject] private readonly IPopupSystem _popupSystem = null!;
    [Inject] private readonly IPopupShower _popupShower = null!;
    [Inject] private readonly Tweens _tweens = null!;

    private ISimplePopupConfig _popupConfig = null!;
    private IReadOnlyList<SceneObject> _hideElements = [];
    /// <summary>
    /// The popup this one switched off. It is remembered because by the time of Close this config
    /// has left the list, and GetPrevPopup would give null.
    /// </summary>
    private ISimplePopupConfig? _prevPopup;

    public Action? OnShowCallback => _popupConfig.OnShowCallback;

    public Action? OnCloseCallback => _popupConfig.OnCloseCallback;

    /// <summary>With a ground of its own. That would show its edges if it grew, so it fades in.</summary>
    private bool CoversScreen => _popupConfig is { FillContent: true, UseScreenDim: false };

    public void Close()
    {
        // Before the callback, which thus finds the popup below switched on again.
        if (_prevPopup is not null) _popupShower.SetEnabled(_prevPopup, true);
        OnCloseCallback?.Invoke();
    }

    public void PressClose()
    {
        // Runs while the popup is still open and listed, and so before OnCloseCallback.
        _popupConfig.OnCloseButtonCallback?.Invoke();
        _popupSystem.Close(_popupConfig);
    }

    protected override void OnCreated()
    {
        _closeButton.Clicked += PressClose;   // first: it is the way out if an element cannot be drawn
        _simplePopupElementsContainerRender.Render(_popupConfig, _container.SceneObject);
        if (_popupConfig.FillContent) _container.TakeWholeScreen();
        // Starting state only: clear for a popup that covers the screen, scale zero for the
        // others. Without animation the panel keeps its full look from the start.
        if (_popupConfig.UseAnimation && CoversScreen) _container.Alpha = 0;
        else if (_popupConfig.UseAnimation) _container.SceneObject.LocalScale = default;
        _screenDim.SceneObject.IsActive = _popupConfig.UseScreenDim;
        _backgroundImage.SceneObject.IsActive = _popupConfig.UseBackgroundImage;
        _container.Spacing = new(PopupSizes.Pixels(_popupConfig.Spacing));
        _closeButton.SceneObject.IsActive = _popupConfig.ShowCloseButton;
        _closeButton.SceneObject.IndexInParent = int.MaxValue;   // above the elements
        if (_popupConfig.IsDear) SceneObject.Add<Caution>();
        // Must follow the drawing: the buttons do not exist earlier, and their renderers set the
        // roles that are adjusted here.
        SetWayBack(_container.SceneObject.FindAllBelow<Button>());
    }

    protected override void OnEnabled()
    {
        if (_popupConfig.HideElements) SetHidden(true);
        if (_popupConfig.UseAnimation && CoversScreen)
            _tweens.Start(_container, FadeOutDuration, () => _container.Alpha, 1, alpha => _container.Alpha = alpha);
        else if (_popupConfig.UseAnimation) Grow();
        if (!_popupConfig.HidePrevPopup || _popupSystem.GetPrevPopup(_popupConfig) is not ISimplePopupConfig prev) return;
        _prevPopup = prev;
        _popupShower.SetEnabled(prev, false);
    }

    protected override void OnDisabled()
    {
        _tweens.Kill(_container);
        // If A and B both hide the elements and B closes, A is the newest and they stay hidden.
        // When A closes too, nothing is open and they come back.
        if (_popupConfig.HideElements && _popupSystem.GetNextPopup() is not ISimplePopupConfig { HideElements: true }) SetHidden(false);
    }

    [Template("Prefabs/UI/General/Popups/Simple/SimplePopup")]
    private static void Build(SceneObject popup) => popup.BuildAs("Pieces/popup").AddView<SimplePopup>();

    /// <summary>
    /// Has to run before OnCreated, which reads the config.
    /// </summary>
    [Inject]
    private void Construct(ISimplePopupConfig popupConfig, IReadOnlyList<SceneObject> hideElements) =>
        (_popupConfig, _hideElements) = (popupConfig, hideElements);

    private void Grow()
    {
        var (grown, from) = (_container.SceneObject, _container.SceneObject.LocalScale.X);
        // From 0 it reaches 1.03 in .16 s and settles at 1 in .04 s. It starts from the current
        // scale, so a popup that is switched on again at full size only swells a little.
        _tweens.Start(_container, FadeOutDuration * .8f, share => grown.LocalScale = new(from + (Overshoot - from) * share))
            .Then(FadeOutDuration * .2f, share => grown.LocalScale = new(Overshoot + (1 - Overshoot) * share));
        // Started for the container as well, though it fades the dim, so the single Kill in
        // OnDisabled covers both.
        _tweens.Start(_container, DimDuration, share => _screenDim.Alpha = share, Ease.Linear);
    }

    private void SetHidden(bool isHidden)
    {
        foreach (var element in _hideElements) element.IsActive = !isHidden;
    }

    private void SetWayBack(List<Button> buttons)
    {
        // An answer is required, so even grey buttons lose the Back role their ground gave them.
        // Otherwise a lone button gains it beside its own role, and two or more keep what they
        // have.
        if (_popupConfig.NeedsAnswer)
            foreach (var button in buttons) button.Role &= ~ButtonRole.Back;
        else if (buttons.Count == 1) buttons[0].Role |= ButtonRole.Back;   // Esc has nothing else to press
    }
}
