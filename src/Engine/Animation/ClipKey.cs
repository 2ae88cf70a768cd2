using System.Numerics;

namespace Brevane.Engine.Animation;

/// <summary>A part's pose at a moment of a clip. The field names are those of the clip files.</summary>
public sealed record ClipKey(float T, float R = 0, float X = 0, float Y = 0, float Sx = 1, float Sy = 1, float A = 1, string E = "inOut")
{
    private readonly Ease _ease = Enum.Parse<Ease>(E, ignoreCase: true);

    internal PartPose Pose { get; } = new(R, new(X, Y), new Vector2(Sx, Sy), A);

    /// <summary>How far the way from the key before is gone, when a share of its time is.</summary>
    internal float Eased(float u) => _ease.At(u);
}
