using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>What a garden has on its lawn: paths, flower beds and fireflies.</summary>
internal sealed class GardenGround
{
    // A tile lies between four cells. Those that belong to a patch make up its number.
    private static readonly (Cell Cell, int Bit)[] Corners = [(new(0, 0), 1), (new(1, 0), 2), (new(0, 1), 4), (new(1, 1), 8)];

    private readonly Tilemap _patches;
    private readonly Fireflies _fireflies;

    public GardenGround(FloorPlan plan, LevelMatrixContainer matrix, ArtLibrary art, string tiles)
    {
        _patches = new(matrix.Minimum.X, matrix.Minimum.Y, matrix.Width, matrix.Height);
        _fireflies = new(matrix, art);
        var solid = new SolidCells(matrix);
        var paths = GardenPaths.Of(plan);
        Lay("Paths", paths);
        Lay("Beds", FlowerBeds.Of(matrix, paths));

        void Lay(string name, HashSet<Cell> patch)
        {
            foreach (var cell in matrix.Cells)
                if (Corners.Sum(corner => patch.Contains(cell + corner.Cell) ? corner.Bit : 0) is > 0 and var number && !solid.IsSolid(cell.X, cell.Y))
                    _patches[cell.X, cell.Y] = art.TileFor($"{tiles}/{name}/{number}", cell);
        }
    }

    public void Draw(Stage stage, Rect view, float time)
    {
        _patches.Draw(stage.Ground, view, Paint.Plain);
        _fireflies.Draw(stage, view, time);
    }
}
