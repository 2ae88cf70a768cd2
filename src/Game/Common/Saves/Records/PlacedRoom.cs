using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

/// <summary>A room of the floor of the run.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class PlacedRoom
{
    [JsonProperty]
    public string Name { get; set; } = "";

    [JsonProperty]
    public RoomType Type { get; set; }

    /// <summary>Where its origin lies in the world. What is noted of its things counts from there, too.</summary>
    [JsonProperty]
    public int X { get; set; }

    [JsonProperty]
    public int Y { get; set; }

    /// <summary>The door to the next room on the way, or from a room beside the way back to it. The last room has none.</summary>
    [JsonProperty]
    public ExitType Entrance { get; set; }

    /// <summary>The one that hangs there, off the way.</summary>
    [JsonProperty]
    public PlacedRoom? Beside { get; set; }
}
