/*
 * Turns levels and qualities into ratings, and ratings into health and damage. Ratings grow with
 * powers of GrowthMultiplier, health goes with the square root of a rating, and damage is worked
 * out from that health by DamageFor. The settings are fetched when the service is made, which
 * fails if there are none.
 */
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Settings;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Reckons with ratings: what levels and equipment are worth, and how much health and damage that would be. The fight goes by characteristics.</summary>
internal interface IRatingCharacteristicsCalculationService
{
    float GetHeroLvlRating(uint level);

    float GetItemCharacteristicRating(QualityType qualityType, int lvl);

    float GetCalculatedHeroHealthByLvlRating(float rating);

    float GetCalculatedPlayerDamageByLvlRating(float rating);

    float GetCalculatedGachaHealthByRating(float rating, int itemsQuantity = 1);

    float GetCalculatedGachaDamageByRating(float rating, int itemsQuantity = 1);
}

internal sealed class RatingCharacteristicsCalculationService(IGameParametersProvider parameters) : IRatingCharacteristicsCalculationService
{
    private const float PlayerAttackSpeedMultiplier = 1.5f, ArrowsQuantity = 2, GachaItemPercentageValue = .1f;

    private readonly IGameSettings _settings = parameters.GetGameSettings() ?? throw new InvalidOperationException("There are no settings to reckon with.");

    private Coefficients Coefficients => _settings.Coefficients;

    /// <summary>
    /// Level 1 gives the power 0 and so the plain rating of act 0 times LvlUp; with a multiplier of
    /// 1.1, level 3 gives 1.21 times as much. Without an act 0 the result is 0. Subtracting 1f
    /// keeps level 0 from wrapping around as a uint.
    /// </summary>
    public float GetHeroLvlRating(uint level) =>
        MathF.Pow(Coefficients.GrowthMultiplier, level - 1f) * (parameters.GetActBalances().FirstOrDefault(act => act.ActIndex == 0)?.Rating ?? 0)
        * _settings.RatingPercentage.LvlUp;

    public float GetItemCharacteristicRating(QualityType qualityType, int lvl)
    {
        var (start, enhance) = (_settings.GachaItemStartRating, _settings.GachaItemEnhanceRating);
        var (first, step) = qualityType switch
        {
            QualityType.Ordinary => (start.Common, enhance.Common),
            QualityType.Rare => (start.Rare, enhance.Rare),
            QualityType.Epic => (start.Epic, enhance.Epic),
            QualityType.Legendary => (start.Legendary, enhance.Legendary),
            _ => (0, 0),
        };
        // Each level adds more than the one before: a start of 10, a step of 2 and a multiplier of
        // 1.5 make 10 + 2 * (1 + 1.5) = 15 at level 3. Level 1 gives the start alone, and Range
        // throws for a level below 1.
        return first + step * Enumerable.Range(0, lvl - 1).Sum(grown => MathF.Pow(Coefficients.GrowthMultiplier, grown));
    }

    public float GetCalculatedHeroHealthByLvlRating(float rating) =>
        MathF.Sqrt(rating * Coefficients.HpDps * _settings.RatingPercentage.LvlUp) * Coefficients.GlobalCalculationScale;

    public float GetCalculatedPlayerDamageByLvlRating(float rating) => DamageFor(GetCalculatedHeroHealthByLvlRating(rating));

    /// <summary>
    /// The number of items stands under the root, so four items give twice the health of one.
    /// </summary>
    public float GetCalculatedGachaHealthByRating(float rating, int itemsQuantity = 1) =>
        MathF.Sqrt(Coefficients.HpDps * rating * GachaItemPercentageValue * itemsQuantity) * Coefficients.GlobalCalculationScale;

    public float GetCalculatedGachaDamageByRating(float rating, int itemsQuantity = 1) =>
        DamageFor(GetCalculatedGachaHealthByRating(rating, itemsQuantity));

    /// <summary>
    /// With an HpDps of 4, a health of 1200 becomes 300, then 200 and at last 100.
    /// </summary>
    private float DamageFor(float health) => health / Coefficients.HpDps / PlayerAttackSpeedMultiplier / ArrowsQuantity;
}
