namespace Brevane.Balance;

/// <summary>Which rooms there are to choose from, and what each is good for.</summary>
internal static class Rooms
{
    /// <summary>Where the merchant may be met. What he sells lasts for the whole run, so he comes at most once.</summary>
    public const int MerchantsFloor = 2;

    public static string[] Of(string set) => set switch
    {
        // In the order in which a new player meets them: without pits at first.
        "castle" =>
        [
            "Castle_Court", "Castle_Pillars", "Castle_Keep", "Castle_Stalls", "Castle_Cross", "Castle_Corner", "Castle_Ring", "Castle_Steps",
            "Castle_Gates", "Castle_Stores", "Castle_Banquet", "Castle_Passages", "Castle_Bridge", "Castle_Rift", "Castle_Hook", "Castle_Chasm",
        ],
        "garden" =>
        [
            "Garden_Glade", "Garden_Ponds", "Garden_Hedges", "Garden_Narrows", "Garden_Orchard", "Garden_Islands", "Garden_Cliff", "Castle_Ring",
            "Garden_Terrace", "Castle_Gates", "Castle_Bridge", "Castle_Corner", "Castle_Chasm", "Castle_Stalls", "Castle_Keep", "Castle_Rift",
            "Castle_Court", "Castle_Cross",
        ],
        "rest" => ["Rest_Chapel", "Rest_Library"],
        "start.castle" => ["Start_Hall", "Start_Tower", "Start_Gallery", "Start_Court"],
        "start.garden" => ["Start_Court", "Start_Arbour", "Start_Hall", "Start_Gallery"],
        "exit" => ["Exit_Gatehouse", "Exit_Crypt", "Exit_Moat", "Exit_Apse"],
        "chest" => ["Lootbox_Vault", "Lootbox_Cellar", "Lootbox_Causeway", "Lootbox_Guardroom"],
        "artifact" => ["Artifact_Shrine", "Artifact_Reliquary", "Artifact_Nave", "Artifact_Study"],
        "shop" => ["Shop_Parlour", "Shop_Wagon", "Shop_Alcove"],
        "quest" => ["Quest_Altar", "Quest_Archive"],
        "hunt" => ["MiniBoss_Den"],
        _ => throw new ArgumentException($"There are no rooms called {set}.", nameof(set)),
    };

    public static string HallOf(string boss, string place) => (boss, place) switch
    {
        ("enemy.slime.boss.red", _) => "Boss_Kitchen",
        ("enemy.imp.black.boss", _) => "Boss_Kiln",
        ("enemy.golem.boss", _) => "Boss_Quarry",
        ("enemy.cultist.boss.avatar", _) => "Boss_Temple",
        (_, "garden") => "Boss_Graves",
        _ => "Boss_Throne",
    };

    public static string TypeOf(string room) => room.Split('_')[0] switch
    {
        "Castle" or "Garden" or "Boss" => "Battle",
        "Exit" or "Rest" => "Simple",
        "Shop" => "ItemShop",
        var kind => kind,
    };
}
