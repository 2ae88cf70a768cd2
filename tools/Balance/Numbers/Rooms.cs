namespace Brevane.Balance;

/// <summary>Which rooms there are to choose from, and what each is good for.</summary>
internal static class Rooms
{
    /// <summary>Whom one may meet in quiet rooms. Which of them it is follows from the look of the floor.</summary>
    public static readonly string[] People = ["npc.cook", "npc.beekeeper", "npc.lamplighter", "npc.jester"];

    /// <param name="set">The name of a set, or of a single room.</param>
    public static string[] Of(string set) => set switch
    {
        "first" => ["Castle_Court", "Castle_Pillars", "Castle_Keep"],   // the very first floor, in this order
        "castle.1" => ["Castle_Court", "Castle_Pillars", "Castle_Cross", "Castle_Stores", "Castle_Steps"],
        "castle" =>
        [
            "Castle_Court", "Castle_Pillars", "Castle_Passages", "Castle_Chasm", "Castle_Cross", "Castle_Hook", "Castle_Keep", "Castle_Bridge",
            "Castle_Stores", "Castle_Steps",
        ],
        "garden" =>
        [
            "Garden_Glade", "Garden_Ponds", "Garden_Hedges", "Garden_Orchard", "Garden_Cliff", "Garden_Terrace", "Castle_Court", "Castle_Chasm",
            "Castle_Cross", "Castle_Keep", "Castle_Bridge",
        ],
        "rest" => ["Rest_Chapel", "Rest_Library"],
        "start" => ["Start_Hall"],
        "exit" => ["Exit_Gatehouse", "Exit_Crypt"],
        "side" => ["Lootbox_Vault", "Lootbox_Cellar", "Artifact_Shrine", "Artifact_Reliquary", "Shop_Parlour"],
        "quest" => ["Quest_Altar", "Quest_Archive"],
        "hunt" => ["MiniBoss_Den"],
        _ => [set],
    };

    /// <summary>Those for whom a fight prefers rooms.</summary>
    public static bool AreChosenByFight(string set) => set is not ("first" or "castle.1");

    /// <summary>
    /// Whose fights get most out of a shape: cover against casters, pits over which rangers shoot, narrow places for a crowd, open ground for whoever
    /// rushes or is slow.
    /// </summary>
    public static string[] Suits(string room) => room switch
    {
        "Castle_Pillars" or "Castle_Passages" or "Castle_Hook" or "Garden_Hedges" or "Garden_Orchard" => ["Caster"],
        "Castle_Chasm" or "Castle_Bridge" or "Garden_Ponds" or "Garden_Terrace" => ["Ranger"],
        "Castle_Cross" or "Castle_Stores" or "Castle_Keep" => ["Usual"],
        "Castle_Court" or "Castle_Steps" or "Garden_Glade" or "Garden_Cliff" => ["Charger", "Tank"],
        _ => [],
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
