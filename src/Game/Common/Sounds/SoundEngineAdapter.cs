/*
 * Passes sound events straight to the engine's player. It does not look at the player's sound
 * setting, so callers who must respect that go through ISoundEffectPlayer.
 */
using Brevane.Engine.Audio;

namespace Brevane.Tarnwick.Sounds;

internal interface ISoundEngineAdapter
{
    /// <summary>Plays an event where its owner is.</summary>
    void PlayEvent(string eventName, SceneObject eventOwner) => PlayEvent(eventName, eventOwner.Position);

    /// <summary>
    /// An owner's sound also ends here, with its position read once at the call.
    /// </summary>
    void PlayEvent(string eventName, Vector2 place);

    void PlayEvent(string eventName);

    void StopAll();
}

internal sealed class SoundEngineAdapter(ISoundPlayer sounds) : ISoundEngineAdapter
{
    public void PlayEvent(string eventName, Vector2 place) => sounds.Play(eventName, place);

    public void PlayEvent(string eventName) => sounds.Play(eventName);

    public void StopAll() => sounds.StopAll();
}
