using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Enemies.Parties;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Toolkit.Json;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves;

public enum PreparedGame
{
    /// <summary>On the way into the first run: for games that begin in the level.</summary>
    InRun,

    /// <summary>Two runs won: the hub is open.</summary>
    Hub,

    /// <summary>In the second act, with all heroes.</summary>
    Middle,

    /// <summary>The last mission, and a full bag.</summary>
    End,
}

/// <summary>Saves to begin with in tests, and for work on what comes late in the game. A new game needs none.</summary>
public static class PreparedSaves
{
    private static readonly Lazy<Outfit[]> Campaign = new(
        () => JsonConvert.DeserializeObject<Outfit[]>(File.ReadAllText(Path.Combine(GameHost.ContentFolder, "Json", "Campaign.json")))!);

    /// <summary>What Selma wears where Bram has his own.</summary>
    private static readonly Dictionary<string, string> HersForHis = new()
    {
        ["id.equipment.crossbowman.weapon"] = "id.equipment.sorceress.weapon", ["id.equipment.crossbowman.blade"] = "id.equipment.sorceress.rune",
    };

    private static readonly string[] Equipment =
        ["id.equipment.armor.leather", "id.equipment.helmet.hood", "id.equipment.amulet.fang", "id.equipment.crossbowman.weapon"];

    private static readonly string[] FightLessons =
    [
        TutorialIdConstants.Move, TutorialIdConstants.ManualAttack, TutorialIdConstants.KeepMoving, TutorialIdConstants.SecondSkill,
        TutorialIdConstants.PowerAttack, TutorialIdConstants.AutoAttack, TutorialIdConstants.CanTakeArtifact,
    ];

    /// <summary>The first missions of the acts after the first one.</summary>
    private static readonly int[] Acts = [11, 23, 36];

    /// <summary>One of the games by its name, or the one before a mission by its number. It is forgotten when the program ends.</summary>
    public static IPreferences Read(string name) =>
        int.TryParse(name, out var mission) ? Before(mission) : Of(Enum.Parse<PreparedGame>(name, ignoreCase: true));

    /// <summary>The game before a mission, with a hero of the level that the campaign pays for, wearing what it pays for.</summary>
    /// <param name="mission">Beyond the last one it is played again, by a hero who has won so many runs.</param>
    /// <param name="hero">Who sets out: Bram, if nobody is named.</param>
    /// <param name="walksPast">Whether only what one earns without the rooms beside the way has been spent.</param>
    public static IPreferences Before(int mission, string? hero = null, bool walksPast = false) =>
        Keep(RecordsBefore(mission, hero ?? HeroIdProvider.CrossbowmanBram, OutfitAt(mission, walksPast)));

    public static IPreferences Of(PreparedGame game) => Keep(RecordsOf(game));

    public static void Write(PreparedGame game, IPreferences preferences) => Write(RecordsOf(game), preferences);

    private static MemoryPreferences Keep(ISave[] records)
    {
        var preferences = new MemoryPreferences();
        Write(records, preferences);
        return preferences;
    }

    private static void Write(ISave[] records, IPreferences preferences)
    {
        var format = new SaveFormat(new JsonSerializerWrapper(), []);
        preferences.Write(PrefsKeys.Game, format.Write(records));
        preferences.Write(PrefsKeys.Consent, bool.TrueString);
    }

    // Nobody wears anything here, so some levels more stand for the equipment that a player has by then.
    private static ISave[] RecordsOf(PreparedGame game) => game switch
    {
        PreparedGame.InRun => FirstRun(),
        PreparedGame.Hub => Records(missionsWon: 2, actsDone: 0, heroLevel: 2, softMoney: 600, items: 4),
        PreparedGame.Middle => Records(missionsWon: 14, actsDone: 1, heroLevel: 16, softMoney: 8_000, items: 40),
        _ => Records(missionsWon: 34, actsDone: 2, heroLevel: 46, softMoney: 120_000, items: 300),
    };

    /// <summary>The level that the campaign has paid for when this mission begins.</summary>
    public static uint HeroLevelAt(int mission) => OutfitAt(mission, walksPast: false).HeroLevel;

    private static Outfit OutfitAt(int mission, bool walksPast)
    {
        var outfits = Campaign.Value.Where(outfit => outfit.WalksPast == walksPast);
        return outfits.Last(outfit => outfit.MissionIndex <= mission);
    }

