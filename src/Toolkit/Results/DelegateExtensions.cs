namespace Brevane.Toolkit;

/// <summary>Makes one callback of several, which it calls in their order. Missing ones are left out.</summary>
public static class DelegateExtensions
{
    public static T? Combine<T>(params T?[] delegates) where T : Delegate => (T?)Delegate.Combine(delegates);

    /// <summary>The source comes last.</summary>
    public static T? Merge<T>(this T? source, params T?[] delegates) where T : Delegate => Combine([.. delegates, source]);
}
