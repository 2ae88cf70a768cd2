using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Toolkit.Resources;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>The drawn rooms. Each is read once.</summary>
internal sealed class RoomTemplates(IResourceLoadService resources)
{
    private readonly Dictionary<string, LevelTemplateObject> _read = [];

    /// <summary>Whether this version of the game has the room.</summary>
    public bool Has(IRoomModel room) => !resources.TryLoad<string>(PathOf(room)).IsFaulted;

    public LevelTemplateObject Load(IRoomModel room)
    {
        var path = PathOf(room);
        if (!_read.TryGetValue(path, out var template)) _read[path] = template = RoomReader.Read(room.PrefabName, resources.Load<string>(path));
        return template;
    }

    private static string PathOf(IRoomModel room) => $"Rooms/{FolderOf(room.RoomType)}/{room.PrefabName}";

    private static string FolderOf(RoomType type) => type switch
    {
        RoomType.Simple => "SimpleRooms",
        RoomType.Lootbox => "LootboxLevels",
        RoomType.Artifact => "ArtifactRooms",
        RoomType.ItemShop => "ItemsShopLevels",
        RoomType.Quest or RoomType.MiniBoss => "QuestLevels",
        _ => "BattleLevels",
    };
}
