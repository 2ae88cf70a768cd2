using System.Numerics;

namespace Brevane.Toolkit;

/// <summary>Directions and their angles. An angle is in degrees unless its name says otherwise, against the clock, 0 to the right.</summary>
public static class FloatExtensions
{
    public const float DirectionEpsilon = 1e-4f;

    private const double RelativeEpsilon = 1e-15;

    public static bool EpsilonEquals(this float first, float second, float eps = float.Epsilon) => MathF.Abs(first - second) <= eps;

    public static bool IsZero(this float value) => value.EpsilonEquals(0);

    /// <summary>Allows for more the larger the numbers are.</summary>
    public static bool EpsilonEquals(this double first, double second) =>
        Math.Abs(first - second) <= Math.Max(Math.Abs(first), Math.Abs(second)) * RelativeEpsilon;

    public static Vector2 GetVector2FromDegreesAngle(this float angleInDegrees) =>
        float.DegreesToRadians(angleInDegrees).GetVector2FromRadiansAngle();

    public static Vector2 GetVector2FromRadiansAngle(this float angleInRadians) =>
        new(MathF.Cos(angleInRadians), MathF.Sin(angleInRadians));

    /// <summary>In whole degrees from 0 to 359.</summary>
    public static int GetAngle(this Vector2 vector) =>
        ((int)MathF.Round(float.RadiansToDegrees(MathF.Atan2(vector.Y, vector.X))) + 360) % 360;

    /// <summary>To which sides it leads. What is shorter than epsilon counts for none.</summary>
    public static DirectionEnum GetDirectionEnum(this Vector2 vector, float epsilon = DirectionEpsilon) =>
        Side(vector.X, epsilon, DirectionEnum.Right, DirectionEnum.Left) | Side(vector.Y, epsilon, DirectionEnum.Up, DirectionEnum.Down);

    /// <summary>A direction at most that many degrees away, as a vector of length 1.</summary>
    public static Vector2 GetRandomDirectionByAngleRange(this Vector2 direction, float angleRange, Random random) =>
        random.NextFloat(direction.GetAngle() - angleRange, direction.GetAngle() + angleRange).GetVector2FromDegreesAngle();

    private static DirectionEnum Side(float length, float epsilon, DirectionEnum more, DirectionEnum less) =>
        length > epsilon ? more : length < -epsilon ? less : DirectionEnum.None;
}
