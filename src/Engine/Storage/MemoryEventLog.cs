namespace Brevane.Engine.Storage;

/// <summary>Keeps everything until the program ends: for tests and tools.</summary>
public sealed class MemoryEventLog : IEventLog
{
    public string? Place => null;

    public List<(string Name, IReadOnlyDictionary<string, object> Fields)> Events { get; } = [];

    public void Note(string name, IReadOnlyDictionary<string, object> fields) => Events.Add((name, fields));
}
