using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Runs;

internal interface ILevelInstantiateSystem
{
    /// <summary>Builds the floor that the run has come to, and puts the hero at its start.</summary>
    /// <param name="loadFromSave">The same floor again as when the game was left.</param>
    Task SpawnLevel(bool loadFromSave);
}

internal sealed class LevelInstantiateSystem(
    ISegmentManager segments,
    ISegmentProvider segment,
    ILevelParametersSaveProvider run,
    IDungeonMissionsProvider missions,
    FloorCounts counts,
    RoomTurns turns,
    FloorPlanner planner,
    KeptFloor kept,
    FloorBuilder builder,
    FloorSpawnContainer floor,
    IReadOnlyList<IRoomFillService> fillers,
    HeroArrival hero,
    SignalBus signals,
    IExceptionHandler faults,
    Random random) : ILevelInstantiateSystem
{
    private const int Tries = 10;

    public async Task SpawnLevel(bool loadFromSave)
    {
        var model = turns.Turn(segments.GetCurrentLevelSpawnModel() ?? throw new InvalidOperationException("The run has no such floor."));
        loadFromSave &= run.LevelGenerationSeed != 0;   // or the game was closed on the way to it, and it never stood
        var environment = missions.CurrentMission?.EnvironmentModel?.EnvironmentName ?? LevelEnvironment.Castle;
        if (loadFromSave) counts.BeginAgain();
        else counts.Begin();
        var plan = Plan(model, loadFromSave);
        if (plan.Rooms.Count < model.GeneralRoomsQuantity) faults.Handle(new InvalidOperationException($"Room not found: {model.Id} has too few."), suppress: true);
        builder.Build(plan, environment);
        floor.Set(plan, model, segments.IsLastCurrentFloor(), segments.IsBossLevel());
        await hero.EnterAt(StartOf(plan.Rooms[0]));
        signals.Fire(new EnterFirstRoomSignal(plan.Rooms[0].InstanceId));
        foreach (var room in plan.AllRooms)
            foreach (var filler in fillers)
                if (filler.CanFillRoom(room.CurrentRoom)) await filler.FillRoomAsync(room, environment, loadFromSave);
    }

    private static Vector2 StartOf(RoomSpawnHelper room) => room.SpawnPosition + (room.CurrentTemplate.PlayerSpawnPoint ?? room.RoomSize / 2);

    private FloorPlan Plan(IFloorModel model, bool loadFromSave)
    {
        if (loadFromSave && kept.TryRestore(model, run.Rooms) is { } known) return known;
        var need = QuestNeeds.Of(missions.CurrentMission?.QuestInfo, segment.CurrentSegment!.Floors.Skip(run.CurrentLevelIndex));
        // On a floor that stood already some of it may be done by now, and yet the same rooms are wanted.
        if (loadFromSave) need = need with { QuestPoints = run.QuestPoints ?? need.QuestPoints };
        run.QuestPoints = need.QuestPoints;
        for (var tries = 0; tries < Tries; tries++)
        {
            if (!loadFromSave || tries > 0) run.LevelGenerationSeed = random.Next();
            if (planner.TryPlan(model, run.LevelGenerationSeed, ref need) is not { } plan) continue;
            run.Rooms.Clear();
            run.Rooms.AddRange(KeptFloor.Describe(plan));
            return plan;
        }
        throw new InvalidOperationException($"The rooms of {model.Id} do not fit together.");
    }
}
