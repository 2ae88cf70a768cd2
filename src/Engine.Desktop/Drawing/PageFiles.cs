using System.Collections.Concurrent;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Desktop.Drawing;

/// <summary>Reads atlas pages on other threads, also before there is a window to show them in.</summary>
/// <param name="report">Told of each page that cannot be read. It stays empty then. Without it the fault reaches whoever draws.</param>
public sealed class PageFiles(string folder, Action<Exception>? report = null) : IDisposable
{
    private readonly ConcurrentDictionary<string, Task<PageImage>> _reading = new();

    /// <param name="pattern">As for files: "title-*.qoi".</param>
    public void ReadAhead(string pattern)
    {
        foreach (var file in Directory.EnumerateFiles(folder, pattern)) Begin(Path.GetFileName(file));
    }

    public void Dispose()
    {
        foreach (var reading in _reading.Values) reading.ContinueWith(static done => done.Result.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
    }

    internal Task<PageImage> Begin(string file) => _reading.GetOrAdd(
        file, file => Task.Run(() => PageImage.Read(Path.Combine(folder, file), isLetters: file.StartsWith(AtlasManifest.Letters))));

    /// <summary>Hands a page over, waiting for it if need be.</summary>
    /// <returns>Null for a page that cannot be read now: an update may be replacing it.</returns>
    internal PageImage? Take(string file)
    {
        var reading = Begin(file);
        _reading.TryRemove(file, out _);
        try
        {
            return reading.GetAwaiter().GetResult();
        }
        catch (Exception fault) when (report is not null)
        {
            report(fault);
            return null;
        }
    }
}
