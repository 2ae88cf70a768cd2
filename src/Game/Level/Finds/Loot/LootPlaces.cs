using Brevane.Engine.Scenes;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Loot;

/// <summary>Knows where loot may lie: an enemy can fall over water or a pit, and nobody could fetch a heart from there.</summary>
internal sealed class LootPlaces(ILevelGridsContainer grids, IGridHelperService places, Scene scene)
{
    /// <summary>The place itself, or else the nearest one in the room that the hero can walk to, and where no wall hides it.</summary>
    public Vector2 Nearest(Vector2 place)
    {
        if (places.GetNearestGrid(grids.LevelGrids.Values, place) is { } grid) place = places.GetStandingPlace(grid, place, isIgnoreTraps: false);
        return place with { Y = NearWalls.DepthAt(place, scene.Physics, NearWalls.Ledge) };
    }
}
