using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.Heroes;

/// <summary>A beam as long as the hero shoots. Arrowheads run along it, and one waits at its end.</summary>
internal sealed class AttackDirectionLineRender : BaseAttackDirectionRenderer
{
    private const float Start = .6f, FadeIn = 1, HalfWidth = .42f, Gap = .9f, Pace = 3, TipSize = 1.5f;

    private Sprite _head;

    protected override void Draw(QuadList quads, Vector2 from, Vector2 way)
    {
        var length = Hero.Entity.Read<AttackDistance>().Distance ?? 0;
        var (full, side) = (from + way * (Start + FadeIn), new Vector2(-way.Y, way.X) * HalfWidth);
        DrawBeam(quads, from + way * Start, full, side, Near.Fade(0), Near);
        DrawBeam(quads, full, from + way * length, side, Near, Far);
        for (var at = Start + (float)Time.Elapsed * Pace % Gap; at < length - Gap / 2; at += Gap)
            Add(at, size: 1, MathF.Min(1, at - Start) * MathF.Min(1, length - at));
        Add(length, TipSize, 1);

        void Add(float at, float size, float opacity)
        {
            var turned = new Matrix3x2(way.X, way.Y, way.Y, -way.X, 0, 0) * Matrix3x2.CreateScale(size / Sprite.UnitsPerCell);
            quads.Add(_head, turned * Matrix3x2.CreateTranslation(from + way * at), Paint.Fade(opacity));
        }
    }

    /// <summary>Each half fades towards its edge.</summary>
    private static void DrawBeam(QuadList quads, Vector2 begin, Vector2 end, Vector2 side, Colour first, Colour last)
    {
        quads.Fill(begin, begin + side, end + side, end, first, first.Fade(0), last.Fade(0), last);
        quads.Fill(begin, begin - side, end - side, end, first, first.Fade(0), last.Fade(0), last);
    }

    [Inject]
    private void Dress(ArtLibrary art) => _head = art.Sprite("fx/aim-head");
}
