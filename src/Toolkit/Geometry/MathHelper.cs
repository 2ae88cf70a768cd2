using System.Numerics;

namespace Brevane.Toolkit;

/// <summary>Angles and areas on the plane. Angles are in degrees, against the clock, 0 to the right.</summary>
public static class MathHelper
{
    private const float RimWidth = 1e-5f;

    /// <summary>The point so many units from the position in that direction.</summary>
    public static Vector2 GetPosition(float angle, float margin, Vector2 position) => position + GetVectorFromAngle(angle) * margin;

    public static Vector2 PointOnCircle(float angleDegrees, float radius, Vector2 center) =>
        radius > 0 ? GetPosition(angleDegrees, radius, center) : throw new ArgumentException("Radius must be greater than zero");

    public static Vector2 GetVectorFromAngle(float degrees) => degrees.GetVector2FromDegreesAngle();

    /// <summary>Counts round and round from 1 to the maximum. Below 1 all is 0.</summary>
    public static int IndexInSequence(int number, int maxValue) => number < 1 ? 0 : (number - 1) % maxValue + 1;

    public static bool EpsilonEquals(this Vector2 one, Vector2 other, float eps = float.Epsilon) =>
        Vector2.DistanceSquared(one, other) <= eps;

    /// <summary>The same direction with a length of 1. What has no direction stays as it is.</summary>
    public static Vector2 Normalized(this Vector2 way) => way == default ? way : Vector2.Normalize(way);

    public static bool IsZero(this Vector2 vector) => vector.EpsilonEquals(default);

    /// <summary>The rest of a division, with the sign of the divider.</summary>
    public static float ModWithNegative(float number, float negativeDivider)
    {
        if (negativeDivider.IsZero()) throw new ArgumentOutOfRangeException(nameof(negativeDivider), "(a mod 0) is undefined.");
        var rest = number % negativeDivider;
        return rest * negativeDivider < 0 ? rest + negativeDivider : rest;
    }

    /// <summary>From 0 up to, but without, 360.</summary>
    public static float NormalizeAngle(float degrees) => ModWithNegative(degrees, 360);

    /// <summary>Where a point lies as seen from the centre.</summary>
    public static float CirclePointToDegrees(Vector2 point, Vector2 circleCenter = default) => Vector2ToDegrees(point - circleCenter);

    public static float Vector2ToDegrees(Vector2 vector) =>
        float.RadiansToDegrees(MathF.Atan2(vector.Y, vector.X)) is var angle && angle < 0 ? angle + 360 : angle;

    /// <summary>Whether the point lies in the piece of the circle that goes from the start against the clock to the end.</summary>
    public static bool CheckPointInSector(
        float startAngle, float endAngle, Vector2 point, Vector2 circleCenter = default, float radius = 1)
    {
        if (Vector2.Distance(point, circleCenter) - RimWidth > radius) return false;
        var (start, end, angle) = (NormalizeAngle(startAngle), NormalizeAngle(endAngle), CirclePointToDegrees(point, circleCenter));
        return start < end ? start <= angle && angle <= end : angle > start || angle < end;
    }

    public static bool CheckPointIsInCircle(Vector2 pointToCheck, Vector2 circleCenter, float radius) =>
        Vector2.DistanceSquared(pointToCheck, circleCenter) <= radius * radius;

    /// <summary>Whether the point lies in a rectangle, but not on its edge.</summary>
    /// <param name="originOffset">Moves the rectangle from its origin in its own direction. Without a direction it counts for nothing.</param>
    /// <param name="rectangleDirection">Turns it about its origin, in whole degrees.</param>
    public static bool CheckPointIsInRectangleDynamic(
        Vector2 pointToCheck, Vector2 rectangleOrigin, Vector2 rectangleExtents, Vector2 originOffset = default, Vector2? rectangleDirection = null)
    {
        var point = pointToCheck - rectangleOrigin;
        if (rectangleDirection is { } direction)
            point = Vector2.Transform(point, Matrix3x2.CreateRotation(-float.DegreesToRadians(direction.GetAngle()))) - originOffset;
        return MathF.Abs(point.X) < rectangleExtents.X && MathF.Abs(point.Y) < rectangleExtents.Y;
    }

    /// <summary>Whether the owner sees the point. What is at the owner's own place is to its side.</summary>
    public static bool CheckPointIsInFieldOfView(
        Vector2 pointToCheck, Vector2 fovOwnerPosition, Vector2 fovOwnerForward, float distance, float fovViewAngle) =>
        Sees(pointToCheck - fovOwnerPosition, fovOwnerForward, distance * distance, fovViewAngle, whenThere: 0);

    /// <summary>Whether the owner sees the point. What is at the owner's own place is straight ahead.</summary>
    public static bool CheckPointIsInFieldOfViewEcs(
        Vector2 pointToCheck, Vector2 fovOwnerPosition, Vector2 fovOwnerForward, float distanceSq, float fovViewAngle) =>
        Sees(pointToCheck - fovOwnerPosition, fovOwnerForward, distanceSq, fovViewAngle, whenThere: 1);

    private static bool Sees(Vector2 way, Vector2 forward, float distanceSquared, float viewAngle, float whenThere)
    {
        if (way.LengthSquared() > distanceSquared) return false;
        var cosine = way == default ? whenThere : Math.Clamp(Vector2.Dot(forward, Vector2.Normalize(way)), -1, 1);
        return float.RadiansToDegrees(MathF.Acos(cosine)) < viewAngle / 2;
    }
}
