using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Trials;

/// <summary>A state that the player was in.</summary>
/// <param name="Save">Tells it from all others.</param>
/// <param name="Earned">The same for what is kept at once: the place in the story, heroes with their levels, rewards.</param>
/// <param name="Played">When it began, in seconds of the game.</param>
/// <param name="Passed">The same on the clock on the wall.</param>
internal readonly record struct Moment(long Save, long Earned, double Played, double Passed);

/// <summary>All states of a game, in a file that outlives a game which is killed.</summary>
internal sealed class Journal(string file) : IDisposable
{
    private readonly FileStream _stream = new(file, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0);
    private readonly long _begin = Stopwatch.GetTimestamp();
    private Moment _last;

    public static Moment[] Read(string file)
    {
        var bytes = File.ReadAllBytes(file);
        return [.. MemoryMarshal.Cast<byte, Moment>(bytes.AsSpan(0, bytes.Length / Marshal.SizeOf<Moment>() * Marshal.SizeOf<Moment>()))];
    }

    public static long HashOf(string text) => BitConverter.ToInt64(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    public static long EarnedOf(SaveFormat format, IEnumerable<ISave> saves) =>
        HashOf(format.Write(saves.Where(save => save is StoryModeProgressSave or HeroesSaveContainer or OwedRewardsSave)));

    public void Note(long save, Func<long> earned, double played)
    {
        if (save == _last.Save) return;
        _last = new(save, earned(), played, Stopwatch.GetElapsedTime(_begin).TotalSeconds);
        _stream.Write(MemoryMarshal.AsBytes(new ReadOnlySpan<Moment>(ref _last)));
    }

    public void Dispose() => _stream.Dispose();
}
