using Brevane.Engine.Audio;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Start;

/// <summary>Plays the hub's song at the title already, unless the player has switched sounds off.</summary>
internal sealed class TitleMusic(SaveGlance save, ISoundPlayer sounds, ISoundBankManager banks, ISoundRuntimeContainer runtime) : IInitializable
{
    public void Initialize()
    {
        sounds.Play("LevelAmbientStop");   // a run that could not go on ends here
        banks.HubSceneLoaded();
        runtime.IsAmbientPlay = !save.Find<SoundSettingsSave>().IsSoundsOff;
        if (runtime.IsAmbientPlay) sounds.Play("HubAmbientPlay");
        else sounds.Volume = 0;   // and no music that the next scene could not end
    }
}
