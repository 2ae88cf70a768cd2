using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Data.Models.Missions;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Sessions;

namespace Brevane.Tarnwick.Analytics;

internal enum ResurrectionType { None, Ad, Hard }

/// <summary>Who has been paid with what the game itself gives.</summary>
internal enum PurchaseType { Player, Item, Shop }

/// <summary>All events that the game tells of, with their fields. docs/EVENTS.md says when each happens.</summary>
internal sealed class AnalyticsLogger(AnalyticsEngines engines, IActionsCounterProvider actions) : AnalyticsLoggerBase(engines, actions)
{
    public void SetDeathCountProperty(uint deathCount) => SetProperty("deathCount", deathCount);

    public void SetSoftAmountProperty(uint softAmount) => SetProperty("softAmount", softAmount);

    public void SetHardAmountProperty(uint hardAmount) => SetProperty("hardAmount", hardAmount);

    public void SetHeroLevelProperty(uint heroLevel, string heroId) => SetProperty("currentUserLevel", $"{heroId}_{heroLevel}");

    public void SetSoundOnProperty(bool isOn) => SetProperty("soundOn", isOn);

    public void SetAverageEquipLvlProperty(uint lvl) => SetProperty("averageItemLevel", lvl);

    public void SetAverageEquipQualityProperty(uint quality) => SetProperty("averageItemQuality", quality);

    public void DungeonFloorStart(
        string activeItemId, int storyModeMissionIndex, int currentFloor, uint currentUserLevel, uint softAmount, uint averageItemLevel,
        uint averageItemQuality, SegmentDuration difficulty, string locationPattern, DungeonMissionType dungeonMissionType, string enemiesPool,
        string environment, float segmentProgress, uint sessionId, SegmentModeType modeType) => LogEvent(
        "DungeonFloor.Start",
        ("activeItemId", activeItemId), ("storyModeMissionIndex", storyModeMissionIndex), ("currentFloor", currentFloor),
        ("currentUserLevel", currentUserLevel), ("softAmount", softAmount), ("averageItemLevel", averageItemLevel),
        ("averageItemQuality", averageItemQuality), ("difficulty", difficulty), ("missionPattern", locationPattern), ("missionType", dungeonMissionType),
        ("mobsList", enemiesPool), ("environment", environment), ("segmentProgress", segmentProgress), ("sessionId", sessionId), ("modeType", modeType));

    public void DungeonFloorSuccess(
        uint itemChargeLeft, string activeItemId, uint skillUsed, double floorTime, int artifactsGenerated, int artifactsCollected, int chestsGenerated,
        int chestsCollected, int shopsGenerated, int storyModeMissionIndex, int currentFloor, float healthLeft, float roomsCleared,
        SegmentModeType modeType) => LogEvent(
        "DungeonFloor.Success",
        ("itemChargeLeft", itemChargeLeft), ("activeItemId", activeItemId), ("skillUsed", skillUsed), ("floorTime", floorTime),
        ("artifactsGenerated", artifactsGenerated), ("artifactsCollected", artifactsCollected), ("chestsGenerated", chestsGenerated),
        ("chestsCollected", chestsCollected), ("shopsGenerated", shopsGenerated), ("storyModeMissionIndex", storyModeMissionIndex),
        ("currentFloor", currentFloor), ("healthLeft", healthLeft), ("roomsCleared", roomsCleared), ("modeType", modeType));

    public void MissionSuccess(
        IReadOnlyCollection<string> artifactsList, int storyModeMissionIndex, float healthLeft, int chestsOpened, double stageTime, uint averageItemLevel,
        uint averageItemQuality, uint currentUserLevel, string activeItem, uint itemChargeLeft, uint softAmount, float roomsCleared,
        SegmentDuration difficulty, float segmentProgress, uint sessionId, SegmentModeType modeType) => LogEvent(
        "Mission.Success",
        ("artifactsList", TextOf(artifactsList)), ("storyModeMissionIndex", storyModeMissionIndex), ("healthLeft", healthLeft),
        ("chestsOpened", chestsOpened), ("stageTime", stageTime), ("averageItemLevel", averageItemLevel), ("averageItemQuality", averageItemQuality),
        ("currentUserLevel", currentUserLevel), ("activeItem", activeItem), ("itemChargeLeft", itemChargeLeft), ("softAmount", softAmount),
        ("roomsCleared", roomsCleared), ("difficulty", difficulty), ("segmentProgress", segmentProgress), ("sessionId", sessionId), ("modeType", modeType));

