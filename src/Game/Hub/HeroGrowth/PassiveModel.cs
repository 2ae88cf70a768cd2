using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>A characteristic as the pages show it.</summary>
/// <param name="Id">The key of its name.</param>
/// <param name="Level">From which level on the hero has it.</param>
internal sealed record PassiveModel(string Id, float Value, bool IsPercentage, int Level = 1)
{
    public PassiveModel(CharacteristicsType type, float value, int level = 1)
        : this($"ui.characteristics.{type}", value, CharacteristicSets.PercentageStats.Contains(type), level)
    {
    }
}
