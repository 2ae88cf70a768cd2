using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Notifications;

internal static class PushNotificationTextKeyProvider
{
    /// <summary>The keys of one of the texts that a reminder can have. None has a title.</summary>
    public static (string? Title, string Description) Get(IPushNotificationParameters parameters, Random random) =>
        (null, $"{parameters.Id}.{random.Next(1, parameters.TextCount + 1)}.description");
}
