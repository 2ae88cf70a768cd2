/*
 * Works out the marks for heroes who can level up or have not been looked at. UiHeroChanged sets
 * all three properties for one hero against the other owned ones. The hero page calls it at each
 * refresh and reads them right after, while DrawHubNotification calls it for the active hero to
 * set the hub's pin. Whether a hero is new rests on an action count under his id.
 */
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Sessions;
using R3;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Knows which heroes can grow, and which the player has never looked at.</summary>
internal interface IHeroNotificationsService
{
    ReadOnlyReactiveProperty<bool> IsSelectedHeroCanLevelUp { get; }

    ReadOnlyReactiveProperty<bool> IsOtherHeroHaveNotification { get; }

    /// <summary>Whether the player sees the hero for the first time.</summary>
    ReadOnlyReactiveProperty<bool> IsSelectHeroNew { get; }

    /// <summary>The player looks at this hero now.</summary>
    void UiHeroChanged(string heroId);
}

internal sealed class HeroNotificationsService(
    IHeroLevelUpService levels, IUserHeroesProvider heroes, INotificationsContainer pins, IActionsCounterProvider actions)
    : IHeroNotificationsService, INotificationsUpdater
{
    private const string HeroShownActionCountKey = ".shown";

    private readonly Rx<bool> _isSelectedHeroCanLevelUp = new(false), _isOtherHeroHaveNotification = new(false), _isSelectHeroNew = new(false);

    public ReadOnlyReactiveProperty<bool> IsSelectedHeroCanLevelUp => _isSelectedHeroCanLevelUp;

    public ReadOnlyReactiveProperty<bool> IsOtherHeroHaveNotification => _isOtherHeroHaveNotification;

    public ReadOnlyReactiveProperty<bool> IsSelectHeroNew => _isSelectHeroNew;

    public void DrawHubNotification()
    {
        // This also counts the active hero as seen, just as a look on the page does.
        UiHeroChanged(heroes.ActiveHeroId.CurrentValue);
        pins.SetHeroButtonNotificationVisible(_isSelectedHeroCanLevelUp.Value || _isOtherHeroHaveNotification.Value);
    }

    public void UiHeroChanged(string heroId)
    {
        _isSelectedHeroCanLevelUp.Value = levels.CanLevelUp(heroId);
        _isOtherHeroHaveNotification.Value = heroes.OwnedHeroes.Any(other => other != heroId && (IsNew(other) || levels.CanLevelUp(other)));
        _isSelectHeroNew.Value = IsNew(heroId);
        // Counted only after the property is set: the first call for a hero gives true, the second
        // finds the count raised and gives false.
        if (IsNew(heroId)) actions.IncrementActionCount(heroId + HeroShownActionCountKey);
    }

    private bool IsNew(string heroId) => actions.GetActionCount(heroId + HeroShownActionCountKey) == 0;
}
