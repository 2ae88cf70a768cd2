using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Props;

internal interface IWallPropsSpawnService
{
    /// <summary>Hangs banners, shields and pictures where a room's drawing wants them.</summary>
    void SpawnWallProps(IRoomSpawnHelper room, EnvironmentLook look);
}

internal sealed class WallPropsSpawnService(PropsPrefabsProvider pieces) : IWallPropsSpawnService
{
    public void SpawnWallProps(IRoomSpawnHelper room, EnvironmentLook look)
    {
        var windows = 0;
        foreach (var wall in room.CurrentTemplate.Walls)
        {
            if (!wall.WithBanner) continue;
            var asWindow = IsOuter(wall.Position, room.CurrentTemplate.Matrix) && windows++ % 2 == 0;
            room.LevelObject.Props.CreateAt(room.SpawnPosition + wall.Position, pieces.ChooseForWall(look.Environment, asWindow));
        }
    }

    /// <summary>Moonlight would fall out of solid stone if more of the room lay behind the wall.</summary>
    private static bool IsOuter(Cell wall, LevelMatrixContainer matrix)
    {
        for (var y = wall.Y + 1; y < matrix.Minimum.Y + matrix.Height; y++)
            if (matrix[wall.X, y] is GridNodeType.Floor or GridNodeType.Trap) return false;
        return true;
    }
}
