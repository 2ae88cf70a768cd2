namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Opens and closes the popups of a scene.</summary>
internal interface IPopupSystem
{
    /// <summary>Whether a window has the player, who can touch nothing behind it. A short message has nobody.</summary>
    bool IsWindowOpen { get; }

    /// <summary>Shows it once nothing else is open, in the order of asking.</summary>
    void AddToShowQueue(IPopupConfig config);

    void AddToShowQueue<TConfig>() where TConfig : IPopupConfig, new();

    /// <summary>Shows it at once, above all that is open.</summary>
    void ForceShow(IPopupConfig config);

    void ForceShow<TConfig>() where TConfig : IPopupConfig, new();

    void Close(IPopupConfig config);

    /// <summary>Closes the newest one that is open.</summary>
    void CloseLast();

    /// <summary>The newest one that is open.</summary>
    IPopupConfig? GetNextPopup();

    /// <summary>The one that was open when this one was shown.</summary>
    IPopupConfig? GetPrevPopup(IPopupConfig config);

    /// <summary>The newest one that is open.</summary>
    IPopupConfig? GetLastPopup();

    /// <summary>The newest one that stays until the player answers, whatever short message lies over it.</summary>
    IPopupConfig? GetLastWindow();
}
