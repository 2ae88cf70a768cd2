/*
 * Builds the floor that the segment manager names. The draft makes a plan, the builder raises it
 * in the mission's environment, and the plan is set in the floor container before the hero enters.
 * Only then is the first room announced and each room offered to the fillers. The task ends after
 * the last filler, and FloorOpening handles what it throws.
 */
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Missions;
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
    IDungeonMissionsProvider missions,
    FloorCounts counts,
    FloorDraft draft,
    FloorBuilder builder,
    FloorSpawnContainer floor,
    IReadOnlyList<IRoomFillService> fillers,
    HeroArrival hero,
    SignalBus signals) : ILevelInstantiateSystem
{
    public async Task SpawnLevel(bool loadFromSave)
    {
        var model = segments.GetCurrentLevelSpawnModel() ?? throw new InvalidOperationException("The run has no such floor.");
        // A restore needs a noted draft. Without one the floor is made as new, and the counts, the
        // draft and the fillers all get the lowered flag.
        loadFromSave &= draft.IsNoted;
        var environment = missions.CurrentMission?.EnvironmentModel?.EnvironmentName ?? LevelEnvironment.Castle;
        if (loadFromSave) counts.BeginAgain();
        else counts.Begin();
        var plan = draft.Make(model, loadFromSave);
        builder.Build(plan, environment);
        floor.Set(plan, model, segments.IsLastCurrentFloor(), segments.IsBossLevel());
        await hero.EnterAt(StartOf(plan.Rooms[0]));
        signals.Fire(new EnterFirstRoomSignal(plan.Rooms[0].InstanceId));
        foreach (var room in plan.AllRooms)
            foreach (var filler in fillers)
                if (filler.CanFillRoom(room.CurrentRoom)) await filler.FillRoomAsync(room, environment, loadFromSave);
    }

    /// <summary>
    /// A template without a spawn point puts the hero in the middle: a room at (10, 4) of size (8,
    /// 6) gives (14, 7).
    /// </summary>
    private static Vector2 StartOf(RoomSpawnHelper room) => room.SpawnPosition + (room.CurrentTemplate.PlayerSpawnPoint ?? room.RoomSize / 2);
}
