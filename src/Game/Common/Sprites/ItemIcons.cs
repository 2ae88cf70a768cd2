using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Sprites;

/// <summary>Where the icons lie that the tables name for items and loot.</summary>
internal static class ItemIcons
{
    public static string AddressOf(string icon) => $"Assets/AddressedResources/Sprites/{icon}.png";

    /// <summary>What only one hero can wear lies in a folder of that hero's name.</summary>
    public static string AddressOf(IEquipmentBalanceModel item) =>
        AddressOf($"Items/ItemsNew/{(item.OnlyForHeroId.Length > 0 ? item.OnlyForHeroId : "General")}/{item.Icon}");
}
