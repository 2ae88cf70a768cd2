using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.Heroes;

/// <summary>The piece of a circle that the power attack covers: light that fades outwards and to both sides. Waves run through it to its rim.</summary>
internal sealed class ConeAttackDirectionRenderer : BaseAttackDirectionRenderer
{
    private const int Segments = 12, Waves = 2;

    private const float Degrees = 60, Reach = 5, RimWidth = .1f, WaveWidth = .18f, Pace = .8f;

    /// <summary>Sheets of light lie over each other, each narrower than the one before, so that its sides are soft.</summary>
    private const int Sheets = 6;

    private const float NarrowerBy = 1.6f;

    private const float Strength = .75f;

    /// <summary>How far the light would go if it did not end at the rim, beside its reach.</summary>
    private const float Beyond = 1.4f;

    /// <summary>Redder than what else is aimed with, or as light on a lawn it would be green.</summary>
    private static readonly Colour Glow = Colour.Parse("#FF8A30");

    private readonly Vector2[] _rim = RimOf(Degrees, Reach);
    private Vector2[][] _sheets = [];
    private Sprite _light;

    protected override void Draw(QuadList quads, Vector2 from, Vector2 way)
    {
        var place = new Matrix3x2(way.X, way.Y, -way.Y, way.X, from.X, from.Y);
        var light = Matrix3x2.CreateScale(Reach / RadiusInArt) * place;
        foreach (var sheet in _sheets) quads.Add(_light, sheet, light, Paint.Light with { Tint = Glow.Fade(Strength / Sheets) });
        for (var wave = 0; wave < Waves; wave++)
        {
            var share = ((float)Time.Elapsed * Pace + (float)wave / Waves) % 1;
            DrawArc(share, WaveWidth, share * (1 - share) * 2);
        }
        DrawArc(1, RimWidth, 1);

        void DrawArc(float share, float width, float opacity)
        {
            for (var piece = 0; piece < Segments; piece++)
                quads.Line(At(piece), At(piece + 1), width, Edge.Fade(opacity * MathF.Min(1, (MathF.Min(piece, Segments - 1 - piece) + 1) / 3f)));

            Vector2 At(int corner) => Vector2.Transform(_rim[corner] * share, place);
        }
    }

    private float RadiusInArt => _light.Bounds.Width / 2 / Beyond;

    private static Vector2[] RimOf(float degrees, float radius) =>
        [.. Enumerable.Range(0, Segments + 1).Select(corner => MathHelper.PointOnCircle(((float)corner / Segments - .5f) * degrees, radius, default))];

    [Inject]
    private void Dress(ArtLibrary art)
    {
        _light = art.Sprite("fx/p-soft");
        _sheets = [.. Enumerable.Range(0, Sheets).Select(sheet => (Vector2[])[default, .. RimOf(Degrees - sheet * NarrowerBy, RadiusInArt)])];
    }
}
