using System.Numerics;

namespace Brevane.Tarnwick.Data.ECS;

/// <summary>The ground that an effect covers.</summary>
public interface IAoeEffectArea
{
    /// <param name="lookDirection">Where the caster looks, for areas that lie before it.</param>
    bool IsPointWithinArea(Vector2 point, Vector2 areaCenter, Vector2? lookDirection = null);
}

public readonly record struct AoeEffectCircleArea(float Radius) : IComponent, IAoeEffectArea
{
    public bool IsPointWithinArea(Vector2 point, Vector2 areaCenter, Vector2? lookDirection = null) =>
        Vector2.DistanceSquared(point, areaCenter) <= Radius * Radius;
}

/// <summary>Lies around its centre, or with a direction from there forwards.</summary>
public readonly record struct AoeEffectRectangleArea(float Width, float Height) : IComponent, IAoeEffectArea
{
    public bool IsPointWithinArea(Vector2 point, Vector2 areaCenter, Vector2? lookDirection = null)
    {
        var way = point - areaCenter;
        if (lookDirection is { } look)
        {
            // The direction counts in whole degrees.
            var angle = MathF.Round(MathF.Atan2(look.Y, look.X) * 180 / MathF.PI) * MathF.PI / 180;
            way = Vector2.Transform(way, Matrix3x2.CreateRotation(-angle)) - new Vector2(Width / 2, 0);
        }
        return MathF.Abs(way.X) < Width / 2 && MathF.Abs(way.Y) < Height / 2;
    }
}
