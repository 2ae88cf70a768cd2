/*
 * Gathers the tables that the hub and the levels have in common. Some properties pass on lists
 * built in code; the others read a JSON table once, while the object is constructed. If one of
 * those reads throws, no object comes into being, and the provider that asked for it tries again
 * on the next call. A table added here is loaded for both scenes, so one that only a single scene
 * needs belongs in its own subclass.
 */
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.Data.Models.Tutorials;

namespace Brevane.Tarnwick.Data.Content;

public abstract class GeneralGameEntities(IGameEntitiesProvider builtIn, TableReader tables) : IGeneralGameEntities
{
    /// <summary>
    /// Left to the subclass because the scenes differ in what they sell; the hub returns an empty
    /// list.
    /// </summary>
    public abstract IReadOnlyList<IShopItemModel> ShopItemModels { get; }

    /// <summary>
    /// Properties with an arrow ask the built-in provider at each call. Those with an initializer
    /// use the reader only during construction and then keep their list.
    /// </summary>
    public IReadOnlyList<IAmmoModel> BulletModels => builtIn.Ammo;

    public IReadOnlyList<IHeroServiceModel> Heroes => builtIn.Heroes;

    /// <summary>
    /// These are the loot tables written in code; LootModels below comes from JSON and has another
    /// element type.
    /// </summary>
    public IReadOnlyList<ILootModel> LootEntities => builtIn.LootModels;

    public IReadOnlyList<ILanguageItemModel> LanguageItemModels => builtIn.LanguageItems;

    /// <summary>
    /// The type argument is the class that rows are turned into, while callers see only its
    /// interface. A new table needs both.
    /// </summary>
    public IReadOnlyList<ISegmentSpawnModel> SegmentsModels { get; } = tables.Read<SegmentModel>("Json/SegmentModels");

    public IReadOnlyList<IDailyQuestModel> DailyQuests { get; } = tables.Read<DailyQuestModel>("Json/DailyQuests");

    public IReadOnlyList<IDungeonMissionModel> DungeonMissionModels { get; } = tables.Read<DungeonMissionModel>("Json/DungeonMissions");

    public IReadOnlyList<IDungeonMissionQuestModel> DungeonMissionQuestModels { get; } =
        tables.Read<DungeonMissionQuestModel>("Json/DungeonMissionsQuests");

    public IReadOnlyList<IDungeonProgressModel> DungeonProgressModels { get; } = tables.Read<DungeonProgressModel>("Json/DungeonProgress");

    public IReadOnlyList<IEnvironmentModel> EnvironmentsModels { get; } = tables.Read<EnvironmentModel>("Json/EnvironmentModels");

    /// <summary>
    /// Comes from "Json/Level", which is neither "Json/LevelsModels" for the story's levels nor
    /// "Json/LevelUp" for the hub's costs.
    /// </summary>
    public IReadOnlyList<ILevelProgressionModel> LevelProgressionModels { get; } = tables.Read<LevelProgressionModel>("Json/Level");

    /// <summary>
    /// The brackets are part of the table's name and have to match the resource.
    /// </summary>
    public IReadOnlyList<IEnemyTestBalanceModel> EnemiesModels { get; } = tables.Read<EnemyTestBalanceModel>("Json/Enemies(val)");

    public IReadOnlyList<IEnemyVisualModel> EnemyVisualModels { get; } = tables.Read<EnemyVisualModel>("Json/EnemiesVisual");

    /// <summary>
    /// The row class is named after the player, though the interface speaks of heroes.
    /// </summary>
    public IReadOnlyList<IHeroTestBalanceModel> CharactersModels { get; } = tables.Read<PlayerTestBalanceModel>("Json/Characters");

    public IReadOnlyList<IEquipmentBalanceModel> EquipmentBalanceModels { get; } = tables.Read<EquipmentBalanceModel>("Json/Equipment");

    public IReadOnlyList<IConsumableItemModel> ConsumableItemModels { get; } = tables.Read<ConsumableItemModel>("Json/ConsumableItems");

    public IReadOnlyList<IEnhanceItemModel> EnhanceItemModels { get; } = tables.Read<EnhanceItemModel>("Json/Enhance");

    public IReadOnlyList<IBreakdownItemModel> BreakdownItemModels { get; } = tables.Read<BreakdownItemModel>("Json/Breakdown");

    public IReadOnlyList<IDungeonRewardsModel> DungeonRewardsModels { get; } = tables.Read<DungeonRewardsModel>("Json/DungeonRewards");

    public IReadOnlyList<ILootboxLootModel> LootboxLootModels { get; } = tables.Read<LootboxLootModel>("Json/Lootboxes");

    public IReadOnlyList<IStoryModeMissionModel> StoryModeMissionModels { get; } = tables.Read<StoryModeMissionModel>("Json/MissionsModels");

    public IReadOnlyList<IStoryModeLevelModel> StoryModeLevelModels { get; } = tables.Read<StoryModeLevelModel>("Json/LevelsModels");

    public IReadOnlyList<IStoryModeProgressRewardModel> StoryModeProgressRewardModels { get; } =
        tables.Read<StoryModeProgressRewardModel>("Json/ProgressRewards");

    /// <summary>
    /// The only table read by an interface and not by a class, so the reader has to settle the
    /// class of each row.
    /// </summary>
    public IReadOnlyList<ILootBaseModel> LootModels { get; } = tables.Read<ILootBaseModel>("Json/LootModels");

    /// <summary>
    /// Has the same row class as DungeonMissionModels but a table of its own, so a mission may be
    /// in one list and not in the other.
    /// </summary>
    public IReadOnlyList<IDungeonMissionModel> StoryModeQuestsModels { get; } = tables.Read<DungeonMissionModel>("Json/StoryModeQuestsModels");

    public IReadOnlyList<ITutorialModel> TutorialModels { get; } = tables.Read<TutorialModel>("Json/Tutorials");
}
