namespace Brevane.Toolkit;

/// <summary>Two values that are filled in one after the other.</summary>
public sealed class MutableTuple<T1, T2>
{
    public T1? ValueFst { get; set; }

    public T2? ValueSnd { get; set; }
}
