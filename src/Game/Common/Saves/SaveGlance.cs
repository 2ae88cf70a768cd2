using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Saves;

/// <summary>Looks into the save before a scene has read it.</summary>
internal sealed class SaveGlance(ISaveStorageService<string> storage, SaveFormat format)
{
    /// <returns>The record as it was kept, or a new one.</returns>
    public T Find<T>() where T : ISave, new()
    {
        var save = new T();
        return storage.TryLoad().Value is { IsFound: true, Value: var text } && format.Read(text) is { IsFaulted: false, Value: var records } &&
            records.TryGetValue(save.Id, out var record) && !format.Fill(save, record).IsFaulted ? save : new();
    }
}

[InstalledIn(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
internal sealed class SaveGlanceInstaller : IInstaller
{
    public void Install(Container services, SignalBus signals)
    {
        services.Bind<SaveFormat>();
        services.Bind<ISaveStorageService<string>, PrefsSaveStorageService>();
        services.Bind<SaveGlance>();
    }
}
