namespace Brevane.Engine.Interface;

/// <summary>The side of its parent to which an element keeps its distance.</summary>
public enum Side { Near, Middle, Far, Both }

/// <param name="Across">Near is left.</param>
/// <param name="Down">Near is the top.</param>
public readonly record struct Anchor(Side Across, Side Down)
{
    public static readonly Anchor Fill = new(Side.Both, Side.Both);

    /// <summary>Reads "right top", "center middle" or "fill fill".</summary>
    public static Anchor Parse(string? text) => text?.Split(' ') is [var across, var down] ? new(SideOf(across), SideOf(down)) : default;

    private static Side SideOf(string name) => name switch
    {
        "left" or "top" => Side.Near,
        "center" or "middle" => Side.Middle,
        "right" or "bottom" => Side.Far,
        "fill" => Side.Both,
        _ => throw new FormatException($"'{name}' is no side."),
    };
}
