/*
 * Keeps the list of notifications and whether they are enabled, which they are until a save says
 * otherwise.
 */
namespace Brevane.Tarnwick.Saves.Records;

internal sealed class PushNotificationsSave : ISave
{
    public string Id => "PushNotifications";

    public bool IsTypeJson => false;

    public bool Enabled { get; set; } = true;

    public List<PushNotificationInfo> PushNotificationInfos { get; } = [];
}
