namespace Brevane.Tarnwick.Data.Models.Settings;

public interface IGameSettings
{
    Coefficients Coefficients { get; }
    RatingPercentage RatingPercentage { get; }
    GachaItemStartRating GachaItemStartRating { get; }
    GachaItemEnhanceRating GachaItemEnhanceRating { get; }
    EnemyBuildsDamageCoefficients EnemyBuildsDamageCoefficients { get; }
    EnemyBuildsHpCoefficients EnemyBuildsHpCoefficients { get; }
    GachaItemEnhancePrice GachaItemEnhancePrice { get; }
}

/// <summary>The numbers from which ratings and prices are reckoned.</summary>
public sealed record GameSettings(
    Coefficients Coefficients,
    RatingPercentage RatingPercentage,
    GachaItemStartRating GachaItemStartRating,
    GachaItemEnhanceRating GachaItemEnhanceRating,
    EnemyBuildsHpCoefficients EnemyBuildsHpCoefficients,
    EnemyBuildsDamageCoefficients EnemyBuildsDamageCoefficients,
    GachaItemEnhancePrice GachaItemEnhancePrice) : IGameSettings;

/// <param name="GrowthMultiplier">From one level's rating to the next one's.</param>
/// <param name="HpDps">Health for each point of damage, when a rating becomes both.</param>
public sealed record Coefficients(
    float GrowthMultiplier,
    int LvlUpQuantityPerAct,
    int HpDps,
    float PowerGrowth,
    float GlobalCalculationScale,
    float EnemyHpOverDmg,
    float EnemyBossHpOverDmg,
    float EnemyMiniBossHpOverDmg);

/// <summary>The shares of an act's rating that come from equipment and from levels.</summary>
public sealed record RatingPercentage(float Equip, float LvlUp);

public sealed record GachaItemStartRating(float None, float Common, float Rare, float Epic, float Legendary);

/// <summary>What the first enhancement adds; each further one adds more.</summary>
public sealed record GachaItemEnhanceRating(float Common, float Rare, float Epic, float Legendary);

/// <summary>Gold for each item that is fed into another.</summary>
public sealed record GachaItemEnhancePrice(float Common, float Rare, float Epic, float Legendary);

public sealed record EnemyBuildsHpCoefficients(float Warrior, float Tank, float Archer);

public sealed record EnemyBuildsDamageCoefficients(float Warrior, float Tank, float Archer);
