/*
 * Splits the cost of frames into the game's own work, from Begin to End, and the driver's, from
 * End to EndDrawing. Begin keeps a Moment and End subtracts it from a new one; slow frames are put
 * into words at once, while the scene they ran in is still current. EndDrawing counts from the
 * timestamp that End leaves, so the calls must come in that order, on one thread. Without a window
 * EndDrawing is left out, and Tell stops after the own work.
 */
using System.Diagnostics;
using System.Globalization;
using System.Runtime;
using Brevane.Tarnwick.Loading;

namespace Brevane.Tarnwick.Bench;

/// <summary>Counts the frames whose own work a player feels, and notes what they did.</summary>
internal sealed class Hitches(GameHost game)
{
    private const double Felt = 4;
    private const int Listed = 40, LittleByLittle = 2 << 20;   // more than comes ahead in a frame

    private readonly List<(double Time, string Text)> _felt = [], _covered = [], _late = [];
    private readonly List<double> _own = [], _drawing = [];
    private Moment _last = Moment.Now;
    /// <summary>
    /// The first is a Stopwatch timestamp, the second the running total of bytes at the last
    /// EndDrawing.
    /// </summary>
    private long _composed, _sent;

    private bool IsCovered => game.Scene.Get<LoadScreen>().SceneObject.IsActive;

    /// <summary>To be called when the work of a frame begins.</summary>
    public void Begin() => _last = Moment.Now;

    /// <summary>To be called when it has ended, before the graphics driver begins with its own.</summary>
    public void End()
    {
        var work = Moment.Now - _last;
        _composed = Stopwatch.GetTimestamp();
        // Frames behind a loading screen go in here too, so the count and the middle value that
        // Tell prints include them.
        _own.Add(work.Time);
        if (work.Time >= Felt) (IsCovered ? _covered : _felt).Add((work.Time, Describe(work.Time,
            $"{work.Compiling:0.0} for compiling {work.Methods} methods, {work.Cleaning:0.0} for cleaning memory, {work.Bytes / 1024} KB made")));
    }

    /// <summary>To be called when the graphics driver has drawn the frame.</summary>
    /// <param name="bytesSent">Of pictures, since the start.</param>
    public void EndDrawing(long bytesSent)
    {
        var time = Stopwatch.GetElapsedTime(_composed).TotalMilliseconds;
        _drawing.Add(time);
        // The total becomes this frame's share: from 5,000,000 to 8,000,000 are 3,000,000 bytes,
        // above the limit of 2,097,152.
        var sent = bytesSent - _sent;
        _sent = bytesSent;
        if (sent > LittleByLittle && !IsCovered) _late.Add((time, Describe(time, $"{sent / 1e6:0.0} MB of pictures sent")));
    }

    public void Tell()
    {
        // One frame in 2000 is allowed, rounded down: 36,000 frames may have 18. At least one
        // frame must have ended, or Middle throws.
        Console.WriteLine($"{_own.Count} frames, {_felt.Count} with more than {Felt} ms of own work, which may be {_own.Count / 2000}; half of them below {Middle(_own):0.0} ms");
        TellSlowest(_felt);
        Console.WriteLine($"and {_covered.Count} behind a loading screen");
        TellSlowest(_covered);
        if (_drawing.Count == 0) return;
        Console.WriteLine($"The graphics driver takes {Middle(_drawing):0.0} ms for half of the frames. It had to wait for pictures in {_late.Count}");
        TellSlowest(_late);
    }

    private static void TellSlowest(List<(double Time, string Text)> frames)
    {
        foreach (var (_, text) in frames.OrderByDescending(frame => frame.Time).Take(Listed)) Console.WriteLine(text);
    }

    /// <summary>
    /// For an even count this is the upper of the two in the middle: of four times, the third
    /// smallest.
    /// </summary>
    private static double Middle(List<double> times) => times.Order().ElementAt(times.Count / 2);

    /// <summary>
    /// Taking a FormattableString leaves the numbers in it unformatted until here, so they too get
    /// the invariant culture.
    /// </summary>
    private string Describe(double time, FormattableString what) => string.Create(CultureInfo.InvariantCulture,
        $"  {time,5:0.0} ms in {game.Scene.Name} at {game.Scene.Loop.RealTime.Seconds:0.0} s: {what.ToString(CultureInfo.InvariantCulture)}");

    private readonly record struct Moment(double Time, double Compiling, int Methods, double Cleaning, long Bytes)
    {
        /// <summary>
        /// These are running totals, of use only as differences. The pauses are those of the whole
        /// process, the rest belongs to the calling thread.
        /// </summary>
        public static Moment Now => new(
            ThreadClock.Milliseconds, JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds, (int)JitInfo.GetCompiledMethodCount(currentThread: true),
            GC.GetTotalPauseDuration().TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread());

        public static Moment operator -(Moment now, Moment before) => new(
            now.Time - before.Time, now.Compiling - before.Compiling, now.Methods - before.Methods, now.Cleaning - before.Cleaning, now.Bytes - before.Bytes);
    }
}
