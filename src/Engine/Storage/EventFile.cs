using System.Collections.Concurrent;
using System.Text;
using System.Text.RegularExpressions;
using Newtonsoft.Json;

namespace Brevane.Engine.Storage;

/// <summary>
/// Notes each event as a line of JSON, on another thread. Players may send the file to others, so it names nobody: of a path, in which there
/// may be the player's name, it keeps the end.
/// </summary>
public sealed partial class EventFile(string file, TimeProvider clock) : IEventLog
{
    private const long Full = 5 << 20;

    private static readonly string Home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);

    private readonly ConcurrentQueue<(DateTimeOffset Time, string Name, IReadOnlyDictionary<string, object> Fields)> _coming = [];
    private readonly Lock _disk = new();
    private bool _isReady;
    private int _isWriting;

    public string Place { get; } = Home.Length > 0 && file.StartsWith(Home, StringComparison.Ordinal)
        ? (OperatingSystem.IsWindows() ? "%USERPROFILE%" : "~") + file[Home.Length..]
        : Path.GetFileName(file);

    public void Note(string name, IReadOnlyDictionary<string, object> fields)
    {
        _coming.Enqueue((clock.GetUtcNow(), name, fields));
        if (Interlocked.Exchange(ref _isWriting, 1) == 0) Task.Run(Write);
    }

    /// <summary>Returns once all that was noted is in the file: for the end of the program.</summary>
    public void Write()
    {
        lock (_disk)
        {
            Volatile.Write(ref _isWriting, 0);   // what comes from now on may be too late for this time
            var lines = new StringBuilder();
            while (_coming.TryDequeue(out var next)) lines.Append(LineOf(next.Time, next.Name, next.Fields)).Append('\n');
            if (lines.Length == 0) return;
            try
            {
                if (!_isReady) MakeReady();
                File.AppendAllText(file, lines.ToString());
                if (new FileInfo(file).Length > Full) Cut();
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                // There is no better place to tell it.
            }
        }
    }

    private static string LineOf(DateTimeOffset time, string name, IReadOnlyDictionary<string, object> fields)
    {
        var line = new Dictionary<string, object> { ["time"] = $"{time.UtcDateTime:s}Z", ["event"] = name };
        foreach (var (field, value) in fields) line[field] = value is string text ? Unnamed(text) : value;
        return JsonConvert.SerializeObject(line);
    }

    private static string Unnamed(string text) => WayToFile().Replace(Home.Length > 1 ? text.Replace(Home, "~") : text, "");

    [GeneratedRegex("""(?<![\w.~])([A-Za-z]:)?[\\/]([^\\/:*?"'<>|\r\n]*[\\/])+""")]
    private static partial Regex WayToFile();

    private void MakeReady()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        // Older versions noted faults in plain words, with all paths.
        if (File.Exists(file) && File.ReadLines(file).FirstOrDefault()?.StartsWith('{') == false) File.Delete(file);
        _isReady = true;
    }

    /// <summary>Leaves the newer half.</summary>
    private void Cut()
    {
        var lines = File.ReadAllBytes(file);
        File.WriteAllBytes(file + ".new", lines.AsSpan(Array.IndexOf(lines, (byte)'\n', lines.Length / 2) + 1));
        File.Move(file + ".new", file, overwrite: true);
    }
}
