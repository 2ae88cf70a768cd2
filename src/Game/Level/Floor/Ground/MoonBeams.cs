using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>The sky's light between the trees of a garden. Each beam comes and goes as clouds pass.</summary>
internal sealed class MoonBeams(LevelMatrixContainer matrix, ArtLibrary art)
{
    private const int CellsForOne = 32;
    private const float Size = 5.5f, Reach = 9, LightSize = 4.2f, Strength = .17f, OnGround = .34f;

    /// <summary>From the light on the ground to where the beam's picture begins.</summary>
    private static readonly Vector2 Above = new(1.5f, 4.6f);

    // Beyond the garden's edge a beam would hang in the dark like smoke.
    private readonly Vector2[] _places =
        [.. matrix.Cells.Where(cell => TileVariety.DiceOf(cell) % CellsForOne == 0 && matrix[cell] == GridNodeType.Floor && matrix[Cell.Nearest(cell + Above)] == GridNodeType.Floor)];
    private readonly (Sprite Beam, Sprite Patch) _pictures = (art.Sprite("fx/window-beam"), art.Sprite("fx/p-soft"));

    public void Draw(Stage stage, Rect view, float time, Colour sky)
    {
        var light = Paint.Light with { Tint = sky };
        view = view.Grow(Reach);
        stage.Figures.PlaceAt(Layers.Glows);
        foreach (var place in _places)
        {
            var strength = .5f + .5f * MathF.Sin(time * .24f + place.X * .9f + place.Y * .5f);
            if (strength < .05f || !view.Contains(place)) continue;
            stage.Lights.Add(_pictures.Patch, Sprite.InWorld(place, LightSize), light.Fade(OnGround * strength));
            stage.Figures.Add(_pictures.Beam, Sprite.InWorld(place + Above, Size), light.Fade(Strength * strength));
        }
    }
}
