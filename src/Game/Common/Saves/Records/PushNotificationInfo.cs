/*
 * Holds one notification as plain data for the list in PushNotificationsSave. Serialization is
 * opt-in, so a new property is kept only if it carries JsonProperty.
 */
using Brevane.Tarnwick.Data.Models;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class PushNotificationInfo
{
    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public string? TitleId { get; set; }

    [JsonProperty]
    public string? DescriptionId { get; set; }

    [JsonProperty]
    public DateTime FireTime { get; set; }

    [JsonProperty]
    public PushNotificationType NotificationType { get; set; }
}
