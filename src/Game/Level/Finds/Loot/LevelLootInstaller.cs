/*
 * Binds the loot services of the level scene; those that work by listening to signals are eager.
 */
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Loot;

[InstalledIn(GameScenes.Level)]
internal sealed class LevelLootInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<LootChanceModifierProvider>();
        services.Bind<LootPlaces>();
        services.Bind<IStoryModeMissionLootService, StoryModeMissionLootService>();
        // Its constructor subscribes to StartSegmentSignal, which fills AllLoot; built only on
        // first use, it could miss that.
        services.Bind<ILevelLootContainer, LevelLootContainer>(eager: true);
        services.Bind<ILevelLootRewardsDepositService, LevelLootRewardsDepositService>(eager: true);
        services.Bind<DroppedLootPrefabsMapperProvider>();
        services.Bind<IDroppedLootItemDropSystem, DroppedLootItemDropSystem>(eager: true);
    }
}
