/*
 * Builds the icon from the popup image piece and wishes it a size of 80; the attribute ties the
 * class to its render and to the same template path that Build is registered under.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

/// <summary>Shows one of the hero's abilities in a popup.</summary>
[PopupElementRender(typeof(SpriteAtlasIconElementRender), Template)]
internal sealed class AbilityIcon : SpriteAtlasImage
{
    private const string Template = "Prefabs/UI/LevelScene/Popups/Pause/AbilityIcon";

    private const float Size = 80;

    [Template(Template)]
    private static void Build(SceneObject icon) => icon.BuildAs("Pieces/popupImage").Get<Element>().Wish = new(Size);
}
