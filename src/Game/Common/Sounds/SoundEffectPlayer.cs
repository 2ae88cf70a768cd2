using Brevane.Tarnwick.Settings;

namespace Brevane.Tarnwick.Sounds;

/// <summary>
/// Plays sounds unless the player has switched them off. All that is heard in the hub and in a level goes this way; the sound player of the engine is
/// the device behind it, for banks, music and the title.
/// </summary>
internal interface ISoundEffectPlayer
{
    void PlayEvent(string eventName);

    /// <summary>Plays a sound where its owner is.</summary>
    void PlayEvent(string eventName, SceneObject owner);

    void PlayEvent(string eventName, Vector2 place);

    void StopAll();
}

internal sealed class SoundEffectPlayer(ISoundEngineAdapter soundEngineAdapter, ISoundSettingsProvider soundSettingsProvider) : ISoundEffectPlayer
{
    public void PlayEvent(string eventName)
    {
        if (!soundSettingsProvider.IsSoundOff) soundEngineAdapter.PlayEvent(eventName);
    }

    public void PlayEvent(string eventName, SceneObject owner) => PlayEvent(eventName, owner.Position);

    public void PlayEvent(string eventName, Vector2 place)
    {
        if (!soundSettingsProvider.IsSoundOff) soundEngineAdapter.PlayEvent(eventName, place);
    }

    public void StopAll() => soundEngineAdapter.StopAll();
}
