/*
 * Holds the figures on sessions, days and time in the game, some of them saved and some living in
 * memory only.
 */
using Brevane.Engine.Reactive;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class UserSessionsInfo
{
    [JsonProperty]
    public DateTime LastUpdate { get; set; }

    /// <summary>The last that has counted.</summary>
    [JsonProperty]
    public DateTime LastDay { get; set; }

    [JsonProperty]
    public TimeSpan TimeInGame { get; set; }

    [JsonProperty]
    public int DaysInGameCount { get; set; }

    [JsonProperty]
    public uint SessionId { get; set; }

    [JsonProperty]
    public DateTime InstallTime { get; set; }

    [JsonProperty]
    public uint SessionMissionsCount { get; set; }

    /// <summary>
    /// Without JsonProperty it is not read from a save, so a load leaves it at zero.
    /// </summary>
    public TimeSpan TimeFromLastLogin { get; set; }

    /// <summary>
    /// Setting DaysInGameCount does not reach this stream. It has to be told separately, and says 0
    /// until then.
    /// </summary>
    public Rx<int> DaysInGameCountRx { get; } = new(0);
}
