using System.Collections.Concurrent;

namespace Brevane.Baker;

internal static class InParallel
{
    /// <summary>Takes a step for each item, and tells the faults of all of them at once.</summary>
    /// <param name="nameOf">The file to name for a fault that does not name one itself.</param>
    public static List<TResult> Do<T, TResult>(IReadOnlyList<T> items, Func<T, string> nameOf, Func<T, TResult> step)
    {
        var (results, faults) = (new TResult[items.Count], new ConcurrentBag<string>());
        Parallel.ForEach(Partitioner.Create(Enumerable.Range(0, items.Count), EnumerablePartitionerOptions.NoBuffering), i =>
        {
            try
            {
                results[i] = step(items[i]);
            }
            catch (Exception fault)
            {
                faults.Add(fault is BakeException ? fault.Message : $"{nameOf(items[i])}: {fault.Message}");
            }
        });
        return faults.IsEmpty ? [.. results] : throw new BakeException(string.Join('\n', faults.Distinct().Order()));
    }
}
