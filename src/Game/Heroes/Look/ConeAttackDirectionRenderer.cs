using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Heroes;

/// <summary>The piece of a circle that the power attack covers.</summary>
public sealed class ConeAttackDirectionRenderer : BaseAttackDirectionRenderer
{
    private const int Segments = 10;

    private const float EdgeWidth = .06f;

    private readonly Mesh _cone = MeshHelper.CreateCone2D(degrees: 60, radius: 5, Segments);

    protected override void Draw(QuadList quads, Vector2 from, Vector2 way)
    {
        var place = new Matrix3x2(way.X, way.Y, -way.Y, way.X, from.X, from.Y);
        for (var corner = 0; corner < _cone.Corners.Length; corner += 3)
        {
            var (left, right) = (At(corner + 1), At(corner + 2));
            quads.Fill(from, left, right, right, Near, Far, Far, Far);
            quads.Line(left, right, EdgeWidth, Edge);
        }
        quads.Line(from, At(1), EdgeWidth, Edge);
        quads.Line(from, At(_cone.Corners.Length - 1), EdgeWidth, Edge);

        Vector2 At(int corner) => Vector2.Transform(_cone.Corners[corner], place);
    }
}
