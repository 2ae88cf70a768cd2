namespace Brevane.Toolkit;

/// <summary>Lets several owners share one value and change it in place.</summary>
public sealed class StructRef<T>(T value) where T : struct
{
    private T _value = value;

    public ref T Value => ref _value;
}
