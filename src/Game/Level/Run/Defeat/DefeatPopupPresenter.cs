using Brevane.Engine.Loop;
using Brevane.Tarnwick.Adverts;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Deaths;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Runs;

/// <summary>Offers a fallen hero another chance, each time at a higher price.</summary>
internal sealed class DefeatPopupPresenter(
    IPopupSystem popups,
    IBasePopupsPresenter messages,
    IHardMoneyProvider crystals,
    ISaveManager saves,
    ILevelUserChoiceService choice,
    IStageEndRewardPopupPresenter stageEnd,
    PlayerLevelSave hero,
    ICharactersContainer characters,
    IStatisticProvider statistics,
    IAdsService adverts,
    FloorAnalyticsLogger records,
    IActPartySaveProvider parties,
    IPauseService pause,
    ISoundEffectPlayer sounds,
    GameLoop loop,
    CancellationToken sceneLife) : IDefeatPopupPresenter
{
    /// <summary>The fall is to be seen first.</summary>
    private const double FallDuration = .9;

    /// <summary>In crystals, for each time in a run.</summary>
    private static readonly uint[] Prices = [100, 300, 500];

    private SimplePopupConfig? _popup;

    /// <summary>None once the hero has had all chances.</summary>
    public uint? Price => hero.ResurrectedByHardCounter < Prices.Length ? Prices[hero.ResurrectedByHardCounter] : null;

    public bool CanPay => crystals.Quantity >= Price;

    /// <summary>How many crystals the price lacks.</summary>
    public uint Missing => Price > crystals.Quantity ? Price.Value - crystals.Quantity : 0;

    /// <summary>Once in a run, if there is an advert.</summary>
    public bool CanWatch => hero.ResurrectedByAdCounter == 0 && adverts.IsLoaded;

    /// <summary>It leads into the next try, and its player has never seen a tavern or a crystal.</summary>
    public bool IsFirstRun => statistics.IsFirstTutorSegment;

    public bool IsForSale => Price is not null && (CanPay || !IsFirstRun);

    public bool HasChance => IsForSale || CanWatch;

    public void Present() => loop.Forget(PresentAsync());

    public void Resurrect()
    {
        if (Price is not { } price || _popup is null) return;
        if (!CanPay)
        {
            messages.ShowErrorMissing(nameof(CurrencyType.HardMoney), Missing);
            return;
        }
        crystals.Quantity -= price;
        hero.ResurrectedByHardCounter++;
        GoOn(ResurrectionType.Hard, price);
    }

    /// <param name="refused">Called if there is none after all: the clock may have been set since it was offered.</param>
    public void Watch(Action refused) => adverts.ShowRewardedVideo(isWatched =>
    {
        if (_popup is null) return;
        if (!isWatched)
        {
            messages.ShowError("ui.ad.not.ready");
            refused();
            return;
        }
        hero.ResurrectedByAdCounter++;
        GoOn(ResurrectionType.Ad);
    }, "Resurrect", "ui.popup.defeat.rise");

    /// <summary>The game stays paused: the scene is left behind.</summary>
    public void Discard()
    {
        if (_popup is not { } popup) return;
        Close(popup);
        stageEnd.Present(EndSegmentWay.Death);
    }

    private async Task PresentAsync()
    {
        await loop.Delay(FallDuration, sceneLife);
        if (stageEnd.IsOver || characters.HeroRx.CurrentValue?.Entity.Has<DeadTag>() != true) return;
        sounds.PlayEvent("Lose");
        NoteFall();
        pause.PauseGame();
        _popup = new() { UseBackgroundImage = false, UseScreenDim = false, FillContent = true, NeedsAnswer = HasChance };
        _popup.AddElement(new DefeatPopupElement());
        popups.AddToShowQueue(_popup);
    }

    /// <summary>Once, however often the game is closed at the question.</summary>
    private void NoteFall()
    {
        if (hero.IsFallNoted) return;
        hero.IsFallNoted = true;
        records.Dead();
        parties.PlayerDeath();
        saves.Save(isInstant: true);
    }

    private void GoOn(ResurrectionType type, uint price = 0)
    {
        records.Resurrect(type, price);
        (hero.Health, hero.IsFallNoted) = (PlayerLevelSave.FullHealth, false);   // or who closes the game now has paid for nothing
        saves.Save(isInstant: true);
        choice.Resurrect();
        Close(_popup!);
        pause.ResumeGame();
    }

    private void Close(SimplePopupConfig popup)
    {
        _popup = null;
        popups.Close(popup);
    }
}
