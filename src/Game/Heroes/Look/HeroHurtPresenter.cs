using Brevane.Engine.Audio;
using Brevane.Engine.Composition;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.HealthBars;
using R3;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Lets each wound be seen and heard.</summary>
internal sealed class HeroHurtPresenter : SceneComponent
{
    [Inject] private readonly ISoundPlayer _sounds = null!;

    protected override void OnCreated()
    {
        var hero = SceneObject.Get<HeroController>();
        var bar = SceneObject.Get<HealthBarFillController>();
        hero.Health.Current.Subscribe(health => bar.IsEnabled = health > 0).AddTo(this);
        hero.Health.Current.Pairwise().Where(health => health.Current < health.Previous).Subscribe(_ => Wince(hero)).AddTo(this);
    }

    private void Wince(HeroController hero)
    {
        hero.Figure.Body.PlayOver("hit");
        _sounds.Play("HeroHurt", hero.Position);
    }
}
