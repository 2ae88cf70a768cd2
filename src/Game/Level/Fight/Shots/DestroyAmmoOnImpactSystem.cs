using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Shots;

/// <summary>Ends shots that leave the floor. Before there is a floor they may fly.</summary>
internal sealed class DestroyAmmoOnImpactSystem(ILevelGridsContainer grids) : EntitySystem
{
    private readonly Query _shots = Query.All<Position, DestroyOnImpact>().None<DisposeTag>();

    protected override void Update()
    {
        if (grids.LevelGrids.Count == 0) return;
        var places = Entities.ValuesOf<Position>();
        foreach (var shot in _shots)
        {
            var place = places[shot].Value;
            if (IsOverFloor(place)) continue;
            AtFrameEnd.Add<DisposeTag>(shot);
            shot.Object<SceneObject>()?.Find<ShotImpact>()?.Show(place);
        }
    }

    private bool IsOverFloor(Vector2 place)
    {
        var isOverRoom = false;
        foreach (var grid in grids.LevelGrids.Values)
        {
            if (grid.GetNode(place) is not { } node) continue;
            if (node.NodeType == GridNodeType.None) return false;
            isOverRoom = true;
        }
        return isOverRoom;
    }
}
