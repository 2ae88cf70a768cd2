/*
 * Reacts to changes of the hero's health on one side and paints his figure frame by frame on the
 * other. Subscriptions made in OnCreated switch the health bar and start the hit clip and its
 * sound. Animate mixes the shimmer while the entity carries ProtectedTag, from two running sums
 * that go back to zero without it.
 */
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.HealthBars;
using Brevane.Tarnwick.Sounds;
using R3;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Lets each wound be seen and heard, and lets the hero shimmer while nothing can hurt him after his return, faster before that ends.</summary>
internal sealed class HeroHurtPresenter : SceneComponent
{
    private const float ShimmersPerSecond = 3, ShimmersAtEnd = 8, EndSeconds = .8f, Faintest = .6f;

    [Inject] private readonly ISoundEffectPlayer _sounds = null!;

    private HeroController _hero = null!;
    private float _safeSeconds, _shimmers;

    protected override void OnCreated()
    {
        _hero = SceneObject.Get<HeroController>();
        var bar = SceneObject.Get<HealthBarFillController>();
        _hero.Health.Current.Subscribe(health => bar.IsEnabled = health > 0).AddTo(this);
        // Compares each value with the one before, so neither healing nor the very first value
        // makes him wince.
        _hero.Health.Current.Pairwise().Where(health => health.Current < health.Previous).Subscribe(_ => Wince()).AddTo(this);
    }

    protected override void Animate()
    {
        if (!_hero.Entity.Has<ProtectedTag>())
        {
            (_hero.Figure.Paint, _safeSeconds, _shimmers) = (Paint.Plain, 0, 0);
            return;
        }
        _safeSeconds += Time.Delta;
        // With 2.5 safe seconds the rate rises from 3 to 8 a second after 1.7. Summing the phase
        // keeps the shimmer from jumping at that change.
        _shimmers += Time.Delta * (_safeSeconds < PlayerEntityService.SafeSeconds - EndSeconds ? ShimmersPerSecond : ShimmersAtEnd);
        // Goes from 0 to 1 and back in each whole shimmer, beginning at 0 so that the tint sets in
        // softly.
        var share = .5f - .5f * MathF.Cos(_shimmers * MathF.Tau);
        var pale = DashTrail.Pale;
        _hero.Figure.Paint = new Paint(Colour.Mix(Colour.White, pale.Tint, share), pale.Flash * share).Fade(float.Lerp(1, Faintest, share));
    }

    private void Wince()
    {
        _hero.Figure.Body.PlayOver("hit");
        _sounds.PlayEvent("HeroHurt", _hero.Position);
    }
}
