namespace Brevane.Engine.Input;

/// <summary>Finds the pad that the player holds. Others may lie beside him, and the system counts wheels and some tablets among them.</summary>
public struct PadInHand
{
    private int _pad;

    /// <param name="pads">How many there are at most.</param>
    /// <param name="isUsed">Whether anything is pressed or tilted on one of them.</param>
    public int Find(int pads, Predicate<int> isUsed)
    {
        if (isUsed(_pad)) return _pad;   // whatever the others do meanwhile
        for (var other = 0; other < pads; other++)
            if (isUsed(other)) return _pad = other;
        return _pad;
    }
}
