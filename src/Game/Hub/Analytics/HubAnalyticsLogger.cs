using System.Globalization;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Sessions;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Analytics;

/// <summary>Tells what the player does in the hub, and how he stands there.</summary>
internal sealed class HubAnalyticsLogger(
    AnalyticsLogger events, IActionsCounterProvider actions, IStoryModeProgressProvider story, IStatisticProvider statistics,
    IUserSessionsProvider sessions, IHeroProgressesBank heroes, IUserHeroesProvider userHeroes, IUserInventory inventory, ISoftMoneyProvider gold,
    IHardMoneyProvider crystals)
{
    private const string DailyMissionOpenKey = "Daily.Mission.Open", DailyMissionOpenProgressKey = "Daily.Mission.Open.Progress",
        DismantlingOpenKey = "Hub.DismantlingFirst", HubOpenKey = "Hub.Open", TimeInGameFormat = @"d\.hh\:mm\:ss";

    private int Mission => story.CurrentMissionIndex;

    private int Stage => statistics.EnvironmentLvl + 1;

    private uint SessionId => sessions.UserSessionsInfo.SessionId;

    private string TimeInGame => sessions.UserSessionsInfo.TimeInGame.ToString(TimeInGameFormat, CultureInfo.InvariantCulture);

    public void Login()
    {
        var away = sessions.UserSessionsInfo.TimeFromLastLogin;
        var (key, value) = away.Days < 1 ? ("hoursFromLastlogin", away.Hours) : ("daysFromLastlogin", away.Days);
        events.Login(SessionId, key, value, sessions.DaysFromInstall, TimeInGame);
    }

    public void HubOpen() => actions.DoOnce(HubOpenKey, events.HubOpen);

    public void DailyMissionOpen() => actions.DoOnce(DailyMissionOpenKey, () => events.DailyMissionFirstOpen(Mission));

    public void DailyMissionOpenProgress() => actions.DoOnce(DailyMissionOpenProgressKey, () => events.DailyMissionProgressFirstOpen(Stage));

    public void DismantlingOpen() => actions.DoOnce(DismantlingOpenKey, events.DismantlingFirstOpen);

    public void HubUpgradeScreen()
    {
        var crystals = inventory.ConsumableItems.FirstOrDefault(stack => stack.Model.Type == ConsumableType.Experience)?.Quantity ?? 0;
        events.PlayerHeroScreen(gold.Quantity, (uint)crystals, Mission);
    }

    public void InventoryOpen() => events.InventoryOpen(Stage);

    public void ShopOpen(string openedFrom) => events.ShopOpen(gold.Quantity, crystals.Quantity, Mission, openedFrom);

    public void ItemEquip(string itemId, bool isReplaced, string heroId)
    {
        if (LevelOf(heroId) is { } level) events.ItemEquip(itemId, level, Mission, isReplaced, SessionId);
    }

    public void ItemDismantle(string itemId) => events.ItemDismantle(itemId, Mission);

    public void ItemEnhance(GachaItemInfo enhanced, int softPrice, IReadOnlyCollection<ConsumableItemInfo> updateResources)
    {
        events.ItemEnhance(
            enhanced.Id, enhanced.IsEquipped, Stage, enhanced.Level, SessionId, enhanced.EquipmentBalancedModel.ItemType.ToString());
        events.VirtualPurchase(
            "Enhance_" + enhanced.Id, PurchaseType.Item, 1,
            [.. updateResources.Select(stack => (stack.Model.Type.ToString(), stack.Quantity)), (nameof(ConsumableType.Soft), softPrice)]);
    }

    public void PlayerLevelUpgrade(string heroId, IReadOnlyDictionary<ConsumableType, int> price)
    {
        if (LevelOf(heroId) is not { } level) return;
        events.SetHeroLevelProperty(level, heroId);
        events.PlayerLevelUpgrade(level, Mission, SessionId, heroId);
        ConsumableType[] lines = [ConsumableType.Soft, ConsumableType.Experience, ConsumableType.HeroScroll];
        events.VirtualPurchase(
            $"LevelUpgrade_{level}", PurchaseType.Player, 1, [.. lines.Select(line => (line.ToString(), price.GetValueOrDefault(line)))]);
    }

    public void DailyRewardReceived(int rewardCount) => events.DailyRewardReceived(Mission, rewardCount);

    public void TakeRewardDailyQuest(string questId) => events.DailyMissionReward(questId, Mission);

    public void DailyMissionRewardAll() => events.DailyMissionRewardAll(Mission);

    public void ProgressMissionReward(string questId) => events.ProgressMissionReward(questId, Mission);

    public void ShopSlotTap() => events.ShopSlotTap();

    /// <param name="price">0 for a present.</param>
    public void ShopPurchase(string itemId, int amount, CurrencyType currency, uint price)
    {
        if (price == 0) events.GetFreeChest(SessionId);
        else events.ShopPurchase(itemId, Mission, SessionId, TimeInGame);
        events.VirtualPurchase("Purchase_" + itemId, PurchaseType.Shop, amount, (currency.ToString(), (int)price));
    }

    public void ShopPurchaseReal(string transactionId, ICostMoney cost)
    {
        events.Purchase(transactionId, cost.Id, (decimal)cost.Price, "USD");
        var heroId = userHeroes.ActiveHeroId.CurrentValue;
        if (LevelOf(heroId) is { } level)
            events.ShopPurchaseReal(SessionId, sessions.UserSessionsInfo.TimeInGame.ToString("c"), cost.Id, cost.Price, heroId, level);
    }

    private uint? LevelOf(string heroId) => heroes.GetHeroProgress(heroId)?.LevelRx.CurrentValue;
}
