using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Scenes;

/// <summary>Fills a flat shape with one colour.</summary>
public sealed class MeshRenderer : Renderer
{
    public Mesh? Mesh { get; set; }

    protected override void Draw(QuadList quads)
    {
        if (Mesh is not { } mesh) return;
        var place = SceneObject.ToWorld;
        for (var i = 0; i + 2 < mesh.Triangles.Length; i += 3)
        {
            var last = At(i + 2);
            quads.Fill(At(i), At(i + 1), last, last, Paint.Tint);
        }

        Vector2 At(int index) => Vector2.Transform(mesh.Corners[mesh.Triangles[index]], place);
    }
}
