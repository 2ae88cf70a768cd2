/*
 * Pays a gift for a watched video and then rests for five minutes. ShowRewardAd checks the rest
 * and whether a video is loaded, then opens AdvertBonusPage, which calls Watch on yes. The time of
 * the last gift is kept in the save.
 */
using Brevane.Tarnwick.Adverts;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Gifts;

/// <summary>A small gift for whoever listens to a tip, again and again.</summary>
internal interface IDailyAdBonusService
{
    TimeSpan TimeAdBonusLeft { get; }

    /// <summary>What the next one pays.</summary>
    IReadOnlyList<IRewardModelLootInfo> Reward { get; }

    /// <summary>Offers it, or says why there is none.</summary>
    void ShowRewardAd();

    void Watch();
}

internal sealed class DailyAdBonusService(
    DailyAdBonusSave save, IAdsService adverts, ILootProvider tables, ILootService loot, IRewardPopupPresenter rewards,
    IBasePopupsPresenter messages, Pages pages, TimeProvider clock) : IDailyAdBonusService
{
    private static readonly TimeSpan AdBonusCooldown = TimeSpan.FromMinutes(5);

    /// <summary>
    /// The longer of two waits: the rest of this bonus and the one the adverts themselves ask for.
    /// </summary>
    public TimeSpan TimeAdBonusLeft => Waits.Longer(clock.LeftOf(AdBonusCooldown, save.LastWatchTime), adverts.TimeToNext);

    /// <summary>
    /// Drawn on first use and then kept, so the page names the same gift that Watch pays.
    /// </summary>
    public IReadOnlyList<IRewardModelLootInfo> Reward => field ??= loot.GetLootReward(tables.GetLoot("loot.ad.daily"));

    public void ShowRewardAd()
    {
        if (clock.LeftOf(AdBonusCooldown, save.LastWatchTime) > TimeSpan.Zero) messages.ShowError("ui.ad.hub.reward.cooldown");
        else if (!adverts.IsLoaded) messages.ShowError("ui.ad.not.ready");
        else pages.Open<AdvertBonusPage>();
    }

    public void Watch() => adverts.ShowRewardedVideo(isWatched =>
    {
        // A video that was broken off pays nothing and starts no rest.
        if (isWatched) rewards.PresentAndTake(Reward, () => save.LastWatchTime = clock.GetUtcNow().UtcDateTime, LootSources.DailyBonus);
    }, "dailyBonus");
}
