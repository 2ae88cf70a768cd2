using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using R3;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Which heroes the player has, and who goes on the next run.</summary>
internal interface IUserHeroesProvider
{
    ReadOnlyReactiveProperty<string> ActiveHeroId { get; }

    /// <summary>All heroes of the game, in the order in which pages show them.</summary>
    IReadOnlyList<string> AllGameHeroes { get; }

    /// <summary>Those who have progress.</summary>
    IReadOnlyCollection<string> AvailableHeroes { get; }

    /// <summary>Those whom the player has, in the order in which pages show them.</summary>
    IReadOnlyList<string> OwnedHeroes { get; }

    /// <summary>Who comes some steps after a hero, when pages are turned. After the last one comes the first.</summary>
    string NextTo(string heroId, int step);

    /// <summary>Whoever calls asks for the save.</summary>
    void SetActiveHero(string heroId);
}

internal sealed class UserHeroesProvider(HeroesSaveContainer save) : IUserHeroesProvider, ISavePostLoadHandler
{
    private readonly Rx<string> _active = new(save.Active.HeroId);

    public ReadOnlyReactiveProperty<string> ActiveHeroId => _active;

    public IReadOnlyList<string> AllGameHeroes { get; } = [HeroIdProvider.Selma, HeroIdProvider.CrossbowmanBram];

    public IReadOnlyCollection<string> AvailableHeroes => save.AvailableHeroes.Keys;

    public IReadOnlyList<string> OwnedHeroes => [.. AllGameHeroes.Where(heroId => save.AvailableHeroes.GetValueOrDefault(heroId) is { IsOpen: true })];

    public string NextTo(string heroId, int step)
    {
        string[] owned = [.. OwnedHeroes];
        return owned[(Array.IndexOf(owned, heroId) + step + owned.Length) % owned.Length];
    }

    public void SetActiveHero(string heroId)
    {
        save.ActiveHeroId = heroId;
        _active.Value = heroId;
    }

    public void OnSaveLoaded(bool success) => _active.Value = save.Active.HeroId;
}
