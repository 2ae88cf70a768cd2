/*
 * Hands the living main player's luck to the provider that EnemyDeathLootService reads.
 */
namespace Brevane.Tarnwick.Loot;

internal sealed class LootChanceModifierSystem(LootChanceModifierProvider provider) : EntitySystem
{
    private readonly Query _lucky = Query.All<MainPlayerTag, LootChanceModifierComponent>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var hero in _lucky)
        {
            var luck = hero.Read<LootChanceModifierComponent>();
            // Despite its name, Add overwrites: 5 and then 3 for one LootId leaves 3.
            provider.Add(luck.LootId, luck.ChanceModifier);
            hero.Remove<LootChanceModifierComponent>();
        }
    }
}
