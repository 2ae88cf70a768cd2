namespace Brevane.Tarnwick.Sprites;

/// <summary>Where the icons lie that the tables name for items and loot.</summary>
internal static class ItemIcons
{
    public static string AddressOf(string icon) => $"Assets/AddressedResources/Sprites/{icon}.png";
}
