/*
 * Pairs a flag with a value, so that a found null or zero differs from nothing found.
 */
namespace Brevane.Toolkit;

/// <summary>What a look-up has found, if anything.</summary>
public readonly struct TryGetResult<T>(bool isFound, T value)
{
    public bool IsFound { get; } = isFound;

    public T Value { get; } = value;
}

public static class TryGetResult
{
    public static TryGetResult<T> Found<T>(T result) => new(true, result);

    /// <summary>
    /// Value is the default of T here, so look at IsFound first.
    /// </summary>
    public static TryGetResult<T> NotFound<T>() => new(false, default!);
}
