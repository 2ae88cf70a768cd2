/*
 * Joins a hero's identity, recharge, dash and range to the common figures and those that only
 * heroes have. CharacteristicsRow supplies the shared members, so the record declares just the
 * rest. As an IEntityDbModel it can be the row inside a HeroBuildModel.
 */
namespace Brevane.Tarnwick.Data.Models;

/// <summary>What a hero can do at one level.</summary>
public interface IHeroTestBalanceModel : IEntityDbModel, IDamagesModel, IResistsModel, IHeroBaseCharacteristicsModel
{
    string Id { get; }
    string Prefab { get; }
    int Rank { get; }
    int Lvl { get; }
    float ReCharge { get; }
    float MinReCharge { get; }

    /// <summary>Seconds from one dash to the next.</summary>
    float JumpReCharge { get; }

    float JumpDuration { get; }
    float JumpSpeedMultiplier { get; }
    float AttackRange { get; }
}

public sealed record PlayerTestBalanceModel : CharacteristicsRow, IHeroTestBalanceModel
{
    /// <summary>
    /// Texts start empty rather than null, but numbers start at 0, including Rank and Lvl, whereas
    /// a new HeroProgressSaveRecord starts both at 1.
    /// </summary>
    public string Id { get; init; } = "";
    public string Prefab { get; init; } = "";
    public int Rank { get; init; }
    public int Lvl { get; init; }
    public float HealthRecovery { get; init; }
    public float HealthEffectMultiplier { get; init; }
    public float Luck { get; init; }
    public float ExpMultiplier { get; init; }
    public float ReCharge { get; init; }
    public float MinReCharge { get; init; }
    public float JumpReCharge { get; init; }
    public float JumpDuration { get; init; }
    public float JumpSpeedMultiplier { get; init; }
    public float AttackRange { get; init; }
}
