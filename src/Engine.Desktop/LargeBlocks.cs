using System.Runtime.InteropServices;

namespace Brevane.Engine.Desktop;

/// <summary>Sees to it that the memory of large pictures goes back to the system once they are with the graphics card.</summary>
internal static partial class LargeBlocks
{
    private const int LeastOwnBlock = -3, Size = 1 << 20;   // M_MMAP_THRESHOLD

    /// <summary>Otherwise the C library keeps ever larger ones for itself after the first few: 80 MB here.</summary>
    public static void GiveBack()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            SetAllocation(LeastOwnBlock, Size);
        }
        catch (Exception fault) when (fault is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library, with habits of its own.
        }
    }

    [LibraryImport("libc.so.6", EntryPoint = "mallopt")]
    private static partial int SetAllocation(int option, int value);
}
