using Brevane.Tarnwick.Notifications;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Marks the way to the heroes while the chosen one can grow.</summary>
internal sealed class HeroNotificationsService(IHeroLevelUpService levels, IUserHeroesProvider heroes, INotificationsContainer pins) : INotificationsUpdater
{
    public void DrawHubNotification() => pins.SetHeroButtonNotificationVisible(levels.CanLevelUp(heroes.ActiveHeroId.CurrentValue));
}
