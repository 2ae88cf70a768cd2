using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>A rug, a crest or some straw: it lies where the drawing of its room wants it.</summary>
/// <param name="Place">The middle of its lower left cell.</param>
internal sealed record LaidCover(Sprite Picture, Vector2 Place)
{
    public IReadOnlySet<Cell> Cells { get; } = CellsBelow(Picture.Bounds, Place);

    /// <summary>Those that are drawn for this look: nobody lays a rug on a lawn.</summary>
    public static IReadOnlyList<LaidCover> Of(FloorPlan plan, ArtLibrary art, EnvironmentLook look) =>
    [
        .. from room in plan.AllRooms
           from cover in room.CurrentTemplate.FloorCovers
           let name = look.LitterFolders.Select(folder => folder + cover.Name).FirstOrDefault(art.HasSprite)
           where name is not null
           select new LaidCover(art.Sprite(name), room.SpawnPosition + cover.Position),
    ];

    private static HashSet<Cell> CellsBelow(Rect bounds, Vector2 place)
    {
        var (lowest, highest) = (CellAt(bounds.X, bounds.Bottom), CellAt(bounds.Right, bounds.Y));
        return
        [
            .. from x in Enumerable.Range(lowest.X, highest.X - lowest.X + 1)
               from y in Enumerable.Range(lowest.Y, highest.Y - lowest.Y + 1)
               select new Cell(x, y),
        ];

        Cell CellAt(float x, float y) => Cell.Nearest(place + new Vector2(x, -y) / Sprite.UnitsPerCell);
    }
}
