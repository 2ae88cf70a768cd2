/*
 * Combines two hash codes by formula, or folds the items of a collection in order. The items' own
 * GetHashCode goes in, which for strings differs between processes, so don't store the results.
 */
using System.Collections;

namespace Brevane.Toolkit;

/// <summary>Makes one hash of several.</summary>
public static class HashExtensions
{
    private const int Seed = 216613626, Prime = 16777619, GoldenRatio = -1640531527;

    /// <summary>
    /// For 1 and 2 this is (527 + 1) * 31 + 2 = 16370, for 2 and 1 it is 16400.
    /// </summary>
    public static int CombineHash(int h1, int h2) => unchecked((17 * 31 + h1) * 31 + h2);

    public static int CombineHashCPP(int h1, int h2) => unchecked(h1 ^ (h2 + GoldenRatio + (h1 << 6) + (h1 >> 2)));

    /// <summary>Depends on the order. An empty item forgets all before it.</summary>
    public static int GetHashByValues(this IList? source) => source is null ? 0 : Fold(source.Cast<object?>());

    public static int GetHashByValues(this IDictionary? source) =>
        source is null ? 0 : Fold(source.Cast<DictionaryEntry>().SelectMany(pair => new[] { pair.Key, pair.Value }));

    /// <summary>
    /// An empty collection gives Seed, unlike a null one, which gives 0.
    /// </summary>
    private static int Fold(IEnumerable<object?> items) =>
        items.Aggregate(Seed, static (hash, item) => item is null ? 0 : unchecked(hash * Prime) ^ item.GetHashCode());
}
