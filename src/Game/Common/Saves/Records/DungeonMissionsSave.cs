/*
 * Keeps the listed dungeon missions and, apart from them, the one of the story mode.
 */
using Brevane.Tarnwick.Missions;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class DungeonMissionsSave : ILevelSave
{
    public string Id => "DungeonMission";

    public bool IsTypeJson => true;

    [JsonProperty]
    public List<DungeonMissionInfo> DungeonMissionInfos { get; set; } = [];

    [JsonProperty]
    public DungeonMissionInfo StoryModeMission { get; set; } = new();

    public void ResetToDefaults()
    {
        // Append yields a new sequence, so the story mission is reset too without being added to
        // the list.
        foreach (var mission in DungeonMissionInfos.Append(StoryModeMission)) mission.Reset();
    }
}
