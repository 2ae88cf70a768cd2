using Brevane.Engine.Interface;
using Brevane.Tarnwick.Chests;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Gifts;

/// <summary>The gifts of seven days. One button takes all that are ready, and on the last day three chests come with them.</summary>
[Screen("13-daily")]
internal sealed class DailyRewardsPage(
    IDailyRewardProvider gifts, IRewardPopupPresenter rewards, IOpenChestPopupPresenter chests, ILootProvider tables, ILootService loot,
    ILocalizationProvider texts) : Page
{
    private const int Chests = 3;

    [Required] private readonly Label _title = null!;
    [Required] private readonly Piece[] _dailyRewardItems = null!;
    [Required] private readonly Button _claimRewardButton = null!;
    [Required] private readonly SceneObject _completeLabel = null!;

    private int _day;

    public override void Refresh()
    {
        _day = gifts.RewardDayIndex;
        _title.Write($"{texts.Get("ui.daily.reward.title")} {_day} / {gifts.Days.Count}");
        foreach (var day in gifts.Days) FillDailyItem(_dailyRewardItems[day.DayIndex - 1], day);
        _claimRewardButton.SceneObject.IsActive = gifts.HaveReadyToClaimRewards;
        _completeLabel.IsActive = !gifts.HaveReadyToClaimRewards;
    }

    protected override void OnCreated() => _claimRewardButton.Clicked += Claim;

    /// <summary>Midnight may pass while the page is open.</summary>
    protected override void Update()
    {
        if (_day != gifts.RewardDayIndex) Refresh();
    }

    private void FillDailyItem(Piece item, IDailyRewardModel day)
    {
        item.Named(day.CurrencyType switch
        {
            CurrencyType.SoftMoney => "currency.soft",
            CurrencyType.HardMoney => "currency.hard",
            _ => TimeLootBoxType.Epic.NameKey(),
        });
        item.Set("amount", day.CurrencyType == CurrencyType.None ? $"×{day.Quantity}" : $"{day.Quantity}")
            .SetState("ready", gifts.IsReady(day)).SetState("claimed", gifts.IsComplete(day));
        // Which colour it has depends on the hero.
        if (day.CurrencyType == CurrencyType.Consumable && loot.GetLootReward(tables.GetLoot(day.LootId)) is [{ LootRewardModel: IConsumableRewardModel gift }])
            item.Named(gift.NameKey()).Set("icon", ItemIcons.AddressOf(gift.ConsumableItemModel.Icon));
    }

    private void Claim()
    {
        var ready = gifts.Days.Where(gifts.IsReady).ToList();
        if (ready.Count == 0) return;
        gifts.ClaimReward(gifts.RewardDayIndex);
        rewards.Present([.. ready.Select(day => day.LootId)]);
        if (ready.Exists(day => day.CurrencyType == CurrencyType.None))
            chests.PresentOpenChestPopup(new() { TimeLootBoxType = TimeLootBoxType.Epic }, LootboxTypes.HardLootbox, Chests);
        Refresh();
    }
}

/// <summary>Marks the way to the gifts while one waits.</summary>
internal sealed class DailyRewardNotificationService(IDailyRewardProvider gifts, INotificationsContainer pins) : INotificationsUpdater
{
    public void DrawHubNotification() => pins.SetDailyBonusNotificationVisible(gifts.HaveReadyToClaimRewards);
}

/// <summary>The hub's way to the gifts tells which of the seven days it is. Midnight may pass in the hub, and then the next one waits.</summary>
internal sealed class DailyBonusButton : SceneComponent
{
    [Inject] private readonly IDailyRewardProvider _gifts = null!;

    private int _day = -1;

    protected override void Update()
    {
        if (_day == _gifts.RewardDayIndex) return;
        _day = _gifts.RewardDayIndex;
        SceneObject.Get<Piece>().Set("value", $"{_day}/{_gifts.Days.Count}").Set("pin", _gifts.HaveReadyToClaimRewards);
    }
}
