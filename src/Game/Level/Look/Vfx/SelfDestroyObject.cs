namespace Brevane.Tarnwick.Vfx;

/// <summary>Takes its object away after a time.</summary>
internal sealed class SelfDestroyObject : SceneComponent
{
    /// <summary>Seconds of the game; 0 for never.</summary>
    public float DestroyTime { get; init; }

    protected override void OnCreated()
    {
        if (DestroyTime > 0) SceneObject.DestroyAfter(DestroyTime);
    }
}
