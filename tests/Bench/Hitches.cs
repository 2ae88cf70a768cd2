using System.Globalization;
using System.Runtime;
using Brevane.Tarnwick.Loading;

namespace Brevane.Tarnwick.Bench;

/// <summary>Counts the frames whose own work a player feels, and notes what they did.</summary>
internal sealed class Hitches(GameHost game)
{
    private const double Felt = 4;

    private readonly List<string> _felt = [], _covered = [];
    private Moment _last = Moment.Now;
    private int _frames;

    /// <summary>To be called when the work of a frame begins.</summary>
    public void Begin() => _last = Moment.Now;

    /// <summary>To be called when it has ended.</summary>
    public void End()
    {
        var work = Moment.Now - _last;
        _frames++;
        if (work.Time < Felt) return;
        var isCovered = game.Scene.Get<LoadScreen>().SceneObject.IsActive;
        (isCovered ? _covered : _felt).Add(string.Create(CultureInfo.InvariantCulture,
            $"  {work.Time,5:0.0} ms in {game.Scene.Name} at {game.Scene.Loop.RealTime.Seconds:0.0} s: {work.Compiling:0.0} for compiling {work.Methods} methods, {work.Cleaning:0.0} for cleaning memory, {work.Bytes / 1024} KB made"));
    }

    public void Tell()
    {
        Console.WriteLine($"{_frames} frames, {_felt.Count} with more than {Felt} ms of own work, which may be {_frames / 2000}");
        foreach (var hitch in _felt) Console.WriteLine(hitch);
        Console.WriteLine($"and {_covered.Count} behind a loading screen");
        foreach (var hitch in _covered) Console.WriteLine(hitch);
    }

    private readonly record struct Moment(double Time, double Compiling, int Methods, double Cleaning, long Bytes)
    {
        public static Moment Now => new(
            ThreadClock.Milliseconds, JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds, (int)JitInfo.GetCompiledMethodCount(currentThread: true),
            GC.GetTotalPauseDuration().TotalMilliseconds, GC.GetAllocatedBytesForCurrentThread());

        public static Moment operator -(Moment now, Moment before) => new(
            now.Time - before.Time, now.Compiling - before.Compiling, now.Methods - before.Methods, now.Cleaning - before.Cleaning, now.Bytes - before.Bytes);
    }
}
