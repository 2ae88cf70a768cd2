using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Brevane.Tarnwick.Bench;

/// <summary>The time that this thread has worked, which other programs on the machine do not lengthen.</summary>
internal static partial class ThreadClock
{
    private const int OwnThread = 3;   // CLOCK_THREAD_CPUTIME_ID

    public static double Milliseconds
    {
        get
        {
            if (!OperatingSystem.IsLinux()) return Stopwatch.GetTimestamp() * 1e3 / Stopwatch.Frequency;
            _ = Read(OwnThread, out var time);
            return time.Seconds * 1e3 + time.Nanoseconds / 1e6;
        }
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int Read(int clock, out Time time);

    private readonly record struct Time(long Seconds, long Nanoseconds);
}
