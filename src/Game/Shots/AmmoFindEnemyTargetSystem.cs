using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Shots;

/// <summary>Lets the enemies' shots find whom they hit: someone whose middle is near enough.</summary>
internal sealed class AmmoFindEnemyTargetSystem : EntitySystem
{
    private readonly Query _shots = Query.All<Ammo, EnemyTargetTag, Position, DamageDistance>().None<DisposeTag, NearestTarget>();
    private readonly Query _targets =
        Query.All<EnemyTargetTag, CanReceiveDamage, Position, CharacterLocalCenterOffset>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
            if (Find(shot.WorldPosition(), shot.Read<DamageDistance>().Value) is { IsNull: false } target)
                shot.Set(new NearestTarget { Value = target });
    }

    private Entity Find(Vector2 place, float distance)
    {
        foreach (var target in _targets)
            if (Vector2.Distance(place, target.WorldPosition() + target.Read<CharacterLocalCenterOffset>().Value) <= distance) return target;
        return default;
    }
}
