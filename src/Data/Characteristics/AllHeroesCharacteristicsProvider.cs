/*
 * Keeps one characteristic manager for each hero id in memory: InitHeroCharacteristics creates it,
 * and GetHeroCharacteristics hands out that same instance afterwards.
 */
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Data.Characteristics;

public interface IAllHeroesCharacteristicsProvider
{
    /// <summary>
    /// Null until the hero has been initialised.
    /// </summary>
    IUnitCharacteristicManager? GetHeroCharacteristics(string heroId);

    /// <summary>Null for a hero who has characteristics already, which then stay as they are.</summary>
    IUnitCharacteristicManager? InitHeroCharacteristics(string heroId, IEnumerable<CharacteristicDto> baseCharacteristics);
}

public sealed class AllHeroesCharacteristicsProvider : IAllHeroesCharacteristicsProvider
{
    private readonly Dictionary<string, IUnitCharacteristicManager> _heroes = [];

    public IUnitCharacteristicManager? GetHeroCharacteristics(string heroId) => _heroes.GetValueOrDefault(heroId);

    public IUnitCharacteristicManager? InitHeroCharacteristics(string heroId, IEnumerable<CharacteristicDto> baseCharacteristics)
    {
        var characteristics = new UnitCharacteristicManager();
        // A known hero leaves here before the new bases are read, so the earlier manager keeps its
        // bases and modifiers. Callers who need that manager must ask GetHeroCharacteristics.
        if (!_heroes.TryAdd(heroId, characteristics)) return null;
        characteristics.ReInitializeBaseStats(baseCharacteristics);
        return characteristics;
    }
}