    public void PlayerDeath(
        string activeItem, uint itemChargeLeft, int storyModeMissionIndex, int currentFloor, uint currentUserLevel, int enemyKilled, float roomsCleared,
        SegmentDuration difficulty, uint sessionId, string dungeonMissionId, string heroId, SegmentModeType modeType) => LogEvent(
        "Player.Death",
        ("activeItem", activeItem), ("itemChargeLeft", itemChargeLeft), ("storyModeMissionIndex", storyModeMissionIndex), ("currentFloor", currentFloor),
        ("currentUserLevel", currentUserLevel), ("enemyKilled", enemyKilled), ("roomsCleared", roomsCleared), ("difficulty", difficulty),
        ("sessionId", sessionId), ("dungeonMissionId", dungeonMissionId), ("heroId", heroId), ("modeType", modeType));

    public void PlayerResurrect(
        ResurrectionType resurrectType, int storyModeMissionIndex, int currentFloor, uint currentUserLevel, IReadOnlyCollection<string> artifactsList,
        string heroId) => LogEvent(
        "Player.Resurrect",
        ("resurrectType", resurrectType), ("storyModeMissionIndex", storyModeMissionIndex), ("currentFloor", currentFloor),
        ("currentUserLevel", currentUserLevel), ("heroId", heroId), ("artifactsList", TextOf(artifactsList)));

    public void MissionEnd(
        EndSegmentWay endWay, int storyModeMissionIndex, int currentFloor, float roomsCleared, bool missionComplete, float healthLeft, int fallPit,
        uint sessionId, double timeInDungeonMission) => LogEvent(
        "Mission.End",
        ("endWay", endWay), ("storyModeMissionIndex", storyModeMissionIndex), ("currentFloor", currentFloor), ("roomsCleared", roomsCleared),
        ("missionComplete", missionComplete), ("healthLeft", healthLeft), ("fallPit", fallPit), ("sessionId", sessionId),
        ("timeInDungeonMission", timeInDungeonMission));

    public void QuestRoomEnter() => LogEvent("QuestRoom.Enter");

    public void QuestRoomUse() => LogEvent("QuestRoom.Use");

    public void MapTap() => LogEvent("Map.Tap");

    public void ActStart(int actIndex)
    {
        LogEvent("ActStart");
        SetProperty("actIndex", actIndex);
    }

    public void UseButtonGetAll(int count) => LogEvent("UseButtonGetAll", ("count", count));

    public void ItemBuy(string item, int storyModeMissionIndex) => LogEvent("Item.Buy", ("item", item), ("storyModeMissionIndex", storyModeMissionIndex));

    public void ItemUse(string item, int storyModeMissionIndex) => LogEvent("Item.Use", ("item", item), ("storyModeMissionIndex", storyModeMissionIndex));

    public void PlayerFirstSkill(int storyModeMissionIndex) => LogEvent("Player.FirstSkill", ("storyModeMissionIndex", storyModeMissionIndex));

    public void HubOpen() => LogEvent("Hub.Open");

    public void QuestModeOpen() => LogEvent("Hub.QuestModeOpen");

    public void DismantlingFirstOpen() => LogEvent("Hub.DismantlingFirst");

    public void PlayerHeroScreen(uint softCount, uint expCount, int storyModeMissionIndex) => LogEvent(
        "Player.HeroScreen", ("softAmount", softCount), ("expAmount", expCount), ("storyModeMissionIndex", storyModeMissionIndex));

    public void PlayerLevelUpgrade(uint level, int storyModeMissionIndex, uint sessionId, string heroId) => LogEvent(
        "Player.LevelUpgrade", ("level", level), ("storyModeMissionIndex", storyModeMissionIndex), ("sessionId", sessionId), ("heroId", heroId));

    public void InventoryOpen(int storyModeMissionIndex) => LogEvent("Inventory.Open", ("storyModeMissionIndex", storyModeMissionIndex));

    public void ItemEnhance(string itemId, bool isEquip, int storyModeMissionIndex, int level, uint sessionId, string itemType) => LogEvent(
        "Item.Enhance",
        ("itemId", itemId), ("isEquipped", isEquip), ("storyModeMissionIndex", storyModeMissionIndex), ("level", level), ("sessionId", sessionId),
        ("itemType", itemType));

    public void ItemDismantle(string itemId, int storyModeMissionIndex) => LogEvent(
        "Item.Dismantle", ("itemId", itemId), ("storyModeMissionIndex", storyModeMissionIndex));

    public void ItemEquip(string itemId, uint currentUserLvl, int storyModeMissionIndex, bool isReplaced, uint sessionId) => LogEvent(
        "Item.Equip",
        ("itemId", itemId), ("currentUserLevel", currentUserLvl), ("storyModeMissionIndex", storyModeMissionIndex), ("isReplaced", isReplaced),
        ("sessionId", sessionId));

