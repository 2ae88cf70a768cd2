namespace Brevane.Engine.Interface;

/// <summary>What keys and pads can press a button for, wherever the focus is.</summary>
[Flags]
public enum ButtonRole
{
    None = 0,

    /// <summary>Where the focus begins.</summary>
    Go = 1,

    Back = 2, Tab = 4, Previous = 8, Next = 16,

    /// <summary>Where the focus never begins, since it gives something away.</summary>
    Risk = 32,
}
