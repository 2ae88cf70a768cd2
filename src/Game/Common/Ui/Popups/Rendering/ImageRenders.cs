/*
 * Puts a picture into the Picture of a freshly made template. The three renderers differ in the
 * source: a ready sprite, a texture, or a name that is looked up in the art library. Only the
 * atlas variant asks for a size; the other two leave the size to the template.
 */
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui.Popups;

internal sealed class SpritePopupElementRender : PopupElementRenderBase<SpritePopupElement>
{
    protected override void Setup(SpritePopupElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender) =>
        made.GetBelow<Picture>().Sprite = element.Sprite;

    /// <summary>
    /// Both paths build the same piece, so sprites and raw images share one layout.
    /// </summary>
    [Template("Prefabs/UI/General/Popups/Simple/Elements/Images/SpriteElement")]
    [Template("Prefabs/UI/General/Popups/Simple/Elements/Images/RawImage")]
    private static void Build(SceneObject image) => image.BuildAs("Pieces/popupImage");
}

internal sealed class RawImagePopupElementRender : PopupElementRenderBase<IRawImagePopupElement>
{
    protected override void Setup(IRawImagePopupElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender) =>
        made.GetBelow<Picture>().Sprite = element.Texture;
}

/// <summary>Shows a picture of an atlas.</summary>
internal sealed class SpriteAtlasIconElementRender : PopupElementRenderBase<ISpriteAtlasImage>
{
    [Inject] private readonly ArtLibrary _art = null!;

    protected override void Setup(ISpriteAtlasImage element, SceneObject made, ISimplePopupElementsContainerRender containerRender)
    {
        // The library key is path and name joined by a slash: "A" and "b" give "A/b".
        made.GetBelow<Picture>().Sprite = _art.Sprite($"{element.SpriteAtlasPath}/{element.ImageName}");
        Resize(made, element.PreferredSize);
    }
}
