using Brevane.Engine.Scenes;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Loot;

/// <summary>Knows where loot may lie: an enemy can fall over water or a pit, and nobody could fetch a heart from there.</summary>
internal sealed class LootPlaces(ILevelGridsContainer grids, IGridHelperService places, Scene scene)
{
    /// <summary>The place itself, or else the nearest one in the room that the hero can walk to, and where no wall hides it.</summary>
    public Vector2 Nearest(Vector2 place) => InView(
        places.GetNearestGrid(grids.LevelGrids.Values, place) is { } grid ? places.GetStandingPlace(grid, place, isIgnoreTraps: false) : place);

    private Vector2 InView(Vector2 place)
    {
        var (x, end) = ((int)MathF.Floor(place.X), (int)MathF.Round(place.Y));   // one can walk a little into a wall
        var isBehindWall = !scene.Physics.IsSolid(x, end) && scene.Physics.IsSolid(x, end - 1);
        return isBehindWall ? place with { Y = MathF.Max(place.Y, end + NearWalls.Ledge) } : place;
    }
}
