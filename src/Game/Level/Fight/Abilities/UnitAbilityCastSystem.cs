/*
 * Offers each passive ability of the enemies that take part in the fight to the adapter on every
 * update, with the enemy's id. Whether a cast follows is up to the adapter.
 */
namespace Brevane.Tarnwick.Abilities;

internal sealed class UnitAbilityCastSystem(AbilityCastAdapter adapter) : EntitySystem
{
    private readonly Query _enemies = Query.All<EnemyTag, InstanceId, CharacterPassiveAbilities>().None<StartMovementDelay, DisposeTag, DeadTag, InActiveTag>();

    protected override void Update()
    {
        foreach (var enemy in _enemies)
            foreach (var ability in enemy.Object<CharacterPassiveAbilities>()?.Abilities ?? [])
                adapter.TryToCast(ability, enemy.Read<InstanceId>());
    }
}
