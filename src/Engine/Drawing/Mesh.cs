using System.Numerics;

namespace Brevane.Engine.Drawing;

/// <summary>A flat shape of triangles, each given by three indices of corners.</summary>
public sealed record Mesh(Vector2[] Corners, int[] Triangles);
