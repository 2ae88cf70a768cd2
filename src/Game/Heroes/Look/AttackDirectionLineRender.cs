using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Heroes;

/// <summary>A broad line as long as the hero shoots, with a tip.</summary>
public sealed class AttackDirectionLineRender : BaseAttackDirectionRenderer
{
    private const float Start = .5f, HalfWidth = .28f, Tip = .6f;

    protected override void Draw(QuadList quads, Vector2 from, Vector2 way)
    {
        var side = new Vector2(-way.Y, way.X) * HalfWidth;
        var end = from + way * (Hero.Entity.Read<AttackDistance>().Distance ?? 0);
        var (begin, neck) = (from + way * Start, end - way * Tip);
        quads.Fill(begin - side, begin + side, neck + side, neck - side, Near, Near, Far, Far);
        quads.Fill(neck - side * 2, neck + side * 2, end, end, Edge);
    }
}
