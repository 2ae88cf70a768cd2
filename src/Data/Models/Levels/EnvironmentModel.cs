/*
 * Describes an environment by its id, preview art and name. Strings left unset are empty rather
 * than null, and values are fixed after initialization.
 */
namespace Brevane.Tarnwick.Data.Models.Levels;

public interface IEnvironmentModel : IIdHolder<string>
{
    string PreviewArt { get; }
    string EnvironmentName { get; }
}

/// <summary>The look of a run.</summary>
public sealed record EnvironmentModel : IEnvironmentModel
{
    public string Id { get; init; } = "";
    public string PreviewArt { get; init; } = "";
    public string EnvironmentName { get; init; } = "";
}
