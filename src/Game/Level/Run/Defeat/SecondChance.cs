using Brevane.Tarnwick.Adverts;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Runs;

/// <summary>What lets a fallen hero get up again: a tip once in a run, and crystals, each time more of them.</summary>
internal sealed class SecondChance(
    PlayerLevelSave hero, IHardMoneyProvider crystals, IAdsService adverts, IStatisticProvider statistics, IBasePopupsPresenter messages)
{
    /// <summary>In crystals, for each time in a run.</summary>
    private static readonly uint[] Prices = [100, 300, 500];

    /// <summary>None once the hero has had all chances.</summary>
    public uint? Price => hero.ResurrectedByHardCounter < Prices.Length ? Prices[hero.ResurrectedByHardCounter] : null;

    public bool CanPay => crystals.Quantity >= Price;

    /// <summary>How many crystals the price lacks.</summary>
    public uint Missing => Price > crystals.Quantity ? Price.Value - crystals.Quantity : 0;

    /// <summary>If there is a tip.</summary>
    public bool CanWatch => hero.ResurrectedByAdCounter == 0 && adverts.IsLoaded;

    /// <summary>It leads into the next try, and its player has never seen a tavern or a crystal.</summary>
    public bool IsFirstRun => statistics.IsFirstTutorSegment;

    public bool IsForSale => Price is not null && (CanPay || !IsFirstRun);

    public bool IsThere => IsForSale || CanWatch;

    /// <returns>What it has cost. None if the player has not enough: he is told so.</returns>
    public uint? Pay()
    {
        if (Price is not { } price) return null;
        if (!CanPay)
        {
            messages.ShowErrorMissing(nameof(CurrencyType.HardMoney), Missing);
            return null;
        }
        crystals.Quantity -= price;
        hero.ResurrectedByHardCounter++;
        return price;
    }

    /// <param name="refused">Called if there is no tip after all: the clock may have been set since it was offered.</param>
    public void Watch(Action watched, Action refused) => adverts.ShowRewardedVideo(isWatched =>
    {
        if (isWatched)
        {
            hero.ResurrectedByAdCounter++;
            watched();
            return;
        }
        messages.ShowError("ui.ad.not.ready");
        refused();
    }, "Resurrect", "ui.popup.defeat.rise");
}
