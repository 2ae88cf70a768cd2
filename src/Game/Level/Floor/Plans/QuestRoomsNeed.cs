namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>What the quest of a run still wants of its floors.</summary>
/// <param name="MiddleRooms">Rooms still to come, on this floor and all later ones.</param>
/// <param name="QuestPoints">Places that the quest still needs.</param>
/// <param name="KillsTarget">Whether someone must be beaten in a room of his own.</param>
internal readonly record struct QuestRoomsNeed(int MiddleRooms, int QuestPoints, bool KillsTarget = false)
{
    private const double Chance = .4f;

    /// <summary>By chance, and surely once there are no more rooms left than places wanted.</summary>
    public bool IsDueNow(Random random) =>
        QuestPoints > 0 && (random.NextDouble() < Chance || MiddleRooms <= QuestPoints);
}
