using System.Numerics;

namespace Brevane.Toolkit;

public static class VectorExtensions
{
    /// <summary>The way from start to end, at most so long.</summary>
    public static Vector2 GetDirection2D(this Vector2 start, Vector2 end, float maxLength = 1)
    {
        var way = end - start;
        var length = way.Length();
        return length > maxLength ? way * (maxLength / length) : way;
    }

    public static Vector2 FromRepeatingValue(float value) => new(value);

    /// <summary>In degrees, from 0 to 180. With a vector of no length it is no number.</summary>
    public static float GetAngleBetween(this Vector2 currentVector, Vector2 otherVector)
    {
        var lengths = MathF.Sqrt(currentVector.LengthSquared() * otherVector.LengthSquared());
        return float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector2.Dot(currentVector, otherVector) / lengths, -1, 1)));
    }

    public static Vector2 RoundedToInt(this Vector2 v) => new(MathF.Round(v.X), MathF.Round(v.Y));

    /// <param name="t">From 0 at the start to 1 at the end.</param>
    public static Vector2 GetPositionOnCubicBezierCurve(
        Vector2 startPosition, Vector2 firstControlPoint, Vector2 secondControlPoint, Vector2 endPosition, float t)
    {
        t = Math.Clamp(t, 0, 1);
        var u = 1 - t;
        return u * u * u * startPosition + 3 * u * u * t * firstControlPoint + 3 * u * t * t * secondControlPoint + t * t * t * endPosition;
    }
}
