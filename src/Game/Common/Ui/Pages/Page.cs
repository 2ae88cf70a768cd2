using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

/// <summary>
/// A page or a window, drawn as the screen that its <see cref="ScreenAttribute"/> names. Its fields are filled with the elements of the same
/// names, and the buttons that "opens" leads to this screen appear with the class. What it is about comes through its constructor.
/// </summary>
[PopupElementRender(typeof(PageRender), "Screens/")]
internal abstract class Page : SceneComponent, IPopupElement
{
    [Inject] private readonly Pages _pages = null!;

    /// <summary>What tutorials call it, if one may wait for it.</summary>
    public virtual string? TutorialName => null;

    public void Close() => _pages.Close(this);

    /// <summary>Shows what is true now: as it opens, and again when something above it has closed.</summary>
    public virtual void Refresh()
    {
    }

    /// <summary>Called once as it closes, while all of it is still there.</summary>
    public virtual void OnClosed()
    {
    }

    protected sealed override void OnEnabled() => Refresh();
}
