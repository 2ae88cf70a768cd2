/*
 * Draws the state of the marathon service, which holds the progress and the waiting time. Refresh
 * redraws rewards, marks and bar, and is also handed to ShowRewardAd to be called after a payment.
 * Update looks after the button alone, which shows either the remaining time or the offer to
 * collect.
 */
using System.Globalization;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Gifts;

/// <summary>Shows how far the player is on the way to the royal chest.</summary>
[Screen("22-marathon")]
internal sealed class AdMarathonPage(IAdMarathonService marathon, IRewardsPresenter rewards, ILocalizationProvider texts, ArtLibrary art) : Page
{
    [Required] private readonly Listing _rewardContainer = null!;
    [Required] private readonly Picture[] _checkmarks = null!;
    [Required] private readonly Bar _fillLine = null!;
    [Required] private readonly Button _showMarathonAdButton = null!;

    /// <summary>
    /// The minutes last written on the button. Refresh sets -1 so that the next Update writes them
    /// again.
    /// </summary>
    private int _minutes = -1;

    public override void Refresh()
    {
        _rewardContainer.Clear();
        rewards.Present(marathon.GetLootList(), _rewardContainer.SceneObject);
        for (var index = 0; index < _checkmarks.Length; index++)
            _checkmarks[index].Sprite = art.Sprite(index < marathon.RewardIndex ? "ui/mark-done" : "ui/mark");
        // Without the cast this would be a division of whole numbers; 2 of 5 gives 0.4.
        _fillLine.Value = marathon.RewardIndex / (float)_checkmarks.Length;
        _minutes = -1;
    }

    protected override void OnCreated() => _showMarathonAdButton.Clicked += () => marathon.ShowRewardAd(Refresh);

    protected override void Update()
    {
        var left = marathon.TimeLeft;
        // Rounded up, so 30 seconds still count as one minute and the button opens only when
        // nothing is left. 90 minutes are written as 1 and 30.
        var minutes = (int)Math.Ceiling(left.TotalMinutes);
        if (minutes == _minutes) return;
        _minutes = minutes;
        _showMarathonAdButton.IsInteractable = minutes == 0;
        _showMarathonAdButton.SceneObject.Get<Piece>().Set("text", minutes == 0 ? "ui.ad.marathon.collect" : null)
            .Set("value", minutes == 0 ? null : string.Format(CultureInfo.InvariantCulture, texts.Get("ui.label.time.short"), minutes / 60, minutes % 60));
    }
}
