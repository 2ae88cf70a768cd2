using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.ItemShops;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Items;

internal static class ItemPictures
{
    /// <summary>The path of its picture. An artifact that is used like an item has its own.</summary>
    public static string Picture(this ItemInfo item) =>
        (item.Id?.StartsWith("artifact.", StringComparison.Ordinal) == true ? ArtifactStand.Pictures : ShopPodium.Icons) + item.IconName;
}
