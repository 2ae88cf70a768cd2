/*
 * Adds to the general tables what only the hub needs: shops, prices, characters and notifications.
 * Initializers of a subclass run before the base constructor, so the hub's own JSON tables are
 * read ahead of the general ones.
 */
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Data.Models.Shop;

namespace Brevane.Tarnwick.Data.Content;

public sealed class HubGameEntities(IGameEntitiesProvider builtIn, TableReader tables) : GeneralGameEntities(builtIn, tables), IHubGameEntities
{
    /// <summary>
    /// The base class keeps its copy to itself, so the hub holds its own reference to the same
    /// provider.
    /// </summary>
    private readonly IGameEntitiesProvider _builtIn = builtIn;

    /// <summary>
    /// Empty and not null, so shared code can go through it without a check.
    /// </summary>
    public override IReadOnlyList<IShopItemModel> ShopItemModels => [];

    public IReadOnlyList<IHubShop> HubShops => _builtIn.HubShops;

    public IReadOnlyList<ICurrencyModel> LevelUpPriceModels => _builtIn.LevelUpPriceModels;

    public IReadOnlyList<INpcModel> NpcModels => _builtIn.Npc;

    public IReadOnlyList<IPushNotificationParameters> PushNotificationParameters { get; } =
        tables.Read<PushNotificationParameters>("Json/PushNotifications");

    public IReadOnlyList<ILevelUpCostModel> LevelUpCostModels { get; } = tables.Read<LevelUpCostModel>("Json/LevelUp");

    public IReadOnlyList<IGoldShopModel> GoldShopModels { get; } = tables.Read<GoldShopModel>("Json/GoldShop");

    public IReadOnlyList<IProgressModeBackgroundModel> ProgressModeBackgroundModels { get; } =
        tables.Read<ProgressModeBackgroundModel>("Json/ProgressModeBackgrounds");
}
