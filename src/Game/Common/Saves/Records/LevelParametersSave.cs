using Brevane.Tarnwick.Data;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

/// <summary>Where the run stands.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class LevelParametersSave : ILevelSave
{
    public string Id => "LevelParametersSave";

    [JsonProperty]
    public bool IsOnLevel { get; set; }

    [JsonProperty]
    public bool IsOnLevelConfirmed { get; set; }

    [JsonProperty]
    public bool IsLevelRestored { get; set; }

    [JsonProperty]
    public bool IsLevelCompleted { get; set; }

    [JsonProperty]
    public EndSegmentWay EndSegmentWay { get; set; }

    /// <summary>Nothing can take the win away, though the hero has still to leave.</summary>
    [JsonProperty]
    public bool IsWon { get; set; }

    [JsonProperty]
    public string? CurrentSegmentId { get; set; }

    /// <summary>Those of this floor, from the start to the exit. Saves of older versions have none: there the floor follows from its seed.</summary>
    [JsonProperty]
    public List<PlacedRoom> Rooms { get; } = [];

    [JsonProperty]
    public int LevelGenerationSeed { get; set; }

    /// <summary>Places that the quest still needed when this floor was first built. Its seed gives the same rooms only with them.</summary>
    [JsonProperty]
    public int? QuestPoints { get; set; }

    /// <summary>What the quest had counted before this floor, if it is about fights.</summary>
    [JsonProperty]
    public int? QuestAmountBefore { get; set; }

    /// <summary>Battles won before this floor. Null in saves of older versions.</summary>
    [JsonProperty]
    public int? BattlesBefore { get; set; }

    /// <summary>How many rooms of this floor quests have counted.</summary>
    [JsonProperty]
    public int CountedRooms { get; set; }

    [JsonProperty]
    public int CurrentSegmentIndex { get; set; }

    [JsonProperty]
    public string? CurrentEnvironmentId { get; set; }

    [JsonProperty]
    public int CurrentLevelIndex { get; set; }

    [JsonProperty]
    public bool IsLevelCleared { get; set; }

    [JsonProperty]
    public List<InteractiveObject> LootBoxes { get; } = [];

    [JsonProperty]
    public List<string> ShopItemsIds { get; } = [];

    [JsonProperty]
    public List<string> SelectedEnemiesPools { get; } = [];

    /// <summary>What the run pays in all, by the ids of the rewards.</summary>
    [JsonProperty]
    public Dictionary<string, uint> RunLoot { get; } = [];

    /// <summary>Gold from the chests of this run, which comes on top of what it pays.</summary>
    [JsonProperty]
    public uint ChestGold { get; set; }

    /// <summary>Chests that floors of this run have earned. The player has them already, and opens them in the hub.</summary>
    [JsonProperty]
    public List<TimeLootBoxInfo> EarnedChests { get; } = [];

    /// <summary>How much of each kind of loot enemies have dropped in this run.</summary>
    [JsonProperty]
    public Dictionary<string, uint> DroppedLoot { get; } = [];

    [JsonProperty]
    public bool IsAlreadyGetShopItem { get; set; }

    public void ResetToDefaults()
    {
        IsOnLevel = IsOnLevelConfirmed = IsAlreadyGetShopItem = IsWon = false;
        CurrentSegmentId = null;
        CurrentSegmentIndex = -1;
        CurrentLevelIndex = 0;
        RunLoot.Clear();
        DroppedLoot.Clear();
        ChestGold = 0;
        EarnedChests.Clear();
        ResetOnEndLevel();
    }

    public void ResetOnEndLevel()
    {
        IsLevelCleared = false;
        LevelGenerationSeed = CountedRooms = 0;
        QuestPoints = QuestAmountBefore = BattlesBefore = null;
        Rooms.Clear();
        LootBoxes.Clear();
        ShopItemsIds.Clear();
    }
}
