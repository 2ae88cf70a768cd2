using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;

namespace Brevane.Tarnwick.LevelGeneration;

internal static class FloorParties
{
    /// <summary>The hero meets the parties of a floor one after the other.</summary>
    public static IPartyModel? PartyOf(this IFloorModel floor, int fight) =>
        floor.MiddleParties is [{ PartyModels: { Count: > 0 } parties }, ..] ? parties[fight % parties.Count] : null;
}
