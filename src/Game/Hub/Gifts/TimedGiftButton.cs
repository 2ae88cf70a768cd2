/*
 * Counts down on hub buttons and shows the gift's name once the time is over. The base class reads
 * Left on each Update and redraws only when the whole second changes. Its subclasses give the
 * name, the time from their service, and the pin that Mark sets.
 */
using System.Globalization;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Notifications;

namespace Brevane.Tarnwick.Gifts;

/// <summary>A button of the hub that tells how long its gift still rests, and marks itself when it is there.</summary>
internal abstract class TimedGiftButton : SceneComponent
{
    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly INotificationsContainer _pins = null!;

    /// <summary>
    /// Starts at a value that a wait of zero or more never gives, so the first Update draws.
    /// </summary>
    private int _seconds = -1;

    /// <summary>The key of its name, which stands there once the gift is ready.</summary>
    protected abstract string Name { get; }

    protected abstract TimeSpan Left { get; }

    protected abstract void Mark(INotificationsContainer pins, bool isReady);

    protected override void Update()
    {
        // Rounded up, so 0.4 seconds still count as 1 and the gift does not look ready early.
        var seconds = (int)Math.Ceiling(Left.TotalSeconds);
        if (seconds == _seconds) return;
        _seconds = seconds;
        // 3725 seconds give 1, 2 and 5. Hours are not cut at 24, so 90000 seconds give 25, 0 and
        // 0.
        var time = seconds == 0 ? null : string.Format(CultureInfo.InvariantCulture, _texts.Get("ui.label.time"), seconds / 3600, seconds / 60 % 60, seconds % 60);
        SceneObject.Get<Piece>().Set("caption", seconds == 0 ? Name : null).Set("value", time);
        Mark(_pins, isReady: seconds == 0);
    }
}

internal sealed class DailyAdBonusButton : TimedGiftButton
{
    [Inject] private readonly IDailyAdBonusService _bonus = null!;

    protected override string Name => "ui.ad.hub.reward.ready";

    protected override TimeSpan Left => _bonus.TimeAdBonusLeft;

    protected override void Mark(INotificationsContainer pins, bool isReady) => pins.SetDailyAdNotificationVisible(isReady);

    protected override void OnCreated() => SceneObject.Get<Button>().Clicked += _bonus.ShowRewardAd;
}

internal sealed class AdMarathonPopupButton : TimedGiftButton
{
    [Inject] private readonly IAdMarathonService _marathon = null!;

    protected override string Name => "ui.ad.hub.marathon.ready";

    protected override TimeSpan Left => _marathon.TimeLeft;

    protected override void Mark(INotificationsContainer pins, bool isReady) => pins.SetMarathonNotificationVisible(isReady);
}
