/*
 * Turns the state of the hub's features into marks on their buttons, through one setter per
 * button. Most setters only switch the pin; those for missions and the inventory also write a
 * number, by way of the shared Set helper. Nothing is remembered here: a call overwrites what the
 * button showed, so callers pass the whole state and not a change.
 */
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Notifications;

/// <summary>Marks those of the hub's buttons behind which something waits.</summary>
internal interface INotificationsContainer
{
    void SetDailyBonusNotificationVisible(bool isVisible);

    void SetShopNotificationVisible(bool isVisible);

    void SetCommunityNotificationVisible(bool isVisible);

    void SetMarathonNotificationVisible(bool isVisible);

    void SetDailyAdNotificationVisible(bool isVisible);

    void SetHeroButtonNotificationVisible(bool isVisible);

    /// <param name="count">Stands in the mark, unless it is 0.</param>
    void SetMissionNotificationVisible(bool isVisible, int count = 0);

    /// <summary>
    /// The two arguments act apart: the count alone decides on the pin, while isVisible makes the
    /// button grow. So (true, 0) grows without a pin, and (false, 2) shows a pin with 2.
    /// </summary>
    void SetInventoryNotificationVisible(bool isVisible, int count = 0);
}

internal sealed class NotificationsContainer : SceneComponent, INotificationsContainer
{
    /// <summary>
    /// These keys must match the names that the button's markup binds to.
    /// </summary>
    private const string Pin = "pin", Number = "number";

    [Required] private readonly Piece _dailyBonusButton = null!, _dailyAdBonusButton = null!, _adMarathonButton = null!, _communityButton = null!;
    [Required] private readonly Piece _heroButton = null!, _inventoryButton = null!, _shopButton = null!, _missionButton = null!;

    public void SetDailyBonusNotificationVisible(bool isVisible) => _dailyBonusButton.Set(Pin, isVisible);

    public void SetShopNotificationVisible(bool isVisible) => _shopButton.Set(Pin, isVisible);

    public void SetCommunityNotificationVisible(bool isVisible) => _communityButton.Set(Pin, isVisible);

    public void SetMarathonNotificationVisible(bool isVisible) => _adMarathonButton.Set(Pin, isVisible);

    public void SetDailyAdNotificationVisible(bool isVisible) => _dailyAdBonusButton.Set(Pin, isVisible);

    public void SetHeroButtonNotificationVisible(bool isVisible) => _heroButton.Set(Pin, isVisible);

    public void SetMissionNotificationVisible(bool isVisible, int count = 0) => Set(_missionButton, isVisible, count);

    /// <summary>Red is only for what is new: there is nearly always something that can be enhanced.</summary>
    public void SetInventoryNotificationVisible(bool isVisible, int count = 0) => Set(_inventoryButton, count > 0, count).Set("grows", isVisible);

    /// <summary>
    /// The number is written on all calls, as null for 0, so that an old count does not outlive its
    /// reason. The button is returned so that a caller can chain further values.
    /// </summary>
    private static Piece Set(Piece button, bool isVisible, int count) => button.Set(Pin, isVisible).Set(Number, count == 0 ? null : $"{count}");
}
