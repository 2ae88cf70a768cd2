using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Brevane.Balance;

/// <summary>Writes a table so that people can read it: one row a line where it fits.</summary>
internal static class JsonText
{
    private const int LongestLine = 150, LongestCell = 90;

    public static string Of(JsonNode table)
    {
        var text = new StringBuilder();
        Write(text, table, depth: 0);
        return text.Append('\n').ToString();
    }

    private static void Write(StringBuilder text, JsonNode? node, int depth)
    {
        var line = InOneLine(node);
        if (node is null or JsonValue || depth > 0 && (IsRow(node) || line.Length < LongestLine))
        {
            text.Append(line);
            return;
        }
        var isList = node is JsonArray;
        text.Append(isList ? '[' : '{');
        var before = "\n";
        foreach (var (key, value) in isList ? node.AsArray().Select(item => KeyValuePair.Create("", item)) : node.AsObject())
        {
            text.Append(before).Append(' ', 2 * (depth + 1));
            if (!isList) text.Append(Quote(key)).Append(": ");
            Write(text, value, depth + 1);
            before = ",\n";
        }
        text.Append('\n').Append(' ', 2 * depth).Append(isList ? ']' : '}');
    }

    private static bool IsRow(JsonNode node) =>
        node is JsonObject row && row.All(cell => cell.Value is null or JsonValue || InOneLine(cell.Value).Length < LongestCell);

    private static string InOneLine(JsonNode? node) => node switch
    {
        null => "null",
        JsonArray list => $"[{string.Join(", ", list.Select(InOneLine))}]",
        JsonObject { Count: 0 } => "{}",
        JsonObject row => $"{{ {string.Join(", ", row.Select(cell => $"{Quote(cell.Key)}: {InOneLine(cell.Value)}"))} }}",
        _ => node.GetValueKind() == JsonValueKind.String ? Quote(node.GetValue<string>()) : node.ToJsonString(),
    };

    private static string Quote(string value) => $"\"{JsonEncodedText.Encode(value, JavaScriptEncoder.UnsafeRelaxedJsonEscaping)}\"";
}
