using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Makes the grids of a room that stands at a place of the world.</summary>
internal static class GridGenerationService
{
    public const float CellSize = .5f;

    private const int Scale = 2;   // nodes in a cell, each way

    public static LevelGrid GenerateLevelGrid(LevelMatrixContainer matrix, Vector2 roomPosition)
    {
        var grid = new LevelGrid(matrix.Width * Scale, matrix.Height * Scale, CellSize, roomPosition + matrix.GetOffset(CellSize));
        for (var x = 0; x < matrix.Width; x++)
            for (var y = 0; y < matrix.Height; y++) FillCell(grid, matrix, matrix.Minimum + new Cell(x, y), x * Scale, y * Scale);
        grid.UpdateWallsGridList();
        return grid;
    }

    public static EnemiesGrid GenerateEnemyGrid(LevelMatrixContainer matrix, Vector2 roomPosition) =>
        new(matrix.Width * Scale, matrix.Height * Scale, CellSize, roomPosition + matrix.GetOffset(CellSize));

    private static void FillCell(LevelGrid grid, LevelMatrixContainer matrix, Cell place, int left, int bottom)
    {
        var look = WallConditionsService.CalculateWallType(matrix, place);
        for (var x = left; x < left + Scale; x++)
            for (var y = bottom; y < bottom + Scale; y++)
            {
                // A straight wall that one walks along is thin: it stands beside its cell's middle, and the rest is floor.
                Cell? thinWall = look switch
                {
                    WallType.WallRight => new(x, y - 1),
                    WallType.WallLeft => new(x - 2, y - 1),
                    WallType.WallBottom => new(x - 1, y - 2),
                    _ => null,
                };
                var isOwnWall = look == WallType.WallRight && x > left;   // or one would walk half into it
                grid.SetType(x - 1, y - 1, thinWall is null || isOwnWall ? matrix[place] : GridNodeType.Floor);
                if (thinWall is { } wall) grid.SetType(wall.X, wall.Y, GridNodeType.Wall);
            }
    }
}
