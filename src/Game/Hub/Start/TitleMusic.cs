using Brevane.Engine.Audio;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Start;

/// <summary>Plays the hub's song at the title already, unless the player has switched sounds off.</summary>
internal sealed class TitleMusic(
    ISaveStorageService<string> storage, SaveFormat format, ISoundPlayer sounds, ISoundBankManager banks, ISoundRuntimeContainer runtime) : IInitializable
{
    public void Initialize()
    {
        sounds.Play("LevelAmbientStop");   // a run that could not go on ends here
        banks.HubSceneLoaded();
        runtime.IsAmbientPlay = !IsSwitchedOff();
        if (runtime.IsAmbientPlay) sounds.Play("HubAmbientPlay");
        else sounds.Volume = 0;   // and no music that the next scene could not end
    }

    /// <summary>Looks into the save, which only the next scene will read.</summary>
    private bool IsSwitchedOff()
    {
        var settings = new SoundSettingsSave();
        return storage.TryLoad().Value is { IsFound: true, Value: var text } && format.Read(text) is { IsFaulted: false, Value: var records } &&
            records.TryGetValue(settings.Id, out var record) && !format.Fill(settings, record).IsFaulted && settings.IsSoundsOff;
    }
}
