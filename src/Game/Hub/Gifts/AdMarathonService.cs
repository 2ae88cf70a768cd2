using Brevane.Tarnwick.Adverts;
using Brevane.Tarnwick.Chests;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Gifts;

/// <summary>Four adverts that pay one prepared reward each, and a fifth that pays a royal chest. Then it rests for eight hours.</summary>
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
    AdMarathonSave save, IAdsService adverts, ILootProvider tables, ILootService loot, IGeneralGameEntitiesProvider entities,
    IUserHeroesProvider heroes, IRewardPopupPresenter rewards, IOpenChestPopupPresenter chests, IBasePopupsPresenter messages, Random chance,
    TimeProvider clock, SignalBus signals) : IAdMarathonService
{
    private const int RewardCount = 4;

    private static readonly TimeSpan MarathonCooldown = TimeSpan.FromHours(8);

    public int RewardIndex => save.RewardIndex;

    public TimeSpan TimeLeft => Waits.Longer(clock.LeftOf(MarathonCooldown, save.LastMarathonCompletedTime), adverts.TimeToNext);

    private IGeneralGameEntities Content => entities.GetGeneralsGameEntities();

    public IReadOnlyList<IRewardModelLootInfo> GetLootList()
    {
        if (save.ConsumableItemInfos is not { Count: > 0 })
        {
            save.ConsumableItemInfos = Prepare();
            signals.Fire(UpdateSaveSignal.Defer);
        }
        return
        [
            .. from item in save.ConsumableItemInfos
               let model = Content.FindReward(item.Id)
               where model is not null
               select new RewardModelLootInfo((uint)item.Quantity, model),
        ];
    }

    public void ShowRewardAd(Action onPaid)
    {
        if (TimeLeft > TimeSpan.Zero) messages.ShowError("ui.ad.not.ready");
        else adverts.ShowRewardedVideo(isWatched =>
        {
            if (!isWatched) return;
            Pay();
            onPaid();
        }, "Marathon");
    }

    private void Pay()
    {
        var lines = GetLootList();
        if (save.RewardIndex < lines.Count) rewards.PresentAndTake([lines[save.RewardIndex]], () => save.RewardIndex++, LootSources.Marathon);
        else chests.PresentOpenChestPopup(new() { TimeLootBoxType = TimeLootBoxType.Epic }, LootboxTypes.HardLootbox, onTakeLoot: Complete);
    }

    private void Complete() =>
        (save.RewardIndex, save.ConsumableItemInfos, save.LastMarathonCompletedTime) = (0, null, clock.GetUtcNow().UtcDateTime);

    private List<Inventory.ConsumableItemInfo> Prepare() =>
    [
        .. loot.GetLootReward(tables.GetLoot("loot.ad.marathon")).Select(line => (Id: IdOf(line), line.Quantity))
            .Where(line => Content.FindReward(line.Id) is not null).Shuffle(chance).Take(RewardCount)
            .Select(line => new Inventory.ConsumableItemInfo { Id = line.Id, Level = 1, Rank = 1, Quantity = (int)line.Quantity }),
    ];

    /// <summary>Scrolls are for one of the heroes that the player has.</summary>
    private string IdOf(IRewardModelLootInfo line)
    {
        if (line.LootRewardModel is not IConsumableRewardModel { ConsumableItemModel.Type: ConsumableType.HeroScroll }) return line.Id;
        string[] all = [.. heroes.AvailableHeroes];
        var hero = all.RandomElement(chance);
        return Content.FindConsumable(item => item.Type == ConsumableType.HeroScroll && item.OnlyForHeroId == hero)?.Id ?? "";
    }
}
