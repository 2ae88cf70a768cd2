/*
 * Defines what code may ask of the game's tables, split by scene and by need. Three small
 * interfaces cover shop items, loot and languages; the general one joins them and adds what both
 * scenes have, and the hub and level interfaces extend that. Code should take the narrowest one
 * that serves it, since the providers return the same object behind each. A property added to the
 * general interface has to be filled for both scenes.
 */
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.EnemyBehavior;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.Data.Models.Skills;
using Brevane.Tarnwick.Data.Models.Tutorials;

namespace Brevane.Tarnwick.Data.Content;

/// <summary>What the merchants of a run sell. Nothing in the hub.</summary>
public interface IShopGameEntities
{
    /// <summary>
    /// Can be empty, so do not count on a first item.
    /// </summary>
    IReadOnlyList<IShopItemModel> ShopItemModels { get; }
}

public interface ILootGameEntities
{
    /// <summary>Loot tables. The kinds of loot are <see cref="IGeneralGameEntities.LootModels"/>.</summary>
    IReadOnlyList<ILootModel> LootEntities { get; }
}

/// <summary>
/// Split off so that a choice of language can do without the other tables.
/// </summary>
public interface ILanguageItemGameEntities
{
    IReadOnlyList<ILanguageItemModel> LanguageItemModels { get; }
}

/// <summary>The tables that the hub and the levels share.</summary>
public interface IGeneralGameEntities : IShopGameEntities, ILootGameEntities, ILanguageItemGameEntities
{
    IReadOnlyList<IDailyQuestModel> DailyQuests { get; }
    IReadOnlyList<ISegmentSpawnModel> SegmentsModels { get; }
    IReadOnlyList<IEnvironmentModel> EnvironmentsModels { get; }
    /// <summary>
    /// The shots of AmmoTable, under another name; heroes and artifacts refer to the same models.
    /// </summary>
    IReadOnlyList<IAmmoModel> BulletModels { get; }
    /// <summary>
    /// Holds dungeon missions only; those of the story have the same type but are in
    /// StoryModeQuestsModels.
    /// </summary>
    IReadOnlyList<IDungeonMissionModel> DungeonMissionModels { get; }
    IReadOnlyList<IDungeonMissionQuestModel> DungeonMissionQuestModels { get; }
    IReadOnlyList<IDungeonProgressModel> DungeonProgressModels { get; }
    IReadOnlyList<ILevelProgressionModel> LevelProgressionModels { get; }
    /// <summary>
    /// Holds the enemies' numbers. Their skills, loot and companions are in EnemyEntities, which
    /// only a level offers.
    /// </summary>
    IReadOnlyList<IEnemyTestBalanceModel> EnemiesModels { get; }
    IReadOnlyList<IEnemyVisualModel> EnemyVisualModels { get; }
    /// <summary>
    /// The heroes' numbers, read from JSON; what a hero shoots and starts with is in Heroes.
    /// </summary>
    IReadOnlyList<IHeroTestBalanceModel> CharactersModels { get; }
    /// <summary>
    /// Built in code by HeroTable, so a new hero needs an entry there as well as his numbers in
    /// CharactersModels.
    /// </summary>
    IReadOnlyList<IHeroServiceModel> Heroes { get; }
    IReadOnlyList<IEquipmentBalanceModel> EquipmentBalanceModels { get; }
    IReadOnlyList<IConsumableItemModel> ConsumableItemModels { get; }
    IReadOnlyList<IEnhanceItemModel> EnhanceItemModels { get; }
    IReadOnlyList<IBreakdownItemModel> BreakdownItemModels { get; }
    IReadOnlyList<IDungeonRewardsModel> DungeonRewardsModels { get; }
    IReadOnlyList<ILootboxLootModel> LootboxLootModels { get; }
    IReadOnlyList<IStoryModeMissionModel> StoryModeMissionModels { get; }
    IReadOnlyList<IStoryModeLevelModel> StoryModeLevelModels { get; }
    IReadOnlyList<IStoryModeProgressRewardModel> StoryModeProgressRewardModels { get; }
    /// <summary>
    /// Read from JSON, unlike LootEntities, which is written in code.
    /// </summary>
    IReadOnlyList<ILootBaseModel> LootModels { get; }

    /// <summary>The runs behind the missions of the story.</summary>
    IReadOnlyList<IDungeonMissionModel> StoryModeQuestsModels { get; }

    IReadOnlyList<ITutorialModel> TutorialModels { get; }
}

/// <summary>
/// What the hub offers beyond the shared tables. Enemies' skills, traps and abilities are absent,
/// so hub code cannot reach them through this interface.
/// </summary>
public interface IHubGameEntities : IGeneralGameEntities
{
    /// <summary>
    /// Separate from ShopItemModels, which is empty in the hub.
    /// </summary>
    IReadOnlyList<IHubShop> HubShops { get; }
    /// <summary>
    /// Names the currency of a level-up; the rows of costs are in LevelUpCostModels.
    /// </summary>
    IReadOnlyList<ICurrencyModel> LevelUpPriceModels { get; }
    IReadOnlyList<INpcModel> NpcModels { get; }
    IReadOnlyList<IPushNotificationParameters> PushNotificationParameters { get; }
    IReadOnlyList<ILevelUpCostModel> LevelUpCostModels { get; }
    IReadOnlyList<IGoldShopModel> GoldShopModels { get; }
    IReadOnlyList<IProgressModeBackgroundModel> ProgressModeBackgroundModels { get; }
}

/// <summary>
/// What a level offers beyond the shared tables. It does not extend the hub's interface, so level
/// code has no access to hub shops or level-up costs here.
/// </summary>
public interface ILevelGameEntities : IGeneralGameEntities
{
    /// <summary>
    /// Complements EnemiesModels and EnemyVisualModels, which hold the numbers and looks.
    /// </summary>
    IReadOnlyList<IEnemyServiceModel> EnemyEntities { get; }
    /// <summary>
    /// Same element type as the hub's NpcModels, but under a different name, so code for both
    /// scenes cannot read it through the general interface.
    /// </summary>
    IReadOnlyList<INpcModel> Npc { get; }
    IReadOnlyList<ITrapModel> TrapModels { get; }
    IReadOnlyList<IAbilityEntity> AbilityEntities { get; }
    IReadOnlyList<ITimeLootBoxModel> TimeLootBoxModels { get; }
    IReadOnlyList<ISkillModel> SkillModels { get; }
    IReadOnlyList<IInteractiveItemModel> InteractiveItemModels { get; }
    IReadOnlyList<IStoryModeMissionRewardModel> StoryModeMissionRewardModels { get; }
    IReadOnlyList<IDroppedLootPrefabMapperModel> DroppedLootPrefabMapperModels { get; }
    IReadOnlyList<IArtifact> ArtifactModels { get; }
    IReadOnlyList<IEnemyBehaviorModel> EnemyBehaviorModels { get; }
}
