namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Makes the views of one family of popups.</summary>
internal interface IPopupRender
{
    bool CanRender(IPopupConfig config);

    /// <param name="hideElements">What a popup may hide while it is open.</param>
    IPopup? Render(IPopupConfig config, SceneObject parent, IReadOnlyList<SceneObject> hideElements);
}