    public void ShopOpen(uint softCount, uint hardCount, int storyModeMissionIndex, string openedFrom) => LogEvent(
        "Shop.Open",
        ("softAmount", softCount), ("hardAmount", hardCount), ("storyModeMissionIndex", storyModeMissionIndex), ("openedFrom", openedFrom));

    public void ShopPurchase(string itemId, int storyModeMissionIndex, uint sessionId, string timeInGame) => LogEvent(
        "Shop.Purchase", ("itemId", itemId), ("storyModeMissionIndex", storyModeMissionIndex), ("sessionId", sessionId), ("timeInGame", timeInGame));

    public void GetFreeChest(uint sessionId) => LogEvent("Shop.FreeChest", ("sessionId", sessionId));

    public void ShopPurchaseReal(uint sessionId, string timeInGame, string productId, float usdPrice, string heroId, uint currentUserLevel) => LogEvent(
        "Shop.PurchaseReal",
        ("sessionId", sessionId), ("timeInGame", timeInGame), ("productId", productId), ("usdPrice", usdPrice), ("heroId", heroId),
        ("currentUserLevel", currentUserLevel));

    public void PlayerStatisticsTap() => LogEvent("Player.Statistics");

    public void ShopSlotTap() => LogEvent("Shop.SlotTap");

    public void ShopGemsTab() => LogEvent("Shop.GemsTab");

    public void DailyMissionFirstOpen(int storyModeMissionIndex) => LogEvent("DailyMission.Open", ("storyModeMissionIndex", storyModeMissionIndex));

    public void DailyMissionProgressFirstOpen(int storyModeMissionIndex) => LogEvent(
        "DailyMission.Progress", ("storyModeMissionIndex", storyModeMissionIndex));

    public void DailyMissionReward(string questId, int storyModeMissionIndex) => LogEvent(
        "DailyMission.Reward", ("id", questId), ("storyModeMissionIndex", storyModeMissionIndex));

    public void DailyMissionRewardAll(int storyModeMissionIndex) => LogEvent("DailyMission.RewardAll", ("storyModeMissionIndex", storyModeMissionIndex));

    public void ProgressMissionReward(string questId, int storyModeMissionIndex) => LogEvent(
        "ProgressMission.Reward", ("id", questId), ("storyModeMissionIndex", storyModeMissionIndex));

    public void DailyRewardReceived(int storyModeMissionIndex, int rewardCount) => LogEvent(
        "DailyReward.Received", ("storyModeMissionIndex", storyModeMissionIndex), ("rewardCount", rewardCount));

    public void CommunityFollowToVk(string linkSource) => LogEvent("Community.FollowToVK", ("linkSource", linkSource));

    public void CommunityFollowToFb(string linkSource) => LogEvent("Community.FollowToFB", ("linkSource", linkSource));

    public void AdStart(string linkSource) => LogEvent("Ad.Start", ("linkSource", linkSource));

    public void AdWatched(string linkSource) => LogEvent("Ad.Watched", ("linkSource", linkSource));

    public void PushTap(string pushId) => LogEvent("Push.Tap", ("pushId", pushId));

    public void SettingsOpen() => LogEvent("Settings.Open");

    public void SettingsFeedback() => LogEvent("Settings.Feedback");

    /// <param name="timeFromLastloginKey">The name of the next field: it says whether that counts hours or days.</param>
    public void Login(uint sessionId, string timeFromLastloginKey, int timeFromLastlogin, int dayFromInstall, string timeInGame) => LogEvent(
        "Player.Login",
        ("sessionId", sessionId), (timeFromLastloginKey, timeFromLastlogin), ("dayFromInstall", dayFromInstall), ("timeInGame", timeInGame));

    public void PauseFeedback() => LogEvent("Pause.Feedback");

    public void Purchase(string transactionId, string productId, decimal localizedPrice, string isoCode) =>
        Engines.Tell(engine => engine.LogPurchase(transactionId, productId, localizedPrice, isoCode));

    /// <param name="resources">What it has cost. Lines without an amount are left out, and a present is no purchase.</param>
    public void VirtualPurchase(string id, PurchaseType type, int amount, params ReadOnlySpan<(string Name, int Amount)> resources)
    {
        var paid = new Dictionary<string, int>();
        foreach (var (name, quantity) in resources)
            if (quantity > 0) paid.Add(name, quantity);
        if (paid.Count > 0) Engines.Tell(engine => engine.LogVirtualPurchase(id, type.ToString(), amount, paid));
    }

    public void CurrencyAccrual(string currencyName, int currencyAmount, string source) =>
        Engines.Tell(engine => engine.LogCurrencyAccrual(currencyName, currencyAmount, source, AccrualType.Earned));

    private static string TextOf(IReadOnlyCollection<string> artifacts) => artifacts.Count == 0 ? "Empty" : string.Join(';', artifacts);
}
