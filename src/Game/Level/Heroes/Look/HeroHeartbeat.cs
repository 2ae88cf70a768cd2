/*
 * Counts down from one heartbeat sound to the next while the hero's health is above zero but under
 * a quarter of its maximum.
 */
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Lets the hero's heart be heard while little of his health is left.</summary>
internal sealed class HeroHeartbeat : SceneComponent
{
    private const float Little = .25f, SecondsPerBeat = 1.2f;

    [Inject] private readonly ISoundEffectPlayer _sounds = null!;

    private HeroController _hero = null!;
    private float _untilBeat;

    protected override void OnCreated() => _hero = SceneObject.Get<HeroController>();

    protected override void Animate()
    {
        if (!_hero.Entity.Has<Health>()) return;
        var health = _hero.Entity.Read<Health>();
        // The first low frame takes the timer from 0 to below it, so a beat comes at once; outside
        // that range it is held at 0, which stays silent.
        _untilBeat = health.Value > 0 && health.Value < Little * health.Max ? _untilBeat - Time.Delta : 0;
        if (_untilBeat >= 0) return;
        _untilBeat += SecondsPerBeat;
        _sounds.PlayEvent("HeartBeat");
    }
}
