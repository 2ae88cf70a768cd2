using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Shop;

namespace Brevane.Tarnwick.Shop;

/// <summary>What gold costs in the hub, and how much of it there is for that.</summary>
internal interface IHubShopProvider
{
    IReadOnlyList<IGoldShopModel> GetHubShopItems();

    /// <summary>A missing one is reported.</summary>
    IGoldShopModel? GetHubShopItem(string id);
}

internal sealed class HubShopProvider(IHubEntitiesProvider entities, IExceptionHandler exceptions) : IHubShopProvider
{
    public IReadOnlyList<IGoldShopModel> GetHubShopItems() => entities.GetHubGameEntities().GoldShopModels;

    public IGoldShopModel? GetHubShopItem(string id)
    {
        var item = GetHubShopItems().FirstOrDefault(item => item.Id == id);
        if (item is null) exceptions.Handle(new ArgumentNullException(null, $"Hub shop slot not found. Id: {id}"));
        return item;
    }
}