    private static ISave[] RecordsBefore(int mission, string hero, Outfit outfit)
    {
        var records = Records(missionsWon: mission - 1, actsDone: Acts.Count(first => first <= mission), outfit.HeroLevel, softMoney: 0, items: 0);
        records.OfType<HeroesSaveContainer>().Single().ActiveHeroId = hero;
        if (mission <= 2) return records;   // the chest with the first weapon waits in the hub
        var bag = records.OfType<PlayerGachaInventorySave>().Single();
        foreach (var item in outfit.Worn)
            bag.GachaItemsInfos.Add(new()
            {
                Id = hero == HeroIdProvider.Selma ? HersForHis.GetValueOrDefault(item.Id, item.Id) : item.Id, BaseLevel = 1, Level = item.Lvl, Rank = item.Rank,
                UsedByHero = hero, IsSecondWeapon = item.Id.EndsWith(".blade"),
            });
        return records;
    }

    private static ISave[] Records(int missionsWon, int actsDone, uint heroLevel, uint softMoney, int items) =>
    [
        new PlayerStatisticSave
        {
            IsFirstLaunch = false, MaxOpenedSegmentIndex = missionsWon + 1, DungeonPasses = missionsWon - 1, EnvironmentsLvl = Math.Min(missionsWon, PlayerStatisticSave.LastOfStory),
        },
        new StoryModeProgressSave { CurrentStoryModeMissionId = $"mission.{Math.Min(missionsWon + 1, PlayerStatisticSave.LastOfStory):00}" },
        new OwedRewardsSave { HasOldActs = true },   // the chests of those are long open
        Enemies(actsDone),
        Money(softMoney),
        Heroes(heroLevel),
        Bag(items),
    ];

    private static ISave[] FirstRun()
    {
        var mission = new DungeonMissionInfo
        {
            Id = "story.01",
            QuestInfo = new() { Id = "quest.story", IdModel = "quest.story", Goals = { new() { Id = "quest.story.1", TargetAmount = 1 } } },
            Lvl = 1,
            MissionIndex = 1,
            ModeType = SegmentModeType.StoryMode,
            IsStarted = true,
            EnvironmentId = "dungeon.castle",
            LocationPatternId = "segment.01",
            IsStoryModeMission = true,
        };
        var run = new LevelParametersSave
        {
            IsOnLevel = true,
            IsOnLevelConfirmed = true,
            CurrentSegmentIndex = mission.Lvl,
            CurrentSegmentId = mission.LocationPatternId,
            CurrentEnvironmentId = mission.EnvironmentId,
        };
        var known = new TutorialSave();
        known.CompletedTutorials.AddRange(FightLessons);
        return [run, known, new DungeonMissionsSave { StoryModeMission = mission }, new StoryModeProgressSave { CurrentStoryModeMissionId = "mission.01" }];
    }

    private static ActParametersSave Enemies(int actsDone)
    {
        var strength = new ActParametersSave();
        foreach (var enemyClass in Enum.GetValues<EnemyClass>())
            strength.LastStrengthIndex[enemyClass] = actsDone * EnemyPartySelectService.StepsPerAct;
        return strength;
    }

    private static PlayerCurrencySave Money(uint softMoney) => new()
    {
        CurrencyInfos =
        {
            new() { Id = "currency.soft", CurrencyType = CurrencyType.SoftMoney, Quantity = softMoney, TotalQuantity = softMoney },
            new() { Id = "currency.hard", CurrencyType = CurrencyType.HardMoney, Quantity = softMoney / 50, TotalQuantity = softMoney / 50 },
        },
    };

    private static HeroesSaveContainer Heroes(uint level)
    {
        var heroes = new HeroesSaveContainer();
        foreach (var id in (ReadOnlySpan<string>)[HeroIdProvider.CrossbowmanBram, HeroIdProvider.Selma])
            heroes.AvailableHeroes[id] = new HeroProgressSaveRecord(id, rank: 1 + (int)level / 10, level, isOpen: true);
        return heroes;
    }

    private static PlayerGachaInventorySave Bag(int items)
    {
        var bag = new PlayerGachaInventorySave();
        foreach (var id in (ReadOnlySpan<string>)["id.consumable.scroll.weapon.1.1", "id.consumable.scroll.armor.1.1"])
            bag.ConsumableItems.Add(new() { Id = id, Level = 1, Rank = 1, Quantity = items * 3 });
        for (var item = 0; item < items; item++)
            bag.GachaItemsInfos.Add(new() { Id = Equipment[item % Equipment.Length], BaseLevel = 1, Level = 1 + item % 9, Rank = 1 });
        return bag;
    }

    /// <summary>What a sensible player has as he comes to a mission. tools/Balance works it out.</summary>
    /// <param name="WalksPast">Whether he leaves out the rooms beside the way.</param>
    private sealed record Outfit(int MissionIndex, bool WalksPast, uint HeroLevel, WornItem[] Worn);

    private sealed record WornItem(string Id, int Rank, int Lvl);
}
