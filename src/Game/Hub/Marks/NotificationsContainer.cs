using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Notifications;

/// <summary>Marks those of the hub's buttons behind which something waits. A new button needs no line here: Set knows it by its name.</summary>
internal interface INotificationsContainer
{
    /// <param name="button">Its name in the hub's screen, as "ShopButton".</param>
    void Set(string button, bool isVisible);

    /// <param name="count">Stands in the mark, unless it is 0.</param>
    void Set(string button, bool isVisible, int count);

    void SetDailyBonusNotificationVisible(bool isVisible) => Set("DailyBonusButton", isVisible);

    void SetShopNotificationVisible(bool isVisible) => Set("ShopButton", isVisible);

    void SetCommunityNotificationVisible(bool isVisible) => Set("CommunityButton", isVisible);

    void SetMarathonNotificationVisible(bool isVisible) => Set("AdMarathonButton", isVisible);

    void SetDailyAdNotificationVisible(bool isVisible) => Set("DailyAdBonusButton", isVisible);

    void SetHeroButtonNotificationVisible(bool isVisible) => Set("HeroButton", isVisible);

    void SetMissionNotificationVisible(bool isVisible, int count = 0) => Set("MissionButton", isVisible, count);

    void SetInventoryNotificationVisible(bool isVisible, int count = 0) => Set("InventoryButton", isVisible, count);
}

internal sealed class NotificationsContainer : SceneComponent, INotificationsContainer
{
    public void Set(string button, bool isVisible) => Find(button).Set("pin", isVisible);

    public void Set(string button, bool isVisible, int count) => Find(button).Set("pin", isVisible).Set("number", count == 0 ? null : $"{count}");

    /// <summary>Red is only for what is new: there is nearly always something that can be enhanced.</summary>
    public void SetInventoryNotificationVisible(bool isVisible, int count = 0)
    {
        Set("InventoryButton", count > 0, count);
        Find("InventoryButton").Set("grows", isVisible);
    }

    private Piece Find(string button) => SceneObject.FindChild(button)?.Find<Piece>() ??
        throw new ArgumentException($"There is no {button} to mark: buttons have the names that screens.json gives them in 03-hub.");
}
