namespace Brevane.Engine.Storage;

/// <summary>What has happened, for whoever looks into it later.</summary>
public interface IEventLog
{
    /// <summary>Where the player finds it, in words that do not name him. None if it ends with the program.</summary>
    string? Place { get; }

    /// <param name="fields">From then on the log's own.</param>
    void Note(string name, IReadOnlyDictionary<string, object> fields);
}
