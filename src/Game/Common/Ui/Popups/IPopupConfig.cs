namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Describes a popup. It is known by the object, so the one that was shown is the one to close.</summary>
internal interface IPopupConfig
{
    /// <summary>Whether what lies behind cannot be touched while it is open.</summary>
    bool IsModal { get; }

    /// <summary>Whether its coming and going is heard instead of the button that was pressed.</summary>
    bool IsHeard => IsModal;
}
