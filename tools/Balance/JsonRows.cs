namespace Brevane.Balance;

/// <summary>What the rows of the game's tables are put together from.</summary>
internal static class JsonRows
{
    /// <summary>How a row names the class that it is read as.</summary>
    public static string Class(string name) => $"Brevane.Tarnwick.Data.Models.{name}, Brevane.Tarnwick.Data";

    public static JsonArray List(IEnumerable<JsonNode?> items) => [.. items];

    public static JsonArray List(params IEnumerable<string> names) => [.. names.Select(name => (JsonNode)name)];

    /// <summary>Writes a value that is not 0: a key that is missing reads as 0.</summary>
    public static void AddNumber(this JsonObject row, string key, double value)
    {
        if (value != 0) row[key] = Short(value);
    }
}
