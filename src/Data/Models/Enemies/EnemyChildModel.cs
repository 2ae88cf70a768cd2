namespace Brevane.Tarnwick.Data.Models;

public interface IEnemyChildModel : IIdHolder<string>
{
    string AmmoPrefabName { get; }
    IReadOnlyDictionary<AmmoFxEvent, string> AmmoSounds { get; }
    AttackMode AttackMode { get; }
    IReadOnlyList<string> Skills { get; }
}

/// <summary>Someone beside the enemy who strikes at moments of their own.</summary>
public sealed record EnemyChildModel(
    string Id, string AmmoPrefabName, AttackMode AttackMode, IReadOnlyList<string> Skills, IReadOnlyDictionary<AmmoFxEvent, string> AmmoSounds)
    : IEnemyChildModel;
