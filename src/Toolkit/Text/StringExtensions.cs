/*
 * String helpers that accept null, and one for StringBuilder. Comparisons without case are
 * ordinal, so the player's language doesn't change them. The attributes tell the compiler when a
 * string can't be null.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Brevane.Toolkit;

public static class StringExtensions
{
    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? source) => string.IsNullOrEmpty(source);

    public static bool IsNullOrWhiteSpace([NotNullWhen(false)] this string? source) => string.IsNullOrWhiteSpace(source);

    /// <summary>
    /// Two nulls are equal, but null and an empty string are not.
    /// </summary>
    public static bool IsEqualsIgnoreCase(this string? source, string? searchString) =>
        string.Equals(source, searchString, StringComparison.OrdinalIgnoreCase);

    /// <summary>Whether the one contains the other. Nothing matches nothing only.</summary>
    public static bool IsMatchingIgnoreCase(this string? source, string? searchString) =>
        source is null || searchString is null
            ? source == searchString
            : source.Contains(searchString, StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// A length beyond the end is cut: in "abcdef", index 4 and length 10 with "X" give "abcdX". An
    /// index equal to the string's length appends, and one outside the string throws.
    /// </summary>
    [return: NotNullIfNotNull(nameof(str))]
    public static string? ReplaceAt(this string? str, int index, int length, string replace) =>
        str?.Remove(index, Math.Min(length, str.Length - index)).Insert(index, replace);

    public static StringBuilder AppendLineFormat(this StringBuilder sb, string format, params object[] args) =>
        sb.AppendFormat(format, args).AppendLine();
}
