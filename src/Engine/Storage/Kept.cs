namespace Brevane.Engine.Storage;

public enum KeptState
{
    /// <summary>Nothing was ever kept.</summary>
    None,

    Whole,

    /// <summary>The newest text is damaged, and this is the one before it.</summary>
    Earlier,

    /// <summary>Beyond repair. What is left is no text that its owner can read, but one to set aside.</summary>
    Damaged,

    /// <summary>There is a text, but it cannot be opened now. Nothing must be written over it.</summary>
    Held,
}

/// <summary>What was found under a key.</summary>
public readonly record struct Kept(KeptState State, string? Text = null);
