/*
 * Keeps a single notification flag from one scene to the next; it is false in a new record.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class UiNotificationsSave : ISave
{
    public string Id => "UiNotifications";

    [JsonProperty]
    public bool IsMissionsRefreshNotificationEnable { get; set; }
}
