namespace Brevane.Tarnwick.Data.Levels;

/// <summary>The text of a room: its header and one mark for each cell, counted from the lower left one.</summary>
internal sealed class RoomDrawing
{
    private const char Nothing = ' ';

    private readonly string[] _rows;
    private readonly Dictionary<string, string> _header = [];

    public RoomDrawing(string text)
    {
        var lines = text.ReplaceLineEndings("\n").TrimEnd().Split('\n');
        var gap = Array.FindIndex(lines, string.IsNullOrWhiteSpace);
        foreach (var line in lines[..gap]) _header.Add(line[..line.IndexOf(':')], line[(line.IndexOf(':') + 1)..].Trim());
        _rows = lines[(gap + 1)..];
        Array.Reverse(_rows);
        Width = _rows.Max(row => row.TrimEnd().Length);
    }

    public int Width { get; }

    public int Height => _rows.Length;

    public string? Npc => _header.GetValueOrDefault("npc");

    /// <summary>What lies on the floor at the marks "f".</summary>
    public string? FloorCover => _header.GetValueOrDefault("f");

    public char this[Cell cell] =>
        (uint)cell.Y < _rows.Length && (uint)cell.X < _rows[cell.Y].Length ? _rows[cell.Y][cell.X] : Nothing;

    /// <summary>Row by row from the top, as one reads.</summary>
    public IEnumerable<Cell> Marked(string marks) =>
        from down in Enumerable.Range(1, Height)
        from x in Enumerable.Range(0, Width)
        let cell = new Cell(x, Height - down)
        where marks.Contains(this[cell])
        select cell;

    /// <summary>What a digit stands for, such as "2x2 Tree_1", or "1x1 Sacks Box_3" for one of both.</summary>
    public (PropsSize Size, string Name) Piece(char digit)
    {
        if (!_header.TryGetValue(digit.ToString(), out var piece)) throw new FormatException($"The header does not say what {digit} is.");
        var parts = piece.Split(' ', 2);
        return (Enum.Parse<PropsSize>("Props" + parts[0], ignoreCase: true), parts[1]);
    }
}
