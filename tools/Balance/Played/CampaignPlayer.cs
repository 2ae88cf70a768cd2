namespace Brevane.Balance;

/// <summary>What a hero wears at one place. Rank 0 is nothing.</summary>
internal readonly record struct Worn(int Rank, int Level)
{
    public override string ToString() => $"{Rank}.{Level}";
}

/// <summary>Plays the campaign by its figures alone, and spends what it pays as a sensible player does.</summary>
/// <param name="missionRewards">The tables of that name.</param>
/// <param name="walksPast">Whether he leaves out the rooms beside the way.</param>
internal sealed class CampaignPlayer(Random random, JsonArray missionRewards, JsonArray progressRewards, bool walksPast)
{
    private const int HighestRank = 5, CommonChestGold = 250, RoyalChestCrystals = 100;

    /// <summary>Places in the list of chests, each followed by the one that takes its place when it is empty.</summary>
    private const int CommonChest = 0, RoyalChest = 2;

    /// <summary>Of the calendar and the daily tasks, for each run from the second day on.</summary>
    private const double GiftCrystals = 60, GiftExperience = 75;

    private const int RunsOfFirstDay = 5;

    /// <summary>Of the last mission, by whoever goes on after the story.</summary>
    public const int RunsAfterStory = 40;

    private static readonly string[] Slots = ["WeaponFirstSlot", "WeaponSecondSlot", "Helmet", "Armor", "Amulet"];

    private readonly double[] _experience = new double[HighestRank + 1], _tokens = new double[HighestRank + 1];
    private readonly int[] _opened = new int[Chests.All.Length];
    private readonly Worn[] _items = new Worn[Slots.Length];
    private double _scrolls, _heroScrolls;

    public int Level { get; private set; } = 1;

    public double Gold { get; private set; }

    public double Crystals { get; private set; }

    /// <summary>Its first weapon, its second one, helmet, armour and amulet.</summary>
    public IReadOnlyList<Worn> Items => _items;

    /// <param name="arrive">Told as the player comes to a mission for the first time, and again and again to the last one, with runs counted on.</param>
    public void Play(Action<int> arrive)
    {
        for (var run = 1; run <= Campaign.Missions.Length + RunsAfterStory; run++)
        {
            Spend();
            arrive(run);
            while (!Try(Campaign.At(run))) Spend();
        }
    }

    /// <returns>Whether the mission was won.</returns>
    private bool Try(Mission mission)
    {
        var isWon = random.NextDouble() < mission.Index switch { <= 5 => 0.97, <= 18 => 0.87, _ => 0.75 };   // as BALANCE.md wants it
        var share = isWon ? 1 : random.NextDouble();
        // The chest for the cleared floor, the one beside the exit, and half of those beside the way.
        foreach (var floor in mission.Floors)
            Gold += share * (Economy.FloorGold + Economy.ChestGold(mission.Index) * (1 + (floor.HasSideRooms && !walksPast ? floor.Fights / 2.0 : 0)));
        if (mission.Index > RunsOfFirstDay) (Crystals, _experience[1]) = (Crystals + GiftCrystals, _experience[1] + GiftExperience);
        TakeReward(mission, isWon ? 1 : 0.8 * share);
        if (isWon) TakeMilestones(Campaign.ProgressAt(mission.Index + 1));
        return isWon;
    }

    private void TakeReward(Mission mission, double share)
    {
        foreach (var line in missionRewards[mission.Index - 1]!["MissionReward"]!.AsArray())
        {
            var (loot, quantity) = ($"{line!["LootId"]}", share * (int)line["MinQuantity"]!);
            if (loot.StartsWith("experience")) _experience[(int)line["Rank"]!] += quantity;
            else if (loot.EndsWith("crossbowman")) _heroScrolls += quantity;
            else TakeMoney(loot, quantity);
        }
        _scrolls += share * (1.5 + 1.5 * mission.Act);
    }

    private void TakeMilestones(int progress)
    {
        foreach (var reward in progressRewards.Where(reward => (int)reward!["ProgressRequired"]! == progress).Select(reward => reward!["LootModel"]!))
        {
            var (loot, quantity) = ($"{reward["LootId"]}", (int)reward["MinQuantity"]!);
            if (loot.StartsWith("scroll")) _scrolls += quantity;
            else if (loot == "chest.first") (_items[0], _scrolls) = (new(1, 1), _scrolls + 5);
            else if (loot.StartsWith("chest")) Open(loot == "chest.common" ? CommonChest : RoyalChest);
            else TakeMoney(loot, quantity);
        }
    }

