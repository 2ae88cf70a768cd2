namespace Brevane.Tarnwick.Data.Levels;

/// <summary>Names in a room's drawing, such as "Desk Royal:Sofa": a sofa where the floor looks royal, and a desk everywhere else.</summary>
public static class LookNames
{
    /// <summary>Those that are named for a look, or else for its environment, or all that are named for none.</summary>
    public static IReadOnlyList<string> Of(string all, string look, string environment)
    {
        var names = all.Split(' ', StringSplitOptions.RemoveEmptyEntries).ToLookup(name => name.Contains(':') ? name[..name.IndexOf(':')] : "");
        var own = new[] { look, environment, "" }.FirstOrDefault(names.Contains) ?? "";
        return [.. names[own].Select(name => name[(name.IndexOf(':') + 1)..])];
    }
}
