using System.Text.Json.Serialization;

namespace Brevane.Engine.Drawing;

/// <summary>One thing in a living scene. The file explains the fields, which bear its names.</summary>
/// <remarks>The properties have setters, since a generated reader would reset the defaults of those with <c>init</c>.</remarks>
public sealed class SceneryPiece
{
    public string? Sprite { get; set; }

    public string? Figure { get; set; }

    public string? Effect { get; set; }

    public int Frames { get; set; }

    public required float[] At { get; init; }

    public float Size { get; set; } = 1;

    public bool Mirrored { get; set; }

    public float Near { get; set; }

    public float Drift { get; set; }

    public float Breath { get; set; }

    public string Color { get; set; } = "#FFFFFF";

    public bool Add { get; set; }

    /// <summary>The drawings that it needs, one for each frame.</summary>
    [JsonIgnore]
    public IEnumerable<string> PictureNames => this switch
    {
        { Figure: { } figure } => [figure],
        { Sprite: null } => [],
        { Frames: 0 } => [Sprite],
        _ => Enumerable.Range(0, Frames).Select(frame => $"{Sprite}-{frame}"),
    };
}
