using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Saves.Run;

namespace Brevane.Tarnwick.Runs;

/// <summary>Draws which rooms a floor of the run has, and notes them: a run that goes on finds them again.</summary>
internal sealed class FloorDraft(
    ILevelParametersSaveProvider run, ISegmentProvider segment, IDungeonMissionsProvider missions, FloorPlanner planner, KeptFloor kept,
    IExceptionHandler faults, Random random)
{
    private const int Tries = 10;

    /// <summary>Whether the floor has stood. The game may have been closed on the way to it.</summary>
    public bool IsNoted => run.LevelGenerationSeed != 0;

    /// <param name="isSame">The floor that is noted, not a new one.</param>
    public FloorPlan Make(IFloorModel model, bool isSame)
    {
        var plan = (isSame ? kept.TryRestore(model, run.Rooms, run.LootBoxes) : null) ?? Draw(model, isSame);
        if (plan.Rooms.Count < model.GeneralRoomsQuantity) faults.Handle(new InvalidOperationException($"Room not found: {model.Id} has too few."), suppress: true);
        return plan;
    }

    private FloorPlan Draw(IFloorModel model, bool isSame)
    {
        var need = QuestNeeds.Of(missions.CurrentMission?.QuestInfo, segment.CurrentSegment!.Floors.Skip(run.CurrentLevelIndex));
        // On a floor that stood already some of it may be done by now, and yet the same rooms are wanted.
        if (isSame) need = need with { QuestPoints = run.QuestPoints ?? need.QuestPoints };
        run.QuestPoints = need.QuestPoints;
        for (var tries = 0; tries < Tries; tries++)
        {
            if (!isSame || tries > 0) run.LevelGenerationSeed = random.Next();
            if (planner.TryPlan(model, run.LevelGenerationSeed, ref need) is not { } plan) continue;
            run.Rooms.Clear();
            run.Rooms.AddRange(KeptFloor.Describe(plan));
            return plan;
        }
        throw new InvalidOperationException($"The rooms of {model.Id} do not fit together.");
    }
}
