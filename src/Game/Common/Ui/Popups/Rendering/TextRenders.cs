/*
 * Fills a text template from its element: the text, then an optional picture, then the size. An
 * element with a picture needs a template with a panel, or SetImage throws.
 */
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui.Popups;

internal class TextPopupElementRender : PopupElementRenderBase<TextPopupElement>
{
    protected override void Setup(TextPopupElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender)
    {
        var text = made.Get<ITextPopupComponent>();
        text.Text.Show(element);
        if (element.Image is { } image) text.SetImage(image);
        Resize(made, element.PreferredSize);
    }
}

/// <summary>Gives the ornaments the colour of the text; each stays as transparent as it is.</summary>
internal sealed class TextWithImageRecolorPopupElementRender : TextPopupElementRender
{
    protected override void Setup(TextPopupElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender)
    {
        base.Setup(element, made, containerRender);
        // Without a style, or with one that names no colour, the ornaments keep their own tint.
        if (element.Style?.Color is not { } colour) return;
        foreach (var picture in made.FindAllBelow<Picture>()) picture.Tint = new Colour(colour.Red, colour.Green, colour.Blue, picture.Tint.Alpha);
    }
}
