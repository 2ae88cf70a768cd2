/*
 * Picks a fixed set of floor cells as homes once, then works out each light's place and brightness
 * from its home and the time in every Draw, so nothing is kept between frames.
 */
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Small lights that wander over a lawn. Where they are follows from the time alone, so they cost nothing out of view.</summary>
internal sealed class Fireflies(LevelMatrixContainer matrix, ArtLibrary art)
{
    private const int CellsForOne = 11;
    private const float Reach = .9f, Height = .5f, Size = .09f, GlowSize = .36f, LightSize = .6f;

    private static readonly Paint Body = Paint.Light with { Tint = Colour.Parse("#F4FFB0") }, Glow = Paint.Light with { Tint = Colour.Parse("#B8E86A") };

    /// <summary>
    /// With the coordinates swapped, cells off the diagonal can fall out differently here than in
    /// MoonBeams, which throws the dice for the cell itself.
    /// </summary>
    private readonly Vector2[] _homes = [.. matrix.Cells.Where(cell => matrix[cell] == GridNodeType.Floor && TileVariety.DiceOf(new(cell.Y, cell.X)) % CellsForOne == 0)];
    private readonly Sprite _dot = art.Sprite("fx/p-soft");

    public void Draw(Stage stage, Rect view, float time)
    {
        stage.Figures.PlaceAt(Layers.Glows);
        foreach (var home in _homes)
        {
            // Over the ground a light strays at most .9 sideways and .54 up or down, so one cell
            // beyond the view is enough.
            if (!view.Grow(1).Contains(home)) continue;
            var own = home.X * 1.7f + home.Y * 2.3f;   // or all would fly alike
            var place = home + new Vector2(MathF.Sin(time * .43f + own), MathF.Sin(time * .61f + own * 2) * .6f) * Reach;
            var strength = MathF.Max(0, MathF.Sin(time * 1.1f + own * 3));
            stage.Lights.Add(_dot, Sprite.InWorld(place, LightSize), Glow.Fade(strength * .3f));
            stage.Figures.Add(_dot, Sprite.InWorld(place + new Vector2(0, Height), GlowSize), Glow.Fade(strength * .6f));
            stage.Figures.Add(_dot, Sprite.InWorld(place + new Vector2(0, Height), Size), Body.Fade(strength));
        }
    }
}
