using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Vfx;

public interface IEnemyVfxContainer
{
    SceneObject SceneObject { get; }
}

/// <summary>Where the effects on an enemy belong.</summary>
public sealed class EnemyVfxContainer : SceneComponent, IEnemyVfxContainer
{
    /// <summary>How far effects lie behind the enemy in the order of drawing.</summary>
    public float RenderOffset { get; init; }
}
