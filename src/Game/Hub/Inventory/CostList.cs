using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Sprites;

namespace Brevane.Tarnwick.Inventory;

internal static class CostList
{
    /// <summary>Adds what is needed of a consumable beside what the player owns of it.</summary>
    public static void AddCost(this Listing list, IConsumableItemModel item, long owned, int needed) =>
        list.Add().Set("icon", ItemIcons.AddressOf(item.Icon)).Set("quality", Qualities.Of(item.Rank).Key)
            .Set("amount", $"{owned.ToReadable()}/{needed}").SetState("short", owned < needed);
}
