using Brevane.Tarnwick.Data.Models.Shop;

namespace Brevane.Tarnwick.Shop;

internal static class ChestContents
{
    private const string Pack = ".Pack";

    extension(IHubShop offer)
    {
        /// <summary>The key of what may lie in it. Ten chests hold what one does.</summary>
        public string? ContentsKey => offer.ItemType == ShopSelectorItemType.Chest ? offer.Id.Replace(Pack, "") + ".contents" : null;
    }
}
