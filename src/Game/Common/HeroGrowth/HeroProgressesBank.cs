using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Knows how far all heroes have come. What changes is saved at once.</summary>
internal interface IHeroProgressesBank
{
    /// <summary>Those with progress, in the order in which the player got them.</summary>
    IReadOnlyCollection<HeroProgressProvider> All { get; }

    event Action? ProgressChanged;

    /// <summary>None for a hero whom the player has never had.</summary>
    HeroProgressProvider? GetHeroProgress(string heroId);

    /// <summary>A hero who is new begins at the first level, and is in the save from the first change on.</summary>
    HeroProgressProvider CreateProgressProvider(string heroId);
}

internal sealed class HeroProgressesBank(HeroesSaveContainer save, SignalBus signals) : IHeroProgressesBank, ISavePostLoadHandler
{
    private readonly OrderedDictionary<string, HeroProgressProvider> _heroes = [];

    public event Action? ProgressChanged;

    public IReadOnlyCollection<HeroProgressProvider> All => _heroes.Values;

    public HeroProgressProvider? GetHeroProgress(string heroId) => _heroes.GetValueOrDefault(heroId);

    public HeroProgressProvider CreateProgressProvider(string heroId)
    {
        if (_heroes.TryGetValue(heroId, out var known)) return known;
        var hero = new HeroProgressProvider(save.AvailableHeroes.GetValueOrDefault(heroId) ?? new(heroId));
        hero.ProgressChanged += Keep;
        return _heroes[heroId] = hero;
    }

    public void OnSaveLoaded(bool success)
    {
        foreach (var heroId in save.AvailableHeroes.Keys) CreateProgressProvider(heroId);
    }

    private void Keep(HeroProgressSaveRecord record)
    {
        save.AvailableHeroes[record.HeroId] = record;
        signals.Fire(UpdateSaveSignal.Immediately);
        ProgressChanged?.Invoke();
    }
}
