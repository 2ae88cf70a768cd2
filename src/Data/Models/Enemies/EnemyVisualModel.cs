using System.Collections.ObjectModel;

namespace Brevane.Tarnwick.Data.Models;

/// <summary>What an enemy looks like, how it strikes and where it appears.</summary>
public interface IEnemyVisualModel : IIdHolder<string>
{
    string Prefab { get; }
    EnemyType EnemyType { get; }
    EnemyClass Class { get; }
    AttackDistanceType AttackDistanceType { get; }
    AttackMode AttackMode { get; }
    string AmmoPrefab { get; }

    /// <summary>The steps of the campaign at which it appears.</summary>
    IReadOnlyList<int> Strength { get; }

    /// <summary>Ids of the environments where it appears; everywhere if there are none.</summary>
    IReadOnlyList<string> Environments { get; }

    IReadOnlyDictionary<AmmoFxEvent, string> AmmoSounds { get; }
}

public sealed record EnemyVisualModel : IEnemyVisualModel
{
    public string Id { get; init; } = "";
    public string Prefab { get; init; } = "";
    public EnemyType EnemyType { get; init; }
    public EnemyClass Class { get; init; }
    public AttackDistanceType AttackDistanceType { get; init; }
    public AttackMode AttackMode { get; init; }
    public string AmmoPrefab { get; init; } = "";
    public IReadOnlyList<int> Strength { get; init; } = [];
    public IReadOnlyList<string> Environments { get; init; } = [];
    public IReadOnlyDictionary<AmmoFxEvent, string> AmmoSounds { get; init; } = ReadOnlyDictionary<AmmoFxEvent, string>.Empty;
}
