/*
 * Declares the lists of models that are built in code, so that a consumer depends on the lists and
 * not on the tables that fill them. LevelGameEntities holds one provider and passes several lists
 * on under names of its own, such as Enemies as EnemyEntities, so a changed element type here has
 * to be changed there too. The lists are read-only: callers cannot add or replace rows through
 * them.
 */
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.Data.Models.Skills;

namespace Brevane.Tarnwick.Data.Content;

/// <summary>The tables that are written in code. Made once, shared by all scenes.</summary>
public interface IGameEntitiesProvider
{
    IReadOnlyList<IAmmoModel> Ammo { get; }
    IReadOnlyList<IHeroServiceModel> Heroes { get; }
    IReadOnlyList<INpcModel> Npc { get; }
    IReadOnlyList<ITrapModel> Traps { get; }
    IReadOnlyList<IEnemyServiceModel> Enemies { get; }
    IReadOnlyList<ISkillModel> Skills { get; }
    IReadOnlyList<IShopItemModel> ShopItems { get; }
    IReadOnlyList<ITimeLootBoxModel> TimeLootBoxes { get; }
    IReadOnlyList<IAbilityEntity> Abilities { get; }
    IReadOnlyList<ILootModel> LootModels { get; }
    IReadOnlyList<ICurrencyModel> LevelUpPriceModels { get; }
    IReadOnlyList<IInteractiveItemModel> InteractiveItems { get; }
    IReadOnlyList<ILanguageItemModel> LanguageItems { get; }
    IReadOnlyList<IDailyRewardModel> DailyRewardModels { get; }
    IReadOnlyList<IArtifact> Artifacts { get; }
    IReadOnlyList<IHubShop> HubShops { get; }
}
