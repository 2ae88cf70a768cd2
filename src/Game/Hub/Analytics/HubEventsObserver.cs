using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Gifts;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Settings;
using Brevane.Tarnwick.Shop;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using R3;

namespace Brevane.Tarnwick.Analytics;

/// <summary>Tells the records what signals and open pages say already, so that few features have to.</summary>
internal sealed class HubEventsObserver : IDisposable
{
    private readonly HubAnalyticsLogger _records;
    private readonly AnalyticsLogger _events;
    private readonly IHubEntitiesProvider _content;
    private readonly IHeroProgressesBank _heroes;
    private readonly IGachaEnhanceResourcesProvider _prices;
    private readonly CompositeDisposable _life = [];
    private int _act;

    public HubEventsObserver(
        HubAnalyticsLogger records, AnalyticsLogger events, Pages pages, IHubEntitiesProvider content, IHeroProgressesBank heroes,
        IGachaEnhanceResourcesProvider prices, IDailyRewardProvider gifts, IStoryModeProgressProvider story, SignalBus signals)
    {
        (_records, _events, _content, _heroes, _prices) = (records, events, content, heroes, prices);
        pages.Opened += TellOpened;
        story.CurrentMissionModelRx.Subscribe(mission => TellAct(mission?.Act ?? 0)).AddTo(_life);
        signals.SubscribeRx<StartGameSignal>(records.Login).AddTo(_life);
        signals.SubscribeRx<HeroLvlUpSignal>(TellLevelUp).AddTo(_life);
        signals.SubscribeRx<EnhanceItemSignal>(TellEnhanced).AddTo(_life);
        signals.SubscribeRx<TakeDailyRewardSignal>(() => records.DailyRewardReceived(gifts.RewardDayIndex)).AddTo(_life);
    }

    public void Dispose() => _life.Dispose();

    /// <param name="before">What was open until now. A tab of the same pages is no new visit.</param>
    private void TellOpened(Page page, Page? before)
    {
        switch (page)
        {
            case HeroPage: _records.HubUpgradeScreen(); break;
            case HeroCharacteristicPage: _events.PlayerStatisticsTap(); break;
            case InventoryPage when before is not BreakdownPage: _records.InventoryOpen(); break;
            case BreakdownPage: _records.DismantlingOpen(); break;
            case DailyQuestsPage: _records.DailyMissionOpen(); break;
            case ProgressQuestsPage: _records.DailyMissionOpenProgress(); break;
            case AssignmentsPage: _events.QuestModeOpen(); break;
            case SettingsPage: _events.SettingsOpen(); break;
            case ShopPage when before is not ShopPage: _records.ShopOpen(before is DailyQuestsPage ? "dailyQuest" : "icon"); break;
        }
        if (page is CrystalsShopPage) _events.ShopGemsTab();
    }

    /// <summary>The first one that is heard of is where the player was already.</summary>
    private void TellAct(int act)
    {
        if (_act > 0 && act > _act) _events.ActStart(act);
        _act = act;
    }

    private void TellLevelUp(HeroLvlUpSignal signal)
    {
        var level = _heroes.GetHeroProgress(signal.HeroId)!.LevelRx.CurrentValue;
        if (_content.GetHubGameEntities().LevelUpCostModels.FirstOrDefault(cost => cost.Level == level) is { } cost)
            _records.PlayerLevelUpgrade(signal.HeroId, cost.Resources);
    }

    /// <summary>What was fed has cost none of that, and is its own original.</summary>
    private void TellEnhanced(EnhanceItemSignal signal)
    {
        if (signal is { OriginalItem: GachaItemInfo old, EnhancedItem: GachaItemInfo enhanced } && enhanced != old)
            _records.ItemEnhance(enhanced, _prices.EnhanceItemSoftPrice(old), _prices.GetResourcesForEnhance(old));
    }
}
