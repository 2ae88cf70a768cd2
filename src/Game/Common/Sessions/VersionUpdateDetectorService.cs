/*
 * Finds out whether the save was last used by another version, by comparing the version text in
 * the record with that of the running program.
 */
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Sessions;

internal interface IVersionUpdateDetectorService
{
    /// <summary>Whether the save comes from another version of the game.</summary>
    bool IsApplicationVersionUpdated { get; }

    string GameVersion { get; }

    Version Version { get; }
}

internal sealed class VersionUpdateDetectorService(ApplicationDataSave save, ApplicationInfo application)
    : IVersionUpdateDetectorService, ISavePostLoadHandler, ISceneLoadedHandler
{
    public bool IsApplicationVersionUpdated { get; private set; }

    public string GameVersion => application.VersionText;

    public Version Version => application.Version;

    public void OnSaveLoaded(bool success)
    {
        // Compared before the next line overwrites the record; the other way round the answer
        // would be false each time. With "1.2" saved and "1.3" running it is true, and so it is
        // with no version saved.
        IsApplicationVersionUpdated = GameVersion != save.LastSavedGameVersion;
        save.LastSavedGameVersion = GameVersion;
    }

    public void SceneLoadedHandler(bool isHub)
    {
        // Fills only a gap and leaves the flag alone.
        if (string.IsNullOrEmpty(save.LastSavedGameVersion)) save.LastSavedGameVersion = GameVersion;
    }
}
