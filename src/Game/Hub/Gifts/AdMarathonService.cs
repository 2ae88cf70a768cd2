using Brevane.Tarnwick.Adverts;
using Brevane.Tarnwick.Chests;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Gifts;

/// <summary>Four tips in a row that pay one prepared reward each, and a fifth that pays a royal chest. Then it rests for eight hours.</summary>
internal interface IAdMarathonService
{
    /// <summary>How many of the rewards have been paid.</summary>
    int RewardIndex { get; }

    TimeSpan TimeLeft { get; }

    /// <summary>The four rewards. They stay the same until all is paid.</summary>
    IReadOnlyList<IRewardModelLootInfo> GetLootList();

    /// <param name="onPaid">Called once the player has what it pays.</param>
    void ShowRewardAd(Action onPaid);
}

internal sealed class AdMarathonService(
    AdMarathonSave save, MarathonRewards prizes, IAdsService adverts, IRewardPopupPresenter rewards, IOpenChestPopupPresenter chests,
    IBasePopupsPresenter messages, TimeProvider clock) : IAdMarathonService
{
    private static readonly TimeSpan MarathonCooldown = TimeSpan.FromHours(8);

    public int RewardIndex => save.RewardIndex;

    public TimeSpan TimeLeft => clock.LeftOf(MarathonCooldown, save.LastMarathonCompletedTime);

    public IReadOnlyList<IRewardModelLootInfo> GetLootList() => prizes.Get();

    public void ShowRewardAd(Action onPaid)
    {
        if (TimeLeft > TimeSpan.Zero) messages.ShowError("ui.ad.not.ready");
        else adverts.ShowRewardedVideo(isWatched =>
        {
            if (!isWatched) return;
            Pay();
            onPaid();
        }, "Marathon", rests: false);
    }

    private void Pay()
    {
        var loot = GetLootList();
        if (save.RewardIndex < loot.Count) rewards.PresentAndTake([loot[save.RewardIndex]], () => save.RewardIndex++, LootSources.Marathon);
        else chests.PresentOpenChestPopup(new() { TimeLootBoxType = TimeLootBoxType.Epic }, LootboxTypes.HardLootbox, onTakeLoot: Complete);
    }

    private void Complete() =>
        (save.RewardIndex, save.ConsumableItemInfos, save.LastMarathonCompletedTime) = (0, null, clock.GetUtcNow().UtcDateTime);
}
