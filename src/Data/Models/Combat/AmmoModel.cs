namespace Brevane.Tarnwick.Data.Models;

/// <summary>Moments of a shot that can be heard.</summary>
public enum AmmoFxEvent { OnSpawn, OnHit, OnDestroy }

public interface IAmmoModel : IIdHolder<string>, IComponentDataModel
{
    string PrefabName { get; }

    /// <summary>The share (.15 is 15 %) that the hero gains in damage of this type while an artifact makes this the ordinary shot.</summary>
    float DamageModifierValue { get; }

    DamageType DamageType { get; }
    float Speed { get; }

    /// <summary>The skill or ability that comes with a hit.</summary>
    string Skill { get; }

    IReadOnlyDictionary<AmmoFxEvent, string> Sounds { get; }
}

/// <summary>A kind of shot of the hero.</summary>
public sealed record AmmoModel(
    string Id,
    string PrefabName,
    float DamageModifierValue,
    DamageType DamageType,
    float Speed,
    string Skill,
    IReadOnlyDictionary<AmmoFxEvent, string> Sounds) : IAmmoModel;
