using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.Heroes;

/// <summary>The piece of a circle that the power attack covers. Waves run through it to its rim.</summary>
internal sealed class ConeAttackDirectionRenderer : BaseAttackDirectionRenderer
{
    private const int Segments = 10, Waves = 3;

    private const float EdgeWidth = .07f, WaveWidth = .16f, Pace = .8f, FillOpacity = .6f;

    private readonly Mesh _cone = MeshHelper.CreateCone2D(degrees: 60, radius: 5, Segments);

    protected override void Draw(QuadList quads, Vector2 from, Vector2 way)
    {
        var place = new Matrix3x2(way.X, way.Y, -way.Y, way.X, from.X, from.Y);
        var (near, far) = (Near.Fade(FillOpacity), Far.Fade(FillOpacity));
        for (var corner = 0; corner < _cone.Corners.Length; corner += 3)
            quads.Fill(from, At(corner + 1), At(corner + 2), At(corner + 2), near, far, far, far);
        for (var wave = 0; wave < Waves; wave++)
        {
            var share = ((float)Time.Elapsed * Pace + (float)wave / Waves) % 1;
            DrawArc(share, WaveWidth, Edge.Fade(share * (1 - share) * 2));
        }
        DrawArc(1, EdgeWidth, Edge);
        quads.Line(from, At(1), EdgeWidth, Edge);
        quads.Line(from, At(_cone.Corners.Length - 1), EdgeWidth, Edge);

        Vector2 At(int corner) => Vector2.Transform(_cone.Corners[corner], place);

        void DrawArc(float share, float width, Colour colour)
        {
            for (var corner = 0; corner < _cone.Corners.Length; corner += 3)
                quads.Line(Vector2.Lerp(from, At(corner + 1), share), Vector2.Lerp(from, At(corner + 2), share), width, colour);
        }
    }
}
