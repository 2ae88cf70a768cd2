using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Brevane.Toolkit;

/// <summary>What collections are asked for all over the game. Chance always comes from the caller, so that a run can be repeated.</summary>
public static class CollectionExtensions
{
    public static void ForEach<T>(this IEnumerable<T> items, Action<T> itemAction)
    {
        ArgumentNullException.ThrowIfNull(items);
        ArgumentNullException.ThrowIfNull(itemAction);
        foreach (var item in items) itemAction(item);
    }

    public static void AddRange<T>(this ICollection<T> collection, IEnumerable<T> items) => items.ForEach(collection.Add);

    public static void AddUnique<T>(this ICollection<T> list, T newElement)
    {
        if (!list.Contains(newElement)) list.Add(newElement);
    }

    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IEnumerable<T>? items) => items is null || !items.Any();

    public static TResult[] SelectArray<T, TResult>(this IEnumerable<T> source, Func<T, TResult> selector) => [.. source.Select(selector)];

    public static List<TResult> SelectList<T, TResult>(this IEnumerable<T> source, Func<T, TResult> selector) => [.. source.Select(selector)];

    public static IEnumerable<T> ExceptItem<T>(this IEnumerable<T> enumerable, T item) where T : notnull =>
        enumerable.Where(element => !element.Equals(item));

    public static IEnumerable<T> WithItem<T>(this IEnumerable<T> enumerable, T item) => enumerable.Append(item);

    public static T? FirstOfType<T>(this IEnumerable collection) => collection.OfType<T>().FirstOrDefault();

    /// <summary>The place of the first equal element, or -1.</summary>
    public static int IndexOf<T>(this IEnumerable<T> collection, T elementToFind)
    {
        var index = 0;
        foreach (var element in collection)
        {
            if (EqualityComparer<T>.Default.Equals(element, elementToFind)) return index;
            index++;
        }
        return -1;
    }

    public static T RandomElement<T>(this IReadOnlyList<T> list, Random random) => list[random.Next(list.Count)];

    /// <summary>Any element, or the default value if there is none. It walks the sequence twice.</summary>
    public static T? RandomElement<T>(this IEnumerable<T> items, Random random) => items.ElementAtOrDefault(random.Next(items.Count()));

    /// <summary>A copy in any order, drawn one by one as it is read. Each reading draws anew.</summary>
    public static IEnumerable<T> Shuffle<T>(this IEnumerable<T> source, Random rng)
    {
        var buffer = source.ToList();
        for (var i = 0; i < buffer.Count; i++)
        {
            var j = rng.Next(i, buffer.Count);
            yield return buffer[j];
            buffer[j] = buffer[i];
        }
    }

    /// <summary>Brings the list itself into any order.</summary>
    public static void ShuffleEngineRnd<T>(this IList<T> list, Random random)
    {
        for (var i = 0; i < list.Count; i++) list.Swap(i, random.Next(i, list.Count));
    }

    /// <summary>Brings the list itself into an order in which nothing keeps its place.</summary>
    public static void ShuffleSystemRnd<T>(this IList<T> list, Random random)
    {
        for (var i = list.Count - 1; i >= 0; i--) list.Swap(i, random.Next(0, i));
    }

    private static void Swap<T>(this IList<T> list, int one, int other) => (list[one], list[other]) = (list[other], list[one]);
}
