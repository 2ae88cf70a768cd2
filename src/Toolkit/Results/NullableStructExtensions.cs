/*
 * Guards that throw an InvalidOperationException when a value is missing or a collection is empty.
 * The GetOrThrow kinds give the checked value back for use in an expression, while the Verify
 * kinds only check. The compiler fills memberName at the call, and guards built on others hand it
 * on.
 */
using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Brevane.Toolkit;

/// <summary>Asks for what must be there. The error names the method that asked.</summary>
public static class NullableStructExtensions
{
    public static T GetOrThrow<T>([NotNull] this T? reference, [CallerMemberName] string memberName = "") where T : class =>
        reference ?? throw BuildException(memberName);

    /// <summary>
    /// Gives the bare T, so the caller needs no Value afterwards.
    /// </summary>
    public static T GetOrThrow<T>([NotNull] this T? value, [CallerMemberName] string memberName = "") where T : struct =>
        value ?? throw BuildException(memberName);

    /// <summary>
    /// T has no constraint, so this takes references and nullable structs alike. A plain struct
    /// can't be null and passes.
    /// </summary>
    public static void VerifyNotNull<T>([NotNull] this T? subject, [CallerMemberName] string memberName = "")
    {
        if (subject is null) throw BuildException(memberName);
    }

    public static void VerifyNotNullOrEmpty<T>([NotNull] this IEnumerable<T>? items, [CallerMemberName] string memberName = "")
    {
        if (items.IsNullOrEmpty()) throw BuildException(memberName);
    }

    public static void VerifyNotNullOrEmptyOrNullItems<T>([NotNull] this T?[]? items, [CallerMemberName] string memberName = "")
        where T : class
    {
        // The check for null must come first, since Array.Exists throws an error of its own on a
        // null array.
        if (items.IsNullOrEmpty() || Array.Exists(items, static item => item is null)) throw BuildException(memberName);
    }

    public static IReadOnlyCollection<T> GetOrThrowIfNullOrEmpty<T>(
        [NotNull] this IReadOnlyCollection<T>? items, [CallerMemberName] string memberName = "")
    {
        // Without handing memberName on, the message would name this method instead of its caller.
        items.VerifyNotNullOrEmpty(memberName);
        return items;
    }

    public static T[] GetOrThrowIfNullOrEmpty<T>([NotNull] this T[]? items, [CallerMemberName] string memberName = "")
    {
        items.VerifyNotNullOrEmpty(memberName);
        return items;
    }

    public static T[] GetOrThrowIfNullOrEmptyOrNullItems<T>([NotNull] this T?[]? items, [CallerMemberName] string memberName = "")
        where T : class
    {
        items.VerifyNotNullOrEmptyOrNullItems(memberName);
        // This is the same array, not a copy. The mark only tells the compiler what the check has
        // just proved.
        return items!;
    }

    /// <summary>
    /// Calls to this, with their arguments, vanish from code that is compiled without DEBUG.
    /// </summary>
    [Conditional("DEBUG")]
    public static void PrintError(this Exception ex) =>
        Console.Error.WriteLine(ex.StackTrace is { } trace ? $"'{ex.Message}' {trace}" : ex.Message);

    private static InvalidOperationException BuildException(string memberName) =>
        new($"Expected nullable (in {memberName} method) to have value");
}
