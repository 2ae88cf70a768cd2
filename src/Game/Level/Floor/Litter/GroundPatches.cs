using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Levels;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>What lies on the ground in patches: paths or carpets, and a garden's flower beds. A look has those that are drawn for it.</summary>
internal sealed class GroundPatches
{
    // A tile lies between four cells. Those that belong to a patch make up its number.
    private static readonly (Cell Cell, int Bit)[] Corners = [(new(0, 0), 1), (new(1, 0), 2), (new(0, 1), 4), (new(1, 1), 8)];

    /// <summary>Side doors begin below their lower cell, and a path leads through their middle.</summary>
    private static readonly Vector2 DoorMiddle = new(0, -.5f);

    private readonly Tilemap _paths, _beds;

    public GroundPatches(FloorPlan plan, LevelMatrixContainer matrix, ArtLibrary art, string tiles, IReadOnlyList<LaidCover> covers)
    {
        (_paths, _beds) = (MapFor(DoorMiddle), MapFor(default));
        var solid = new SolidCells(matrix);
        Paths = DoorPaths.Of(plan, covers);
        if (IsDrawn("Paths")) Lay("Paths", _paths, Paths);
        if (IsDrawn("Beds")) Lay("Beds", _beds, FlowerBeds.Of(matrix, Paths));

        Tilemap MapFor(Vector2 shift) => new(matrix.Minimum.X, matrix.Minimum.Y, matrix.Width, matrix.Height) { Shift = shift };

        bool IsDrawn(string name) => art.HasSprite($"{tiles}/{name}/1");

        void Lay(string name, Tilemap map, IReadOnlySet<Cell> patch)
        {
            foreach (var cell in matrix.Cells)
                if (!solid.IsSolid(cell.X, cell.Y) && NumberAt(cell, patch) is > 0 and var number)
                    map[cell.X, cell.Y] = art.TileFor($"{tiles}/{name}/{number}", cell);
        }
    }

    public IReadOnlySet<Cell> Paths { get; }

    public void Draw(QuadList quads, Rect view)
    {
        _paths.Draw(quads, view, Paint.Plain);
        _beds.Draw(quads, view, Paint.Plain);
    }

    private static int NumberAt(Cell cell, IReadOnlySet<Cell> patch)
    {
        var number = 0;
        foreach (var (corner, bit) in Corners)
            if (patch.Contains(cell + corner)) number += bit;
        return number;
    }
}
