using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Shots;

namespace Brevane.Tarnwick.Sounds;

/// <summary>Lets a shot be heard where it is.</summary>
internal sealed class AmmoSoundEventHandler : SceneComponent, IAmmoSoundEventHandler
{
    private ISoundEffectPlayer? _soundEffectPlayer;
    private IReadOnlyDictionary<AmmoFxEvent, string>? _sounds;

    public void Init(ISoundEffectPlayer soundEffectPlayer, IReadOnlyDictionary<AmmoFxEvent, string> sounds)
    {
        (_soundEffectPlayer, _sounds) = (soundEffectPlayer, sounds);
        SceneObject.IsActive = true;
    }

    public void TryPlaySoundForEvent(AmmoFxEvent ammoEvent)
    {
        if (_sounds?.GetValueOrDefault(ammoEvent) is { } sound) _soundEffectPlayer!.PlayEvent(sound, SceneObject);
    }

    protected override void OnDestroyed() => TryPlaySoundForEvent(AmmoFxEvent.OnDestroy);
}
