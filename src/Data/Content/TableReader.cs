using System.Collections.Concurrent;
using Brevane.Toolkit.Json;

namespace Brevane.Tarnwick.Data.Content;

/// <summary>The tables that some scene has read already. Nobody changes their rows, so the next scene takes them as they are.</summary>
public sealed class TableCache : ConcurrentDictionary<string, object>;

/// <summary>Reads tables. One that is missing or broken is told to the player and counts as empty, so the game goes on.</summary>
public sealed class TableReader(IResourceJsonHelper tables, TableCache cache, IExceptionHandler exceptionHandler)
{
    public IReadOnlyList<T> Read<T>(string path)
    {
        if (cache.TryGetValue(path, out var known)) return (IReadOnlyList<T>)known;
        var rows = tables.TryLoadAndDeserialize<List<T>>(path);
        if (rows.Exception is { } fault)
        {
            exceptionHandler.Handle(fault, suppress: true, fatal: true);
            return [];
        }
        cache[path] = rows.Value;
        return rows.Value;
    }
}
