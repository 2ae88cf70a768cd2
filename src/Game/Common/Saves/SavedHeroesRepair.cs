using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Saves;

/// <summary>Sees to it that there is always a hero to play, whatever the save or an update says of heroes.</summary>
internal sealed class SavedHeroesRepair(HeroesSaveContainer heroes, IGeneralGameEntitiesProvider entities) : ISavePostLoadHandler
{
    public void OnSaveLoaded(bool success)
    {
        foreach (var (id, hero) in heroes.AvailableHeroes) hero.HeroId = id;
        var known = entities.GetGeneralsGameEntities().CharactersModels;
        if (heroes.ActiveHeroId is { } active && (!heroes.AvailableHeroes.ContainsKey(active) || known.All(row => row.Id != active)))
            heroes.ActiveHeroId = null;
    }
}
