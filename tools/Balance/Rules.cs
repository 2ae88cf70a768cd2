/*
 * Compares the tables on disk with the freshly made texts and tests the numbers behind them, with
 * one sentence for each breach it finds. Program writes the tables before it calls FindFaults,
 * unless it was told to check, so a hand edit shows up in a checking run and is overwritten in any
 * other. ProgressRewards is read from disk because it is not among the made tables. One or more
 * faults make the program end with 1.
 */
namespace Brevane.Balance;

/// <summary>What must hold for the numbers themselves. Whether the tables fit together, tools/Content proves.</summary>
internal static class Rules
{
    /// <summary>
    /// Filled once, when the class is first used, and shared by two tests. An enemy stands here as
    /// often as it is met: Except compares sets and does not mind, but the level test reports a
    /// repeated meeting again.
    /// </summary>
    private static (Mission Mission, Enemy Enemy, int Level)[] Meetings { get; } =
    [
        .. from mission in Campaign.Missions
           from floor in mission.Floors
           from party in floor.Groups
           from one in Enemies.In(party, mission)
           select (mission, one.Enemy, one.Level),
    ];

    /// <param name="tables">Their texts as they should be.</param>
    public static IEnumerable<string> FindFaults(TableFolder folder, Dictionary<string, string> tables) =>
    [
        .. tables.Where(table => folder.Read(table.Key) != table.Value)
            .Select(table => $"{table.Key} was edited by hand, which this program would undo: change the numbers instead."),
        .. Meetings.Where(one => one.Level > Enemies.Levels).Select(one => $"Mission {one.Mission.Index} has a {one.Enemy.Kind} above the last level."),
        .. Enemies.All.Except(Meetings.Select(one => one.Enemy)).Select(enemy => $"No mission has a {enemy.Kind}."),
        .. Campaign.Missions.Zip(Campaign.Missions.Skip(1)).Where(pair => !Follows(pair.Second, pair.First))
            .Select(pair => $"Mission {pair.Second.Index} does not follow from the one before: the next act begins behind a boss."),
        .. JsonNode.Parse(folder.Read("ProgressRewards"))!.AsArray()
            .Where(reward => Campaign.Missions.All(mission => Campaign.ProgressAt(mission.Index) != (int)reward!["ProgressRequired"]!))
            .Select(reward => $"The reward {reward!["Id"]} waits at a point that is never reached."),
        .. Chests.All.Where(chest => chest.Slots.Select(slot => slot.Sum(line => line.Times)).Distinct().Count() > 1)
            .Select(chest => $"The slots of {chest.Id} do not run out together."),
        .. Chests.All.Where(chest => chest.Slots.SelectMany(slot => slot).Any(line => line.Type is "Soft" or "Hard"))
            .Select(chest => $"{chest.Id} holds money."),
        .. Chests.All.Where(chest => chest.Slots.SelectMany(slot => slot.Select(line => line.Type).Distinct()).CountBy(type => type).Any(type => type.Value > 1))
            .Select(chest => $"{chest.Id} has one kind of thing in two slots."),
    ];

    /// <summary>
    /// Takes two neighbours in the campaign. &amp;&amp; binds before ||, so the boss matters just
    /// for a change of act: 1 to 2 needs one, while 1 to 3 or 2 to 1 fails even with one.
    /// </summary>
    private static bool Follows(Mission mission, Mission before) => mission.Act == before.Act || mission.Act == before.Act + 1 && before.HasBoss;
}
