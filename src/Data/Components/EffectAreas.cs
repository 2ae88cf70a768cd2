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
        MathHelper.CheckPointIsInCircle(point, areaCenter, Radius);
}

/// <summary>Lies around its centre, or with a direction from there forwards.</summary>
public readonly record struct AoeEffectRectangleArea(float Width, float Height) : IComponent, IAoeEffectArea
{
    public bool IsPointWithinArea(Vector2 point, Vector2 areaCenter, Vector2? lookDirection = null) =>
        MathHelper.CheckPointIsInRectangleDynamic(point, areaCenter, new(Width / 2, Height / 2), new(Width / 2, 0), lookDirection);
}
