using System.Text.RegularExpressions;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Loot;

/// <summary>Tells how loot looks on the floor. All levels and ranks of a thing look alike: "id.scroll.1.2" is "id.scroll".</summary>
internal sealed partial class DroppedLootPrefabsMapperProvider(ILevelGameEntitiesProvider content)
{
    public IDroppedLootPrefabMapperModel? GetById(string id)
    {
        var kind = EndNumbers().Replace(id, "");
        return content.GetLevelGameEntities().DroppedLootPrefabMapperModels.FirstOrDefault(row => row.Id == kind);
    }

    [GeneratedRegex(@"((\.\d+)+$)")]
    private static partial Regex EndNumbers();
}
