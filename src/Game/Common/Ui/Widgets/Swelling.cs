using Brevane.Engine.Animation;

namespace Brevane.Tarnwick.Ui;

internal static class Swelling
{
    private const float Seconds = .35f, Growth = .16f;

    /// <summary>Lets an element that has become better grow and shrink again once.</summary>
    public static void Swell(this Tweens tweens, SceneObject grown) =>
        tweens.Start(grown, Seconds, share => grown.LocalScale = new(1 + Growth * MathF.Sin(share * MathF.PI)), Ease.Linear);
}
