using Brevane.Engine.Interface;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Ui;

/// <summary>Opens and closes the pages of a scene. Full ones replace each other, windows lie on what opened them.</summary>
internal sealed class Pages(
    Container services, Scene scene, IPopupSystem popups, ScreenLibrary screens, SignalBus signals, ITutorialSystem? tutorials = null)
{
    private readonly List<(Page Page, SimplePopupConfig Popup)> _open = [];

    /// <summary>Tells of a page that opens, and what the player came from, if that was a page.</summary>
    public event Action<Page, Page?>? Opened;

    /// <param name="about">What the page's constructor asks for beside services.</param>
    public void Open<TPage>(params object[] about) where TPage : Page => Open(typeof(TPage), about);

    public void Open(Type type, params object[] about)
    {
        var (page, before) = ((Page)services.Create(type, about), _open.LastOrDefault().Page);
        Show(page, before, screens.ScreenBelow(PageClasses.ScreenOf(type)) is null ? Replace() : Cover());
    }

    /// <summary>Opens a full page from which the way back leads to the one that is open now.</summary>
    public TPage OpenAbove<TPage>(params object[] about) where TPage : Page
    {
        var page = (TPage)services.Create(typeof(TPage), about);
        Show(page, _open.LastOrDefault().Page, WholeScreen(isAbove: true));
        return page;
    }

    public void Close(Page page)
    {
        if (_open.Find(open => open.Page == page).Popup is { } popup) popups.Close(popup);
        Leave(page);   // also if it could not be shown
    }

    private void Show(Page page, Page? before, SimplePopupConfig popup)
    {
        popup.AddElement(page);
        popup.OnCloseCallback = () => Leave(page);
        _open.Add((page, popup));
        if (page.TutorialName is { } name) tutorials?.SimpleTriggerListener(new OpenScreenTriggerParameters("OpenScreen", name));
        popups.ForceShow(popup);
        Opened?.Invoke(page, before);
    }

    private SimplePopupConfig Replace()
    {
        var isFirst = _open.Count == 0;
        while (_open.Count > 0) Close(_open[0].Page);
        return WholeScreen(isFirst);
    }

    private static SimplePopupConfig WholeScreen(bool isFirst = false, bool isAbove = false) => new()
    {
        UseBackgroundImage = false, FillContent = true, UseScreenDim = false, HideElements = true, UseAnimation = isFirst, HidePrevPopup = isAbove, IsHeard = false,
    };

    /// <summary>A window hides the one below it, but no full page.</summary>
    private SimplePopupConfig Cover() => new()
    {
        UseBackgroundImage = false, FillContent = true, HidePrevPopup = !_open.Exists(open => open.Popup.HideElements),
    };

    private void Leave(Page page)
    {
        var place = _open.FindIndex(open => open.Page == page);
        if (place < 0) return;
        _open.RemoveAt(place);
        page.OnClosed();
        if (page.TutorialName is { } name) tutorials?.SimpleTriggerListener(new CloseScreenTriggerParameters("CloseScreen", name));
        if (scene.Name == GameScenes.Hub) signals.Fire(new HubPopupClosedSignal());
        if (place > 0) _open[place - 1].Page.Refresh();
    }
}
