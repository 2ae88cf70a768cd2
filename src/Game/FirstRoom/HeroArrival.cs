using Brevane.Engine.Composition;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Heroes;

namespace Brevane.Tarnwick.FirstRoom;

/// <summary>Lets the crossbowman into the room, ready to fight.</summary>
internal sealed class HeroArrival : SceneComponent
{
    [Inject] private readonly RoomPlan _plan = null!;
    [Inject] private readonly IHeroSpawner _heroes = null!;
    [Inject] private readonly IHeroSafeModeProvider _safeMode = null!;
    [Inject] private readonly ILevelGameEntitiesProvider _content = null!;

    protected override void OnStarted()
    {
        var content = _content.GetGeneralsGameEntities();
        Scene.Loop.Forget(_heroes.SpawnHero(
            _plan.Start,
            content.CharactersModels.First(row => row.Id == HeroIdProvider.CrossbowmanBram),
            content.Heroes.First(hero => hero.Id == HeroIdProvider.CrossbowmanBram)));
        _safeMode.SetSafeMode(false);
    }
}
