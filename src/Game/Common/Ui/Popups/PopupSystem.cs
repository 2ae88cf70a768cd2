/*
 * Orders the popups of a scene. A queue holds the configs that wait and a list holds the open
 * ones, newest last, while the shower makes and removes their views. Waiting configs get their
 * turn only when the list is empty, so adding and closing both end by trying the queue; ForceShow
 * goes round it.
 */
namespace Brevane.Tarnwick.Ui.Popups;

internal sealed class PopupSystem(IPopupShower popupShower, Lazy<IExceptionHandler> exceptionHandler) : IPopupSystem
{
    private readonly Queue<IPopupConfig> _popupConfigsQueue = [];
    private readonly List<IPopupConfig> _openedPopupsStack = [];

    public bool IsWindowOpen => GetLastWindow() is { IsModal: true };

    public void AddToShowQueue(IPopupConfig config)
    {
        _popupConfigsQueue.Enqueue(config);
        TryShowPopupFromQueue();
    }

    public void AddToShowQueue<TConfig>() where TConfig : IPopupConfig, new() => AddToShowQueue(new TConfig());

    public void ForceShow(IPopupConfig config)
    {
        // First among the open ones: its view asks at once which popup is below it.
        _openedPopupsStack.Add(config);
        try
        {
            popupShower.Show(config);
        }
        catch (Exception fault)
        {
            // Or it would stand in the way of all that wait.
            _openedPopupsStack.Remove(config);
            exceptionHandler.Value.Handle(fault, suppress: true);
        }
    }

    public void ForceShow<TConfig>() where TConfig : IPopupConfig, new() => ForceShow(new TConfig());

    /// <summary>
    /// Reaches open popups only; a config that still waits stays in the queue.
    /// </summary>
    public void Close(IPopupConfig config)
    {
        if (_openedPopupsStack.Count > 0)
        {
            // Off the list before its view goes, because the view asks on its way out which popup
            // is now the newest.
            _openedPopupsStack.Remove(config);
            popupShower.Close(config);
        }
        TryShowPopupFromQueue();
    }

    public void CloseLast()
    {
        // A short message goes by itself.
        if ((_openedPopupsStack.FindLast(popup => popup.IsModal) ?? GetLastPopup()) is { } popup) Close(popup);
    }

    public IPopupConfig? GetNextPopup() => GetLastPopup();

    /// <summary>
    /// With A, B and C open, C gives B; A (index 0) and an unknown config (index -1) give null.
    /// </summary>
    public IPopupConfig? GetPrevPopup(IPopupConfig config) =>
        _openedPopupsStack.IndexOf(config) is var index and > 0 ? _openedPopupsStack[index - 1] : null;

    public IPopupConfig? GetLastPopup() => _openedPopupsStack.LastOrDefault();

    public IPopupConfig? GetLastWindow() => _openedPopupsStack.FindLast(popup => popup is not IErrorPopupConfig);

    /// <summary>
    /// Loops because a popup that fails to show leaves the list empty again, and the next one must
    /// get its turn.
    /// </summary>
    private void TryShowPopupFromQueue()
    {
        while (_openedPopupsStack.Count == 0 && _popupConfigsQueue.TryDequeue(out var next)) ForceShow(next);
    }
}
