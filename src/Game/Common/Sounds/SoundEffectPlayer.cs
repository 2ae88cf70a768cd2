using Brevane.Tarnwick.Settings;

namespace Brevane.Tarnwick.Sounds;

/// <summary>Plays sounds unless the player has switched them off.</summary>
internal interface ISoundEffectPlayer
{
    void PlayEvent(string eventName);

    /// <summary>Plays a sound where its owner is.</summary>
    void PlayEvent(string eventName, SceneObject owner);

    void StopAll();
}

internal sealed class SoundEffectPlayer(ISoundEngineAdapter soundEngineAdapter, ISoundSettingsProvider soundSettingsProvider) : ISoundEffectPlayer
{
    public void PlayEvent(string eventName)
    {
        if (!soundSettingsProvider.IsSoundOff) soundEngineAdapter.PlayEvent(eventName);
    }

    public void PlayEvent(string eventName, SceneObject owner)
    {
        if (!soundSettingsProvider.IsSoundOff) soundEngineAdapter.PlayEvent(eventName, owner);
    }

    public void StopAll() => soundEngineAdapter.StopAll();
}
