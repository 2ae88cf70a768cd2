using Brevane.Engine.Drawing;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Lets tiles that stand for the same thing look different from place to place, and always the same in one place.</summary>
internal static class TileVariety
{
    public static Sprite TileFor(this ArtLibrary art, string name, Cell cell)
    {
        var others = art.Alternatives(name);
        var choice = (int)(DiceOf(cell) % (others.Count + 1));
        return art.Sprite(choice < others.Count ? others[choice] : name);
    }

    /// <summary>A large number that tells nothing about that of the next cell.</summary>
    public static uint DiceOf(Cell cell)
    {
        var mixed = (uint)(cell.X * 73856093 ^ cell.Y * 19349663) * 2654435761;
        return mixed >> 8 ^ mixed >> 20;
    }
}
