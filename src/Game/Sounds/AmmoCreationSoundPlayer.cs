using Brevane.Engine.Composition;
using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Sounds;

/// <summary>Plays a sound as its object comes into the world.</summary>
public sealed class AmmoCreationSoundPlayer : SceneComponent
{
    [Inject] private readonly ISoundEffectPlayer _soundEffectPlayer = null!;

    public string SoundEventName { get; init; } = "";

    protected override void OnCreated()
    {
        if (SoundEventName != "") _soundEffectPlayer.PlayEvent(SoundEventName, SceneObject);
    }
}
