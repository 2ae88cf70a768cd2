namespace Brevane.Tarnwick.Data.Models.Levels;

public interface ILevelProgressionModel : IIdHolder<string>
{
    int Lvl { get; }

    /// <summary>The level of the rooms on the first floor.</summary>
    int EnvironmentLevel { get; }

    float Power { get; }

    /// <summary>Experience that fills the level.</summary>
    float Exp { get; }

    /// <summary>Levels that the rooms gain with each floor.</summary>
    int PowAdd { get; }
}

/// <summary>How strong a dungeon of one level is.</summary>
public sealed record LevelProgressionModel : ILevelProgressionModel
{
    public string Id { get; init; } = "";
    public int Lvl { get; init; }
    public int EnvironmentLevel { get; init; }
    public float Power { get; init; }
    public float Exp { get; init; }
    public int PowAdd { get; init; }
}