    private void TakeMoney(string loot, double quantity)
    {
        if (loot == "currency.soft") Gold += quantity;
        else if (loot == "currency.hard") Crystals += quantity;
    }

    private void Spend()
    {
        bool hasBought;
        do
        {
            var keptForLevels = 1.5 * Heroes.LevelGold(Level + 1);
            hasBought = RaiseHero();
            hasBought |= EnhanceItem();
            hasBought |= BuyRoyalChest();
            hasBought |= BuyCommonChest(keptForLevels);
        }
        while (hasBought);
    }

    private bool RaiseHero()
    {
        var next = Level + 1;
        var (gold, experience, scrolls) = (Heroes.LevelGold(next), Heroes.LevelExperience(next), Heroes.LevelScrolls(next));
        ref var owned = ref _experience[Heroes.RankOf(next)];
        if (Gold < gold || owned < experience || _heroScrolls < scrolls) return false;
        Gold -= gold;
        owned -= experience;
        _heroScrolls -= scrolls;
        Level = next;
        return true;
    }

    /// <summary>The lowest one for which there is enough.</summary>
    private bool EnhanceItem()
    {
        foreach (var place in Enumerable.Range(0, _items.Length).OrderBy(place => _items[place].Level))
        {
            var (rank, level) = _items[place];
            if (rank == 0 || level == Equipment.MostLevels(rank)) continue;
            var next = level + 1;
            var (gold, scrolls, tokens) = (Equipment.EnhanceGold(rank, next), Equipment.EnhanceScrolls(rank, next), Equipment.EnhanceTokens(next));
            if (Gold < gold || _scrolls < scrolls || _tokens[rank] < tokens) continue;
            Gold -= gold;
            _scrolls -= scrolls;
            _tokens[rank] -= tokens;
            _items[place] = new(rank, next);
            return true;
        }
        return false;
    }

    private bool BuyRoyalChest()
    {
        if (Crystals < RoyalChestCrystals) return false;
        Crystals -= RoyalChestCrystals;
        Open(RoyalChest);
        return true;
    }

    private bool BuyCommonChest(double keptForLevels)
    {
        if (Gold < CommonChestGold + keptForLevels) return false;
        Gold -= CommonChestGold;
        Open(CommonChest);
        return true;
    }

    private void Open(int chest)
    {
        var isEmpty = _opened[chest]++ >= Chests.All[chest].Stock;
        foreach (var slot in Chests.All[isEmpty ? chest + 1 : chest].Slots) Take(Draw(slot));
    }

    private ChestLine Draw(ChestLine[] slot)
    {
        var drawn = random.Next(slot.Sum(line => line.Times));
        return slot.First(line => (drawn -= line.Times) < 0);
    }

    private void Take(ChestLine line)
    {
        if (line.Type == "Item") TakeItem(Equipment.All[random.Next(Equipment.All.Length)], line.Rank);
        else if (line.Type == "Experience") _experience[line.Rank] += line.Amount;
        else if (line.Type == "Jeton") _tokens[line.Rank] += line.Amount;
        else if (line.Type == "HeroScroll") _heroScrolls += line.Amount;
        else _scrolls += line.Amount;
    }

    /// <summary>Wears the better item, and takes the other one apart.</summary>
    private void TakeItem(Wearable item, int rank)
    {
        var place = Array.IndexOf(Slots, item.Slot);
        var isForOther = item.Hero is { } hero && hero != Heroes.All[0].Id;
        if (isForOther || !IsBetter(rank, _items[place])) TakeApart(new(rank, 1));
        else
        {
            if (_items[place].Rank > 0) TakeApart(_items[place]);
            _items[place] = new(rank, 1);
        }
    }

    /// <summary>A rank counts for more than levels, which can be bought again.</summary>
    private static bool IsBetter(int rank, Worn worn) =>
        worn.Rank == 0 || worn.Rank < rank && Equipment.PowerOf(rank, level: 1) > 0.8 * Equipment.PowerOf(worn.Rank, worn.Level);

    private void TakeApart(Worn item)
    {
        _tokens[item.Rank]++;
        _scrolls += Equipment.BreakdownScrolls(item.Rank, item.Level);
    }
}
