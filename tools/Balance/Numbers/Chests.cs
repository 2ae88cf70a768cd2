namespace Brevane.Balance;

/// <param name="Times">How often it is in the stock of its slot.</param>
internal sealed record ChestLine(int Times, string Type, int Rank, int Amount);

/// <param name="Repeats">Whether it is filled up when it is empty, instead of making way for the next one.</param>
internal sealed record Chest(string Id, bool Repeats, ChestLine[][] Slots)
{
    /// <summary>How many can be opened before it is empty.</summary>
    public int Stock => Slots[0].Sum(line => line.Times);
}

/// <summary>
/// Chests draw one line from every slot until the stock is used up. The second pool then serves for good. No chest holds gold or crystals, so none
/// can pay for itself.
/// </summary>
internal static class Chests
{
    public static readonly Chest[] All =
    [
        Make("id.soft.lootbox.pool.1", false,
            "14 Item 1 1, 6 Item 2 1",
            "5 ScrollWeapon 1 2, 5 ScrollArmor 1 2, 5 ScrollHelmet 1 2, 5 ScrollAmulet 1 2",
            "20 Experience 1 25"),
        Make("id.soft.lootbox.pool.2", true,
            "18 Item 1 1, 18 Item 2 1, 4 Item 3 1",
            "10 ScrollWeapon 1 3, 10 ScrollArmor 1 3, 10 ScrollHelmet 1 3, 10 ScrollAmulet 1 3",
            "20 Experience 2 20, 20 Experience 3 20"),
        Make("id.hard.lootbox.pool.1", false,
            "7 Item 2 1, 3 Item 3 1",
            "3 ScrollWeapon 1 6, 3 ScrollArmor 1 6, 2 ScrollHelmet 1 6, 2 ScrollAmulet 1 6",
            "5 Experience 1 60, 5 Experience 2 50",
            "5 Jeton 1 2, 5 Jeton 2 1"),
        Make("id.hard.lootbox.pool.2", true,
            "6 Item 2 1, 10 Item 3 1, 3 Item 4 1, 1 Item 5 1",
            "5 ScrollWeapon 1 8, 5 ScrollArmor 1 8, 5 ScrollHelmet 1 8, 5 ScrollAmulet 1 8",
            "4 Experience 2 60, 5 Experience 3 60, 6 Experience 4 60, 5 Experience 5 60",
            "6 Jeton 2 2, 6 Jeton 3 1, 2 Jeton 4 1, 2 Jeton 5 1, 4 HeroScroll 1 2"),
    ];

    /// <param name="slots">Lines of times, type, rank and amount.</param>
    private static Chest Make(string id, bool repeats, params string[] slots) =>
        new(id, repeats, [.. slots.Select(slot => slot.Split(", ").Select(Read).ToArray())]);

    private static ChestLine Read(string line) =>
        line.Split(' ') is [var times, var type, var rank, var amount]
            ? new(int.Parse(times), type, int.Parse(rank), int.Parse(amount))
            : throw new FormatException($"\"{line}\" is no line of a chest.");
}
