using Brevane.Engine.Loop;
using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Shots;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Heroes;

internal interface IHeroSpawner
{
    /// <summary>Done when the hero is an entity and everybody knows it.</summary>
    Task SpawnHero(Vector2 playerPosition, IHeroTestBalanceModel heroBalanceModel, IHeroServiceModel heroServiceModel);
}

internal sealed class HeroSpawner(
    Scene scene,
    GameLoop loop,
    SignalBus signals,
    ICharactersContainer characters,
    IMainCameraService camera,
    UnitAmmoProviderBank ammo,
    IAllHeroesCharacteristicsProvider characteristics,
    IHeroAbilityProvidersManager abilities,
    HeroAbilityModelProvider abilityModels,
    IAbilityInteractorFactory interactors) : IHeroSpawner
{
    public async Task SpawnHero(Vector2 playerPosition, IHeroTestBalanceModel heroBalanceModel, IHeroServiceModel heroServiceModel)
    {
        Prepare(heroBalanceModel);
        var hero = scene.Root.CreateAt<HeroController>(playerPosition, "prefab." + heroServiceModel.Id);
        hero.Setup(new HeroBuildModel(heroBalanceModel, heroServiceModel, hero.Id));
        hero.EntityVfxManager.SetSkillEmbeddedVfxs(
            new Dictionary<VfxUsingEvent, IReadOnlyList<IVfxController>> { [VfxUsingEvent.ActiveSkillUsed] = [hero.SceneObject.Get<DashTrail>()] });
        ammo.AddUnitAmmoConfigs(new(hero.Id, heroServiceModel.AmmoModelBase, heroServiceModel.AmmoPowerModelBase));
        hero.SceneObject.ConvertToEntity();
        await loop.NextFrame(scene.Life);
        camera.BindTarget(hero.SceneObject, playerPosition);
        characters.SetHero(hero);
        signals.Fire(new HeroInstantiatedSignal(hero));
    }

    /// <summary>Whose progress has not been loaded begins with what the level of the row gives.</summary>
    private void Prepare(IHeroTestBalanceModel hero)
    {
        characteristics.InitHeroCharacteristics(hero.Id, hero.MapToStatDtos());
        if (abilities.GetHeroAbilities(hero.Id) is not null) return;
        var provider = new HeroAbilityProvider();
        foreach (var ability in abilityModels.GetHeroAbilities(hero)) provider.AddHeroAbility(interactors.Create(ability));
        abilities.SetHeroAbilities(provider, hero.Id);
    }
}
