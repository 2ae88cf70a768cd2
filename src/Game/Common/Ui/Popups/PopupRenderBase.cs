/*
 * Ties a family of popups to one config type: CanRender and Render make the same type test, so a
 * foreign config yields null instead of a failed cast.
 */
namespace Brevane.Tarnwick.Ui.Popups;

internal abstract class PopupRenderBase<TConfig> : IPopupRender where TConfig : class, IPopupConfig
{
    public virtual bool CanRender(IPopupConfig config) => config is TConfig;

    public virtual IPopup? Render(IPopupConfig config, SceneObject parent, IReadOnlyList<SceneObject> hideElements) =>
        config is TConfig known ? CreatePopup(known, parent, hideElements) : null;

    protected abstract IPopup CreatePopup(TConfig config, SceneObject parent, IReadOnlyList<SceneObject> hideElements);
}
