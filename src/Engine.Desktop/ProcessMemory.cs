using System.Runtime.InteropServices;

namespace Brevane.Engine.Desktop;

/// <summary>Sees to it that memory nobody needs any more goes back to the system.</summary>
public static partial class ProcessMemory
{
    private const int Heaps = -8, LeastOwnBlock = -3;   // M_ARENA_MAX, M_MMAP_THRESHOLD

    /// <summary>
    /// Gives back all that nobody needs, while nobody sees the game go on. Afterwards every object that is left counts as old, and the collector
    /// has seen so: otherwise it would look through the new scene in a fight, and hold that up for 10 ms.
    /// </summary>
    public static void Clean()
    {
        GC.Collect(1);   // each round makes what is left one generation older
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        GC.Collect(0);
        AskLibrary(static () => GiveBackFree(0));
    }

    /// <summary>
    /// The C library would keep 80 MB of pictures that are long with the graphics card, and some more in a heap for each thread, where no other
    /// thread finds it.
    /// </summary>
    internal static void KeepLittle() => AskLibrary(static () =>
    {
        SetAllocation(Heaps, 1);
        SetAllocation(LeastOwnBlock, 1 << 20);
    });

    private static void AskLibrary(Action ask)
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            ask();
        }
        catch (Exception fault) when (fault is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library, with habits of its own.
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetAllocation(int option, int value);

    [LibraryImport("libc.so.6", EntryPoint = "malloc_trim")]
    private static partial int GiveBackFree(nuint bytesToKeep);
}
