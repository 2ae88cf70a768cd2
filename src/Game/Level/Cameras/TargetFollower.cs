namespace Brevane.Tarnwick.Cameras;

/// <summary>Keeps the camera on an object. It moves after everything else, so that it is never a frame behind.</summary>
internal sealed class TargetFollower : SceneComponent
{
    private const float Speed = 50;

    /// <summary>From a unit's feet to the middle of the screen: enemies above would else hide behind the panels.</summary>
    public static readonly Vector2 Height = new(0, .7f);

    public SceneObject? Target { get; set; }

    protected override void LateUpdate()
    {
        if (Target is not { IsDestroyed: false } target) return;
        var (way, step) = (target.Position + Height - SceneObject.Position, Speed * Time.Delta);
        SceneObject.Position += way.Length() <= step ? way : Vector2.Normalize(way) * step;
    }
}
