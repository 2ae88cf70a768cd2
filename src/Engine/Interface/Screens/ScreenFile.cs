using System.Numerics;
using System.Text.Json;

namespace Brevane.Engine.Interface;

/// <summary>Reads screens.json: styles of texts, pieces and screens.</summary>
internal sealed class ScreenFile
{
    private static readonly string[] Structure = ["name", "kind", "children", "about"];

    private readonly JsonElement _pieces;

    private ScreenFile(JsonElement root)
    {
        _pieces = root.GetProperty("pieces");
        Canvas = VectorOf(root.GetProperty("canvas"));
        Styles = root.GetProperty("styles").EnumerateObject().ToDictionary(style => style.Name, style => ValuesOf(style.Value));
        Pieces = _pieces.EnumerateObject().ToDictionary(piece => piece.Name, piece => ReadPiece(piece.Value));
        Screens = root.GetProperty("screens").EnumerateObject().ToDictionary(screen => screen.Name, screen => ReadPiece(screen.Value));
    }

    public Vector2 Canvas { get; }

    public Dictionary<string, Dictionary<string, object?>> Styles { get; }

    public Dictionary<string, PiecePlan> Pieces { get; }

    public Dictionary<string, PiecePlan> Screens { get; }

    public static ScreenFile Read(string path)
    {
        using var document = JsonDocument.Parse(File.ReadAllBytes(path));
        return new(document.RootElement);
    }

    private PiecePlan ReadPiece(JsonElement piece)
    {
        var model = piece.TryGetProperty("like", out var like) ? _pieces.GetProperty(like.GetString()!) : piece;
        var elements = ReadElements(model.GetProperty("elements"));
        if (piece.TryGetProperty("change", out var changes))
            foreach (var change in changes.EnumerateObject()) Change(elements.Single(element => element.Name == change.Name), change.Value);
        return new(Find(model, "kind") as string ?? "group",
            model.TryGetProperty("size", out var size) ? VectorOf(size) : Canvas, Find(model, "scales") is true,
            Find(piece, "template") as string, Find(model, "press") as string, RoleOf(Find(piece, "role") ?? Find(model, "role")), Find(piece, "over") as string,
            model.TryGetProperty("params", out var parameters) ? ValuesOf(parameters) : [], elements,
            model.TryGetProperty("states", out var states) ? ReadStates(states) : []);
    }

    private static void Change(ElementPlan element, JsonElement values)
    {
        foreach (var look in element.Looks)
            foreach (var value in values.EnumerateObject()) look.Values[value.Name] = ValueOf(value.Value);
    }

    private static Dictionary<string, Dictionary<string, Dictionary<string, object?>>> ReadStates(JsonElement states) =>
        states.EnumerateObject().ToDictionary(state => state.Name,
            state => state.Value.EnumerateObject().ToDictionary(element => element.Name, element => ValuesOf(element.Value)));

    private static ElementPlan[] ReadElements(JsonElement elements) =>
        [.. elements.EnumerateArray().GroupBy(element => element.GetProperty("name").GetString()!)
            .Select(same => new ElementPlan(same.Key, [.. same.Select(ReadLook)]))];

    private static ElementLook ReadLook(JsonElement element) => new(element.GetProperty("kind").GetString()!, ValuesOf(element),
        element.TryGetProperty("children", out var children) ? ReadElements(children) : []);

    private static Dictionary<string, object?> ValuesOf(JsonElement element) =>
        element.EnumerateObject().Where(value => !Structure.Contains(value.Name)).ToDictionary(value => value.Name, value => ValueOf(value.Value));

    private static object? Find(JsonElement element, string name) => element.TryGetProperty(name, out var value) ? ValueOf(value) : null;

    private static object? ValueOf(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.String => value.GetString(),
        JsonValueKind.Number => value.GetSingle(),
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        JsonValueKind.Array when value.GetArrayLength() > 0 && value[0].ValueKind == JsonValueKind.Number =>
            value.EnumerateArray().Select(entry => entry.GetSingle()).ToArray(),
        JsonValueKind.Array => value.EnumerateArray().Select(entry => entry.GetString()!).ToArray(),
        _ => null,
    };

    /// <summary>Reads "go" or "go back".</summary>
    internal static ButtonRole RoleOf(object? names) =>
        names is string text ? Enum.Parse<ButtonRole>(text.Replace(' ', ','), ignoreCase: true) : ButtonRole.None;

    private static Vector2 VectorOf(JsonElement pair) => new(pair[0].GetSingle(), pair[1].GetSingle());
}
