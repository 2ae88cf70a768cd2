namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>A popup on the screen.</summary>
internal interface IPopup
{
    SceneObject SceneObject { get; }

    Action? OnShowCallback { get; }

    Action? OnCloseCallback { get; }

    /// <summary>Called just before it is destroyed.</summary>
    void Close();
}
