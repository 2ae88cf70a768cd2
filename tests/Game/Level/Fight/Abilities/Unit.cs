/*
 * A bare caster for tests that takes its id, entity and place from the scene object it is added
 * to, and refuses to give visuals.
 */
using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Abilities;

namespace Brevane.Tarnwick.Tests.Abilities;

internal sealed class Unit(BattleTeam team, IEntityEffectManagerFactory effects) : SceneComponent, ICastEntity
{
    public BattleTeam BattleTeam => team;

    public int Id => SceneObject.InstanceId;

    public Entity Entity => SceneObject.Entity;

    public Vector2 Center => SceneObject.Position;

    public IEntityVfxManager EntityVfxManager => throw new NotSupportedException();

    /// <summary>
    /// Created on first use and kept, so later reads share one manager.
    /// </summary>
    public IEntityEffectManager EntityEffectManager => field ??= effects.Create(this);
}
