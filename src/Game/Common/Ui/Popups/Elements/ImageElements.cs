/*
 * Holds the two picture elements of a popup, each carrying one Sprite but tied to its own renderer
 * and prefab. The raw image can be given another Texture later, while the sprite element keeps the
 * one from its constructor.
 */
using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.Ui.Popups;

internal interface IRawImagePopupElement : IPopupElement
{
    Sprite Texture { get; set; }
}

[PopupElementRender(typeof(RawImagePopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Images/RawImage")]
internal sealed class RawImagePopupElement(Sprite texture) : IRawImagePopupElement
{
    public Sprite Texture { get; set; } = texture;
}

[PopupElementRender(typeof(SpritePopupElementRender), "Prefabs/UI/General/Popups/Simple/Elements/Images/SpriteElement")]
internal sealed class SpritePopupElement(Sprite sprite) : IPopupElement
{
    public Sprite Sprite => sprite;
}
