namespace Brevane.Tarnwick.Sounds;

/// <summary>Plays a sound as its object comes into the world.</summary>
internal sealed class AmmoCreationSoundPlayer : SceneComponent
{
    [Inject] private readonly ISoundEffectPlayer _soundEffectPlayer = null!;

    public string SoundEventName { get; init; } = "";

    protected override void OnCreated()
    {
        if (SoundEventName != "") _soundEffectPlayer.PlayEvent(SoundEventName, SceneObject);
    }
}
