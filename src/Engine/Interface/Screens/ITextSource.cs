namespace Brevane.Engine.Interface;

/// <summary>The texts of the player's language by their keys.</summary>
public interface ITextSource
{
    /// <summary>Grows when the language changes, so that labels read their texts anew.</summary>
    int Version { get; }

    string Find(string key);
}
