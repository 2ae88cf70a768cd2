using Brevane.Toolkit.Json;

namespace Brevane.Tarnwick.Data.Content;

/// <summary>Reads tables. One that is missing or broken is told to the player once and counts as empty, so the game goes on.</summary>
public sealed class TableReader(IResourceJsonHelper tables, IExceptionHandler exceptionHandler)
{
    public IReadOnlyList<T> Read<T>(string path)
    {
        var rows = tables.TryLoadAndDeserialize<List<T>>(path);
        if (rows.Exception is not { } fault) return rows.Value;
        exceptionHandler.Handle(fault, suppress: true, fatal: true);
        return [];
    }
}
