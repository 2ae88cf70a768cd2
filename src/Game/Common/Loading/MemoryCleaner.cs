namespace Brevane.Tarnwick.Loading;

/// <summary>Cleans memory while nobody sees the game go on: in a fight it would be felt.</summary>
internal sealed class MemoryCleaner(Action clean)
{
    public void Clean() => clean();
}
