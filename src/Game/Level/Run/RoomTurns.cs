/*
 * Swaps the battle rooms of a floor when a mission is visited again. Turn lists the mission's own
 * rooms, then those of the missions around it, and moves each room on through that list by a step
 * that grows with the visits. A first visit, or a floor without random middle rooms, comes back
 * unchanged.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;
using Brevane.Tarnwick.Missions;

namespace Brevane.Tarnwick.Runs;

/// <summary>
/// Gives a mission that is tried again other rooms than the last time. It has no more than it needs itself, so the others are those of all missions
/// in its environment.
/// </summary>
internal sealed class RoomTurns(IGeneralGameEntitiesProvider entities, IDungeonMissionsProvider missions, Visits visits)
{
    public IFloorModel Turn(IFloorModel floor)
    {
        if (visits.ToMission == 0 || floor is not FloorModel { IsRandomMiddleRoomOrder: true } model) return floor;
        var own = BattleRoomsOf(missions.CurrentMission?.LocationPatternId).DistinctBy(room => room.PrefabName).ToArray();
        // Own rooms come first, so a step of own.Length leads past them to the others.
        var all = own.Concat(SegmentsAround().SelectMany(BattleRoomsOf)).DistinctBy(room => room.PrefabName).ToList();
        // Works on a copy with new pools, so the floor model passed in keeps its rooms.
        return model with { MiddleRooms = [.. floor.MiddleRooms.Select(pool => new RoomPool { Id = pool.Id, RoomModels = [.. pool.RoomModels.Select(Next)] })] };

        // With 3 own rooms among 8 and 2 visits, room 1 becomes (1 + 2 * 3) % 8 = 7; at 3 visits
        // it wraps round to 2. All move by the same step, so different rooms stay different. A
        // room that is not in the list stays as it is.
        IRoomModel Next(IRoomModel room) =>
            all.FindIndex(other => other.PrefabName == room.PrefabName) is >= 0 and var index ? all[(index + visits.ToMission * own.Length) % all.Count] : room;
    }

    private IEnumerable<string> SegmentsAround() => entities.GetGeneralsGameEntities().StoryModeQuestsModels
        .Where(mission => mission.EnvironmentIds.Contains(missions.CurrentMission?.EnvironmentId)).SelectMany(mission => mission.LocationPatternPool);

    private IEnumerable<IRoomModel> BattleRoomsOf(string? segment) => entities.GetGeneralsGameEntities().SegmentsModels
        .Where(model => model.Id == segment).SelectMany(model => model.Floors).SelectMany(floor => floor.MiddleRooms).SelectMany(pool => pool.RoomModels)
        .Where(room => room.RoomType == RoomType.Battle);
}
