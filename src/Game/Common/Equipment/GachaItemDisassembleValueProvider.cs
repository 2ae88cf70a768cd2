using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Settings;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Knows what equipment is worth when other equipment grows on it.</summary>
internal interface IGachaItemDisassembleValueProvider
{
    /// <summary>The experience that it gives to equipment of this quality.</summary>
    float DisassembleItemValue(GachaItemInfo gachaItemInfo, QualityType targetItemQuality);

    /// <summary>The experience from a level to the next.</summary>
    float TargetUpgradeItemValue(int lvl);

    /// <summary>The gold for using it up.</summary>
    uint DisassembleItemSoftPrice(GachaItemInfo gachaItemInfo);
}

internal sealed class GachaItemDisassembleValueProvider(IGameParametersProvider parameters) : IGachaItemDisassembleValueProvider
{
    /// <summary>How much more equipment is worth to one that is so many qualities below it.</summary>
    private static readonly float[] Steps = [1, 60, 700, 9700];

    private IGameSettings? Settings => parameters.GetGameSettings();

    public float DisassembleItemValue(GachaItemInfo gachaItemInfo, QualityType targetItemQuality)
    {
        var difference = gachaItemInfo.Quality - targetItemQuality;
        var step = Steps[Math.Min(Math.Abs(difference), Steps.Length - 1)];
        return (difference < 0 ? 1 / step : step) * ExperienceIn(gachaItemInfo.Level);
    }

    public float TargetUpgradeItemValue(int lvl) => MathF.Pow(Settings?.Coefficients.GrowthMultiplier ?? 1, lvl - 1);

    public uint DisassembleItemSoftPrice(GachaItemInfo gachaItemInfo) => (uint)(gachaItemInfo.Quality switch
    {
        QualityType.Ordinary => Settings?.GachaItemEnhancePrice.Common,
        QualityType.Rare => Settings?.GachaItemEnhancePrice.Rare,
        QualityType.Epic => Settings?.GachaItemEnhancePrice.Epic,
        QualityType.Legendary => Settings?.GachaItemEnhancePrice.Legendary,
        _ => 0,
    } ?? 0);

    /// <summary>All that it took to reach a level. What nobody has worked on counts as one.</summary>
    private float ExperienceIn(int level) => MathF.Max(1, Enumerable.Range(1, Math.Max(0, level - 1)).Sum(TargetUpgradeItemValue));
}
