using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Makes the heroes of the save as strong as their levels, ranks and equipment: in the hub for its pages, in a level for the fight.</summary>
internal sealed class HeroProgressInitializationService(
    IHeroProgressesBank progresses, IHeroEquipService equipment, IAllHeroesCharacteristicsProvider characteristics,
    IGeneralGameEntitiesProvider entities, SignalBus signals) : ISavePostLoadHandler
{
    public void OnSaveLoaded(bool success)
    {
        foreach (var hero in progresses.All.Where(hero => hero.IsOpen)) Initialize(hero);
    }

    /// <summary>Gives the player a hero, who keeps the level of an earlier time.</summary>
    public void UnlockAndInitHero(string heroId)
    {
        var hero = progresses.CreateProgressProvider(heroId);
        hero.UnlockHero();
        Initialize(hero);
        signals.Fire(new HeroUnlockSignal());
    }

    private void Initialize(HeroProgressProvider hero)
    {
        if (entities.GetGeneralsGameEntities().RowOf(hero.HeroId, hero.LevelRx.CurrentValue) is not { } row) return;
        if (characteristics.InitHeroCharacteristics(hero.HeroId, row.MapToStatDtos()) is not { } made) return;   // has all of it already
        foreach (var modifier in equipment.CurrentHeroEquipment(hero.HeroId).SelectMany(item => item.AdditionalCharacteristics)) made.AddAModifier(modifier);
        made.AddRankModifiers(0, hero.Rank);
    }
}
