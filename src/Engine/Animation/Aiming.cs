using System.Numerics;

namespace Brevane.Engine.Animation;

/// <summary>How a hero shows where the weapon points: the figure to draw, mirrored or not, and the turn of the arms.</summary>
public readonly record struct Aiming(bool Mirrored, bool FromBehind, float Turn)
{
    internal const string Part = "aim";

    // The shoulder of a figure seen from behind, relative to the one seen from the front.
    private static readonly Vector2 ShoulderBehind = new(50, -22);

    /// <param name="angle">Degrees against the clock, 0 to the right.</param>
    public static Aiming At(float angle)
    {
        angle = (angle % 360 + 360) % 360;
        var mirrored = angle is > 90 and < 270;
        var raised = mirrored ? 180 - angle : angle > 180 ? angle - 360 : angle;
        return new(mirrored, raised > 45, -raised);
    }

    public void Apply(Rig rig, Pose pose)
    {
        if (rig.Find(Part) is not { } arms) return;
        pose[arms].Turn += Turn;
        if (FromBehind) pose[arms].Offset += ShoulderBehind;
    }
}
