namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>A popup on the screen.</summary>
internal interface IPopup
{
    SceneObject SceneObject { get; }

    Action? OnShowCallback => null;

    Action? OnCloseCallback => null;

    /// <summary>Called just before it is destroyed.</summary>
    void Close()
    {
    }
}
