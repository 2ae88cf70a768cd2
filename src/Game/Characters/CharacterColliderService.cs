using System.Numerics;
using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Characters;

/// <summary>Where a unit can be hit: an upright box around its feet.</summary>
public sealed class CharacterColliderService : SceneComponent
{
    private const float BelowFeet = .15f;

    public Vector2 Center { get; private set; } = new(0, .25f);

    public Vector2 Extents { get; private set; } = new(.4f, .45f);

    /// <summary>Covers the body of a figure. Shots fly at the height of a man's chest, so the upper half of it stays out.</summary>
    public void Cover(UnitFigure figure)
    {
        var reach = new Vector2(MathF.Max(figure.Girth / 2, .27f * figure.Top), .3f * figure.Top);
        Extents = Vector2.Max(Extents, reach);
        Center = new(0, figure.Height + Extents.Y - BelowFeet);
    }

    public bool IsCollision(Vector2 point)
    {
        var way = Vector2.Abs(point - SceneObject.Position - Center);
        return way.X <= Extents.X && way.Y <= Extents.Y;
    }
}
