namespace Brevane.Toolkit;

/// <summary>How something went that may fail. Without an exception it went well.</summary>
public readonly struct TryResult(Exception e)
{
    private readonly Exception? _exception = e ?? throw new ArgumentNullException(nameof(e));

    public bool IsFaulted => _exception is not null;

    public Exception? Exception => _exception;

    public override string ToString() => _exception?.ToString() ?? "void";
}

/// <summary>A value, or the reason why there is none.</summary>
public readonly struct TryResult<T>
{
    public TryResult(T value) => Value = value;

    public TryResult(Exception e)
    {
        Exception = e ?? throw new ArgumentNullException(nameof(e));
        Value = default!;
    }

    public bool IsFaulted => Exception is not null;

    public T Value { get; }

    public Exception? Exception { get; }

    public static implicit operator TryResult<T>(T value) => new(value);

    public T GetValueOrThrow() => Exception is null ? Value : throw Exception;

    public override string ToString() => Exception?.ToString() ?? Value?.ToString() ?? "";
}
