namespace Brevane.Tarnwick.Vfx;

internal interface IEnemyVfxContainer
{
    SceneObject SceneObject { get; }
}

/// <summary>Where the effects on an enemy belong.</summary>
internal sealed class EnemyVfxContainer : SceneComponent, IEnemyVfxContainer
{
    /// <summary>How far effects lie behind the enemy in the order of drawing.</summary>
    public float RenderOffset { get; init; }
}
