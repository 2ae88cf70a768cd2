namespace Brevane.Engine.Tests;

internal static class Frames
{
    /// <summary>The bytes that a hundred frames allocate once they are warm.</summary>
    public static long Allocate(Action<int> frame)
    {
        for (var i = 0; i < 300; i++) frame(i);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 300; i < 400; i++) frame(i);
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
