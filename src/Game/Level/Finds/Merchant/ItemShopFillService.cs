using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Saves.Run;

namespace Brevane.Tarnwick.ItemShops;

/// <summary>Puts the merchant into his room, and before him what he has to sell. He sells once on each floor.</summary>
internal sealed class ItemShopFillService(
    ILevelGameEntitiesProvider content, Residents residents, ILevelParametersSaveProvider run, ILevelGridsContainer grids, IRandomProvider chance) : IRoomFillService
{
    private const int MostOffers = 3;
    private const float BeforeMerchant = 2, Spacing = 2;

    public bool CanFillRoom(IRoomModel room) => room.RoomType == RoomType.ItemShop;

    public Task FillRoomAsync(IRoomSpawnHelper room, string environment, bool fromSave)
    {
        foreach (var point in room.CurrentTemplate.NpcSpawnPoints)
            if (residents.At(point) is IShopNpcModel) Open(room, room.SpawnPosition + point.Position);
        return Task.CompletedTask;
    }

    private void Open(IRoomSpawnHelper room, Vector2 place)
    {
        grids.Furnish(room, ShopMerchant.Template, place);
        var offers = Choose(content.GetShopGameEntities().ShopItemModels);
        var (count, podiums) = (offers.Length, new List<ShopPodium>());
        for (var index = 0; index < count; index++)
        {
            var beside = new Vector2((index - (count - 1) / 2f) * Spacing, -BeforeMerchant);
            podiums.Add(grids.Furnish(room, ShopPodium.Template, place + beside).Get<ShopPodium>());
        }
        if (run.IsAlreadyGetShopItem) return;
        for (var index = 0; index < count; index++) podiums[index].Offer(offers[index], podiums);
    }

    /// <summary>Any three of all. When the run goes on, they are the same.</summary>
    private IShopItemModel[] Choose(IReadOnlyList<IShopItemModel> all)
    {
        if (run.ShopItemsIds.Count > 0 && all.Where(offer => run.ShopItemsIds.Contains(offer.Id)).ToArray() is { Length: > 0 } known) return known;
        IShopItemModel[] drawn = [.. all];
        if (drawn.Length > MostOffers) chance.SystemRandom.Shuffle(drawn);
        drawn = drawn[..Math.Min(drawn.Length, MostOffers)];
        run.ShopItemsIds.Clear();
        run.ShopItemsIds.AddRange(drawn.Select(offer => offer.Id));
        return drawn;
    }
}
