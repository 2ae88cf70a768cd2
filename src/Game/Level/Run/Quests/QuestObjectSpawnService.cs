/*
 * Fills rooms with the target of the current quest goal, one thing at each quest point of the
 * room's template. Each place has a loot box record in the run's save, which tells whether the
 * thing there was used. Put finds or adds that record, marks the grid and has Make build the right
 * component; its Used event then writes the use back and passes the signal on.
 */
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Quests;

/// <summary>Puts what the quest of the run is about into the rooms made for it. What was used before the run was left is gone.</summary>
internal sealed class QuestObjectSpawnService(
    IDungeonMissionsProvider missions, IFloorSpawnContainer floor, ILevelContainer level, ILevelGridsContainer grids,
    ILevelParametersSaveProvider run, SignalBus signals) : IRoomFillService
{
    public bool CanFillRoom(IRoomModel room) => floor.FloorSpawnModel is { IsRandomMiddleRoomOrder: true };

    public Task FillRoomAsync(IRoomSpawnHelper room, string environment, bool fromSave)
    {
        if (missions.CurrentMission?.QuestInfo?.CurrentGoal is { Target: { } thing })
            foreach (var point in room.CurrentTemplate.QuestObjectsSpawnPoints) Put(thing, room, room.SpawnPosition + point);
        return Task.CompletedTask;
    }

    private void Put(IIdHolder<string> thing, IRoomSpawnHelper room, Vector2 place)
    {
        // The place is the key: a room filled again must yield the same position, or its thing
        // would get a new record and count as unused.
        if (run.FindLootBox(place) is null) run.AddLootBox(thing.Id, new(place, 0));
        var record = run.FindLootBox(place)!;
        var isLasting = missions.CurrentMission?.QuestInfo?.CurrentGoal?.Task is InteractObjectsGoalParameters { NeedDestroy: false };
        // A used thing is left out before the grid is marked, so its place stays free. Only one
        // that is set going and not destroyed is put back.
        if (!record.IsActive && !isLasting) return;
        grids.LevelGrids[room.InstanceId].Mark(place, new(1, 1), GridNodeType.Props);
        var made = Make(thing, room.InstanceId, place);
        // A thing shown as used gets no listener, so it is not counted a second time.
        if (!record.IsActive) made.ShowUsed();
        else made.Used += signal =>
        {
            // Cleared before the signals go out, so that a save made in answer already holds the
            // use.
            record.IsActive = false;
            signals.Fire(signal);
            signals.Fire(UpdateSaveSignal.Defer);
        };
    }

    /// <summary>Not below the room, but where the gate looks for what is still to be done.</summary>
    private QuestObject Make(IIdHolder<string> thing, int roomId, Vector2 place)
    {
        var container = level.InteractiveObjectsContainer;
        if (thing is IQuestSearchTarget wanted)
        {
            var stand = container.CreateAt<QuestSearchTargetComponent>(place, QuestSearchTargetComponent.Template);
            stand.Init(wanted);
            return stand;
        }
        // Whatever is no search target must be an IQuestInteractiveObjectModel, or the cast
        // throws.
        var cursed = container.CreateAt<QuestInteractiveObjectComponent>(
            place, QuestInteractiveObjectComponent.Folder + ((IQuestInteractiveObjectModel)thing).PrefabName);
        cursed.Init(thing.Id, roomId);
        return cursed;
    }
}
