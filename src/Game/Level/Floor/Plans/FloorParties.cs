using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;

namespace Brevane.Tarnwick.LevelGeneration;

internal static class FloorParties
{
    /// <summary>
    /// Nobody waits in the start room. Then the hero meets the parties of the floor one after the other, and at the exit always the first of them.
    /// </summary>
    /// <param name="room">Counted from the start room, which is 0.</param>
    /// <param name="rooms">From the start to the exit.</param>
    public static IPartyModel? PartyOf(this IFloorModel floor, int room, int rooms)
    {
        if (room == 0 || floor.MiddleParties is not [{ PartyModels: { Count: > 0 } parties }, ..]) return null;
        return room == rooms - 1 ? parties[0] : parties[(room - 1) % parties.Count];
    }
}
