/*
 * Gives renderers one handle on a popup's text: the localized text and, where the template has
 * one, a panel for a picture. The three templates build different pieces but add the same view, so
 * one renderer can fill them all.
 */
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui.Popups;

internal interface ITextPopupComponent
{
    ILocalizeTextComponent Text { get; }

    void SetImage(ISpriteAtlasImage image);
}

/// <summary>The text of a popup and the ribbon behind it.</summary>
internal sealed class TextPopupComponent : SceneComponent, ITextPopupComponent
{
    private const string Texts = "Prefabs/UI/General/Popups/Simple/Elements/Texts/";

    [Required] private readonly ILocalizeTextComponent _text = null!;
    /// <summary>
    /// Not marked as required, unlike the text, so SetImage has to check it.
    /// </summary>
    private readonly Panel? _image = null;

    [Inject] private readonly ArtLibrary _art = null!;

    public ILocalizeTextComponent Text => _text;

    public void SetImage(ISpriteAtlasImage image)
    {
        if (_image is null) throw new InvalidOperationException($"{this} has no place for a picture.");
        _image.Sprite = _art.Sprite($"{image.SpriteAtlasPath}/{image.ImageName}");
        // The size goes to the panel and not to the whole element; a null size leaves the panel's
        // wish alone.
        _image.Ask(image.PreferredSize);
    }

    [Template(Texts + "RegularTextPopupElement")]
    private static void Regular(SceneObject text) => text.BuildAs("Pieces/popupText").AddView<TextPopupComponent>();

    [Template(Texts + "RibbonTitleTextPopupElement")]
    private static void Ribbon(SceneObject text) => text.BuildAs("Pieces/popupRibbon").AddView<TextPopupComponent>();

    [Template(Texts + "DecoratedTextPopupElement")]
    private static void Decorated(SceneObject text) => text.BuildAs("Pieces/popupDecoratedText").AddView<TextPopupComponent>();
}
