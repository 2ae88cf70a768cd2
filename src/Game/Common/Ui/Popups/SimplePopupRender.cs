namespace Brevane.Tarnwick.Ui.Popups;

internal sealed class SimplePopupRender : PopupRenderBase<ISimplePopupConfig>
{
    protected override IPopup CreatePopup(ISimplePopupConfig config, SceneObject parent, IReadOnlyList<SceneObject> hideElements) =>
        parent.Create<SimplePopup>("Prefabs/UI/General/Popups/Simple/SimplePopup", config, hideElements);
}
