/*
 * Gathers what a level needs from two sources: tables built in code, which are passed on from the
 * provider, and JSON tables, which are read through TableReader. The JSON ones are read while the
 * object is made, one time for each instance, and a table that cannot be read becomes an empty
 * list, so users must cope with no rows.
 */
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.EnemyBehavior;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.Data.Models.Skills;

namespace Brevane.Tarnwick.Data.Content;

public sealed class LevelGameEntities(IGameEntitiesProvider builtIn, TableReader tables)
    : GeneralGameEntities(builtIn, tables), ILevelGameEntities
{
    /// <summary>
    /// Set by an initializer, and those run before the base constructor, so the overrides below
    /// already work if the base calls them.
    /// </summary>
    private readonly IGameEntitiesProvider _builtIn = builtIn;

    public override IReadOnlyList<IShopItemModel> ShopItemModels => _builtIn.ShopItems;

    public IReadOnlyList<IEnemyServiceModel> EnemyEntities => _builtIn.Enemies;

    public IReadOnlyList<INpcModel> Npc => _builtIn.Npc;

    public IReadOnlyList<ITrapModel> TrapModels => _builtIn.Traps;

    public IReadOnlyList<IAbilityEntity> AbilityEntities => _builtIn.Abilities;

    public IReadOnlyList<ITimeLootBoxModel> TimeLootBoxModels => _builtIn.TimeLootBoxes;

    public IReadOnlyList<ISkillModel> SkillModels => _builtIn.Skills;

    public IReadOnlyList<IInteractiveItemModel> InteractiveItemModels => _builtIn.InteractiveItems;

    public IReadOnlyList<IArtifact> ArtifactModels => _builtIn.Artifacts;

    /// <summary>
    /// An initializer and not an arrow property: with an arrow, each access would go to the reader
    /// again.
    /// </summary>
    public IReadOnlyList<IStoryModeMissionRewardModel> StoryModeMissionRewardModels { get; } =
        tables.Read<StoryModeMissionRewardModel>("Json/MissionRewards");

    public IReadOnlyList<IDroppedLootPrefabMapperModel> DroppedLootPrefabMapperModels { get; } =
        tables.Read<DroppedLootPrefabMapperModel>("Json/DroppedLootPrefabsMapper");

    public IReadOnlyList<IEnemyBehaviorModel> EnemyBehaviorModels { get; } = tables.Read<EnemyBehaviorModel>("Json/EnemyBehaviorModels");
}
