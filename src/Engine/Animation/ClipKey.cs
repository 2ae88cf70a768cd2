using System.Numerics;

namespace Brevane.Engine.Animation;

/// <summary>A part's pose at a moment of a clip. The field names are those of the clip files.</summary>
public sealed record ClipKey(float T, float R = 0, float X = 0, float Y = 0, float Sx = 1, float Sy = 1, float A = 1, string E = "inOut")
{
    internal PartPose Pose { get; } = new(R, new(X, Y), new Vector2(Sx, Sy), A);

    /// <summary>How far the way from the key before is gone, when a share of its time is.</summary>
    internal float Ease(float u) => E switch
    {
        "linear" => u,
        "in" => u * u,
        "out" => 1 - (1 - u) * (1 - u),
        "inOut" => u * u * (3 - 2 * u),
        "back" => 1 + 2.7f * (u - 1) * (u - 1) * (u - 1) + 1.7f * (u - 1) * (u - 1),
        _ => throw new FormatException($"There is no easing '{E}'."),
    };
}
