/*
 * Swaps sound banks as scenes change. The two common banks are loaded once at start and stay,
 * while the hub's and the level's take each other's place.
 */
using Brevane.Engine.Audio;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Sounds;

internal interface ISoundBankManager
{
    void HubSceneLoaded();

    void LevelSceneLoaded();
}

/// <summary>Keeps those sounds ready that the scene needs.</summary>
internal sealed class SoundBankManager(ISoundPlayer sounds) : ISoundBankManager, ISceneLoadedHandler, IInitializable
{
    private const string UICommon = "UICommon", Common = "Common", Hub = "Hub", Level = "LevelSounds";

    public void Initialize()
    {
        sounds.LoadBank(UICommon);
        sounds.LoadBank(Common);
    }

    public void SceneLoadedHandler(bool isHub)
    {
        if (isHub) HubSceneLoaded();
        else LevelSceneLoaded();
    }

    public void HubSceneLoaded() => Replace(Level, Hub);

    public void LevelSceneLoaded() => Replace(Hub, Level);

    /// <summary>
    /// The old bank goes before the next one comes. Nothing checks that the old one was loaded: a
    /// first hub scene still unloads LevelSounds, so UnloadBank has to bear that.
    /// </summary>
    private void Replace(string old, string next)
    {
        sounds.UnloadBank(old);
        sounds.LoadBank(next);
    }
}
