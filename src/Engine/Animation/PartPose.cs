using System.Numerics;

namespace Brevane.Engine.Animation;

/// <summary>How far a part is from its drawn rest: degrees clockwise, drawing units, factors.</summary>
public record struct PartPose(float Turn, Vector2 Offset, Vector2 Scale, float Opacity)
{
    public static readonly PartPose Rest = new(0, Vector2.Zero, Vector2.One, 1);

    public static PartPose Mix(in PartPose from, in PartPose to, float share) => new(
        from.Turn + (to.Turn - from.Turn) * share,
        Vector2.Lerp(from.Offset, to.Offset, share),
        Vector2.Lerp(from.Scale, to.Scale, share),
        from.Opacity + (to.Opacity - from.Opacity) * share);

    /// <summary>One movement over another, as a hit over a walk.</summary>
    public static PartPose operator +(in PartPose pose, in PartPose other) =>
        new(pose.Turn + other.Turn, pose.Offset + other.Offset, pose.Scale * other.Scale, pose.Opacity * other.Opacity);

    /// <summary>The movement around the part's joint.</summary>
    public readonly Matrix3x2 Around(Vector2 pivot) =>
        Matrix3x2.CreateTranslation(-pivot) * Matrix3x2.CreateScale(Scale) *
        Matrix3x2.CreateRotation(Turn * MathF.PI / 180) * Matrix3x2.CreateTranslation(pivot + Offset);
}
