using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.Heroes;

/// <summary>A beam as long as the hero shoots. Arrowheads run along it, and one waits at its end.</summary>
internal sealed class AttackDirectionLineRender : BaseAttackDirectionRenderer
{
    private const float Start = .6f, HalfWidth = .42f, Gap = .9f, Pace = 3, TipSize = 1.5f;

    private Sprite _head;

    protected override void Draw(QuadList quads, Vector2 from, Vector2 way)
    {
        var length = Hero.Entity.Read<AttackDistance>().Distance ?? 0;
        DrawBeam(quads, from + way * Start, from + way * length, new Vector2(-way.Y, way.X) * HalfWidth);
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
    private static void DrawBeam(QuadList quads, Vector2 begin, Vector2 end, Vector2 side)
    {
        quads.Fill(begin, begin + side, end + side, end, Near, Near.Fade(0), Far.Fade(0), Far);
        quads.Fill(begin, begin - side, end - side, end, Near, Near.Fade(0), Far.Fade(0), Far);
    }

    [Inject]
    private void Dress(ArtLibrary art) => _head = art.Sprite("fx/aim-head");
}
