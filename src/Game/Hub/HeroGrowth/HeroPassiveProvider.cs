using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using static Brevane.Tarnwick.Data.Models.CharacteristicsType;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Knows what the pages tell of a hero's strength.</summary>
internal interface IHeroPassiveProvider
{
    /// <summary>What the hero's ranks raise, as strong as it is now, and then by how much the next one will raise it: those lines have a level above the hero's.</summary>
    IReadOnlyList<PassiveModel> GetPassiveModels(string heroId);

    /// <summary>All that the hero has now, with equipment and rank.</summary>
    IReadOnlyList<PassiveModel> GetCharacteristics(string heroId);
}

internal sealed class HeroPassiveProvider(
    IHeroProgressesBank progresses, IAllHeroesCharacteristicsProvider characteristics, IGeneralGameEntitiesProvider entities) : IHeroPassiveProvider
{
    public const int LevelsInRank = 10;

    private static readonly CharacteristicsType[] Passives =
        [CritChance, CritMultiplier, AcidResist, TrapsResists, HealthRecovery, Luck, FireResist, ReCharge];

    public IReadOnlyList<PassiveModel> GetPassiveModels(string heroId)
    {
        if (progresses.GetHeroProgress(heroId) is not { } hero || characteristics.GetHeroCharacteristics(heroId) is not { } now) return [];
        var level = (int)hero.LevelRx.CurrentValue;
        var reached = 1 + (level - 1) / LevelsInRank * LevelsInRank;
        var next = reached + LevelsInRank;
        var growing = ChangesBetween(heroId, reached, next).ToArray();
        return
        [
            .. ChangesBetween(heroId, 1, reached).Union(growing).Select(type => new PassiveModel(type, now.GetStatRx(type).CurrentValue)),
            .. growing.Select(type => new PassiveModel(type, RowOf(heroId, next)!.GetValue(type) - RowOf(heroId, level)!.GetValue(type), next)),
        ];
    }

    public IReadOnlyList<PassiveModel> GetCharacteristics(string heroId) =>
        characteristics.GetHeroCharacteristics(heroId) is { } hero
            ? [.. Enum.GetValues<CharacteristicsType>().Where(type => type != None).Select(type => new PassiveModel(type, hero.GetStatRx(type).CurrentValue))]
            : [];

    private IEnumerable<CharacteristicsType> ChangesBetween(string heroId, int from, int to) =>
        RowOf(heroId, from) is { } before && RowOf(heroId, to) is { } after
            ? Passives.Where(type => after.GetValue(type) != before.GetValue(type))
            : [];

    private IHeroTestBalanceModel? RowOf(string heroId, int level) =>
        entities.GetGeneralsGameEntities().CharactersModels.FirstOrDefault(row => row.Id == heroId && row.Lvl == level);
}
