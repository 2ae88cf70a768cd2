/*
 * Puts the hero at a given place on a floor. If the characters container already holds a hero,
 * that one is moved and the camera is bound to it again; otherwise one is spawned from the active
 * hero's id and progress.
 */
using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.HeroGrowth;

namespace Brevane.Tarnwick.Runs;

/// <summary>Brings the hero onto a floor: a new one onto the first, the same one onto all others.</summary>
internal sealed class HeroArrival(
    ICharactersContainer characters, IHeroSpawner spawner, IMainCameraService camera, ILevelGameEntitiesProvider content,
    IUserHeroesProvider heroes, IHeroProgressesBank progresses)
{
    public Task EnterAt(Vector2 place)
    {
        if (characters.HeroRx.CurrentValue is not { } hero) return Spawn(place);
        hero.SceneObject.Position = place;
        camera.BindTarget(hero.SceneObject, place);
        return Task.CompletedTask;
    }

    private Task Spawn(Vector2 place)
    {
        var (entities, hero) = (content.GetGeneralsGameEntities(), heroes.ActiveHeroId.CurrentValue);
        // Without a progress record the hero counts as level 1, and this level picks the row
        // handed to the spawner.
        var level = progresses.GetHeroProgress(hero)?.LevelRx.CurrentValue ?? 1;
        return spawner.SpawnHero(place, entities.RowOf(hero, level)!, entities.Heroes.First(model => model.Id == hero));
    }
}
