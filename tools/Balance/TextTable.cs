namespace Brevane.Balance;

/// <summary>Reads tables that are written as text. Their first line names the columns.</summary>
internal static class TextTable
{
    public static T[] Read<T>(string text, Func<Dictionary<string, string>, T> read)
    {
        var lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();
        return [.. lines.Skip(1).Select(cells => read(lines[0].Zip(cells).ToDictionary(cell => cell.First, cell => cell.Second)))];
    }

    /// <summary>None for "-".</summary>
    public static string? Word(string text) => text == "-" ? null : text;

    /// <summary>All whole numbers of "3-5"; for "-" only 0.</summary>
    public static int[] Range(string text) => text == "-" ? [0] : text.Split('-') switch
    {
        [var least, var most] => [.. Enumerable.Range(int.Parse(least), int.Parse(most) - int.Parse(least) + 1)],
        _ => [int.Parse(text)],
    };
}
