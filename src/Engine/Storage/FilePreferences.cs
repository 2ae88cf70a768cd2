using System.Collections.Concurrent;

namespace Brevane.Engine.Storage;

/// <summary>Keeps each text in a file of its own. Whatever goes wrong is reported, and the game goes on.</summary>
/// <param name="report">Told of each fault, on any thread.</param>
public sealed class FilePreferences(string folder, Action<Exception> report) : IPreferences
{
    private readonly ConcurrentDictionary<string, KeptFile> _files = [];

    /// <summary>The user's own place for what programs keep.</summary>
    public static string FolderOf(string game) =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), game);

    public Kept Find(string key) => FileOf(key).Find();

    public string? ReadEarlier(string key) => FileOf(key).ReadEarlier();

    public bool Write(string key, string text) => FileOf(key).Write(text);

    public Task<bool> WriteSoon(string key, Lazy<string> text) => FileOf(key).WriteSoon(text);

    public bool SetAside(string key, string newKey) => FileOf(key).MoveTo(FileOf(newKey));

    private KeptFile FileOf(string key) => _files.GetOrAdd(key, _ => new(Path.Combine(folder, key), report));
}
