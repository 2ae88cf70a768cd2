using Brevane.Engine.Interface;
using Brevane.Tarnwick.HeroGrowth;
using R3;

namespace Brevane.Tarnwick.Hub;

/// <summary>Whoever goes on the next run waits beside the way.</summary>
internal sealed class HubHero : SceneComponent
{
    [Inject] private readonly IUserHeroesProvider _heroes = null!;

    protected override void OnCreated() =>
        _heroes.ActiveHeroId.Subscribe(hero => SceneObject.Get<LivingFigure>().Rig = "hero-preview." + hero).AddTo(this);
}
