/*
 * Starts the ambient music when a scene has loaded, and stops or restarts it when the sound
 * setting changes. Whether music has begun is kept in the shared runtime container, because this
 * player belongs to one scene and must know what an earlier one did.
 */
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Settings;
using R3;

namespace Brevane.Tarnwick.Sounds;

/// <summary>Plays the music of the scene, and lets it follow the player's setting.</summary>
internal sealed class BackgroundAudioPlayer : ISceneLoadedHandler, IDisposable
{
    private const string HubPlay = "HubAmbientPlay", HubStop = "HubAmbientStop", LevelPlay = "LevelAmbientPlay", LevelStop = "LevelAmbientStop";

    private readonly ISoundEffectPlayer _soundEffectPlayer;
    private readonly ISoundRuntimeContainer _soundRuntimeContainer;
    private readonly IDisposable _disposable;
    private bool _isInit, _isHub;

    public BackgroundAudioPlayer(
        ISoundEffectPlayer soundEffectPlayer, ISoundRuntimeContainer soundRuntimeContainer, ISoundSettingsProvider soundSettingsProvider)
    {
        (_soundEffectPlayer, _soundRuntimeContainer) = (soundEffectPlayer, soundRuntimeContainer);
        // Subscribing delivers the current setting at once, before a scene has loaded; _isInit
        // makes the listener ignore that.
        _disposable = soundSettingsProvider.IsSoundsOffRx.Subscribe(ChangeSoundSettingsListener);
    }

    private string Play => _isHub ? HubPlay : LevelPlay;

    public void SceneLoadedHandler(bool isHub)
    {
        (_isInit, _isHub) = (true, isHub);
        // Going from hub to level sends HubAmbientStop and then LevelAmbientPlay. In the first
        // scene the flag is still false, so no stop is sent.
        if (_soundRuntimeContainer.IsAmbientPlay) _soundEffectPlayer.PlayEvent(isHub ? LevelStop : HubStop);
        _soundEffectPlayer.PlayEvent(Play);
        _soundRuntimeContainer.IsAmbientPlay = true;
    }

    public void Dispose() => _disposable.Dispose();

    private void ChangeSoundSettingsListener(bool isSoundOff)
    {
        if (!_isInit) return;
        if (isSoundOff) _soundEffectPlayer.StopAll();
        else _soundEffectPlayer.PlayEvent(Play);
    }
}
