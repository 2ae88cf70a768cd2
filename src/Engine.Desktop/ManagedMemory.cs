namespace Brevane.Engine.Desktop;

/// <summary>What the garbage collector looks after.</summary>
public static class ManagedMemory
{
    /// <summary>
    /// Gives back what nobody needs, while nobody sees the game go on. Afterwards all that is left counts as old, and the collector has seen so:
    /// otherwise it would look through the new scene in a fight, and hold that up for 10 ms.
    /// </summary>
    public static void Clean()
    {
        GC.Collect(1);   // each round makes what is left one generation older
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive);
        GC.Collect(0);
    }
}
