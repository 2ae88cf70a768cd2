namespace Brevane.Tarnwick.Data.Levels;

/// <summary>Names of the looks that a floor can have.</summary>
public static class LevelEnvironment
{
    public const string Hub = "Tavern", Castle = "Castle", Garden = "Garden";

    public static IReadOnlyList<string> All { get; } = [Castle, Garden, Hub];
}
