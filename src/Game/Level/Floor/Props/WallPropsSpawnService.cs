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
    // Where the light from a window falls, from its wall.
    private static readonly Cell[] Lit = [new(0, -1), new(-1, -1), new(0, -2), new(-1, -2)];

    public void SpawnWallProps(IRoomSpawnHelper room, EnvironmentLook look)
    {
        var (template, windows) = (room.CurrentTemplate, 0);
        var taken = template.PropsSpawnPoints.SelectMany(piece => piece.Cells).ToHashSet();
        if (template.ExitGate is { } gate) taken.UnionWith([Cell.Nearest(gate), Cell.Nearest(gate) + new Cell(1, 0)]);
        foreach (var wall in template.Walls)
        {
            if (!wall.WithBanner) continue;
            var asWindow = IsOuter(wall.Position, template.Matrix) && CanShineIn(wall.Position) && windows++ % 2 == 0;
            room.LevelObject.Props.CreateAt(room.SpawnPosition + wall.Position, pieces.ChooseForWall(look.Environment, asWindow));
        }

        // Behind a shelf it would leave a loose scrap of light before it.
        bool CanShineIn(Cell wall) => Lit.All(cell => template.Matrix[wall + cell] == GridNodeType.Floor && !taken.Contains(wall + cell));
    }

    /// <summary>Moonlight would fall out of solid stone if more of the room lay behind the wall.</summary>
    private static bool IsOuter(Cell wall, LevelMatrixContainer matrix)
    {
        for (var y = wall.Y + 1; y < matrix.Minimum.Y + matrix.Height; y++)
            if (matrix[wall.X, y] is GridNodeType.Floor or GridNodeType.Trap) return false;
        return true;
    }
}
