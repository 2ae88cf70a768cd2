using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>A popup whose only element is a window with a frame and a close button of its own.</summary>
internal static class WindowPopup
{
    /// <param name="hasGround">It covers the whole screen by itself.</param>
    public static SimplePopupConfig With(IPopupElement window, bool hasGround = false)
    {
        var popup = new SimplePopupConfig { UseBackgroundImage = false, UseScreenDim = !hasGround, FillContent = true, HidePrevPopup = true };
        popup.AddElement(window);
        return popup;
    }
}

/// <summary>Lets a window close the popup that it is in.</summary>
internal sealed class WindowCloseButton : SceneComponent
{
    [Required] private readonly Button _closeButton = null!;

    [Inject] private readonly IPopupSystem _popups = null!;

    protected override void OnCreated() => _closeButton.Clicked += _popups.CloseLast;
}
