using Brevane.Engine.Drawing;
using Brevane.Tarnwick.HealthBars;
using Brevane.Tarnwick.Sounds;
using R3;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Lets each wound be seen and heard, and lets the hero flicker while nothing can hurt him after his return.</summary>
internal sealed class HeroHurtPresenter : SceneComponent
{
    private const float FlickersPerSecond = 5, Faintest = .35f;

    [Inject] private readonly ISoundEffectPlayer _sounds = null!;

    private HeroController _hero = null!;

    protected override void OnCreated()
    {
        _hero = SceneObject.Get<HeroController>();
        var bar = SceneObject.Get<HealthBarFillController>();
        _hero.Health.Current.Subscribe(health => bar.IsEnabled = health > 0).AddTo(this);
        _hero.Health.Current.Pairwise().Where(health => health.Current < health.Previous).Subscribe(_ => Wince()).AddTo(this);
    }

    protected override void Animate()
    {
        var strength = .5f + .5f * MathF.Cos((float)Time.Elapsed * FlickersPerSecond * MathF.Tau);
        _hero.Figure.Paint = _hero.Entity.Has<ProtectedTag>() ? Paint.Plain.Fade(float.Lerp(Faintest, 1, strength)) : Paint.Plain;
    }

    private void Wince()
    {
        _hero.Figure.Body.PlayOver("hit");
        _sounds.PlayEvent("HeroHurt", _hero.Position);
    }
}
