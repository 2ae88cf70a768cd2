namespace Brevane.Toolkit;

/// <summary>A pair in a list that is written by hand.</summary>
public sealed record SerializedKeyValue<TKey, TValue>(TKey Key, TValue Value);
