namespace Brevane.Tarnwick.Ui.Popups;

internal interface ISimplePopupConfig : IPopupConfig, IPopupElementsContainer
{
    bool UseScreenDim { get; }

    bool UseBackgroundImage { get; }

    bool UseAnimation { get; }

    /// <summary>Hides what the scene lets popups hide.</summary>
    bool HideElements { get; }

    /// <summary>Gives the elements the whole screen.</summary>
    bool FillContent { get; }

    bool ShowCloseButton { get; }

    /// <summary>Hides the simple popup below it.</summary>
    bool HidePrevPopup { get; }

    /// <summary>Stays open on Esc, since its grey button gives something away.</summary>
    bool NeedsAnswer { get; }

    /// <summary>An answer costs something, so none counts that came in haste.</summary>
    bool IsDear { get; }

    Action? OnCloseButtonCallback { get; }

    Action? OnCloseCallback { get; }

    Action? OnShowCallback { get; }

    float Spacing { get; }
}

/// <summary>A popup that consists of elements, one below the other. It is read once, when it is shown.</summary>
internal sealed class SimplePopupConfig : PopupElementsContainer, ISimplePopupConfig
{
    public bool UseScreenDim { get; set; } = true;

    public bool IsModal { get; set; } = true;

    public bool IsHeard { get => field && IsModal; set; } = true;

    public bool UseBackgroundImage { get; set; } = true;

    public bool UseAnimation { get; set; } = true;

    public bool HideElements { get; set; }

    public bool FillContent { get; set; }

    public bool HidePrevPopup { get; set; }

    public bool NeedsAnswer { get; set; }

    public bool IsDear { get; set; }

    public bool ShowCloseButton { get; set; }

    public Action? OnCloseButtonCallback { get; set; }

    public Action? OnCloseCallback { get; set; }

    public Action? OnShowCallback { get; set; }

    public float Spacing { get; set; } = 20;
}
