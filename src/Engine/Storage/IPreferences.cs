namespace Brevane.Engine.Storage;

/// <summary>What the game keeps for a player from one start to the next: texts by their keys.</summary>
public interface IPreferences
{
    /// <summary>
    /// The text, or null if there is none. If it is damaged beyond repair, what is left of it: no text that its owner can read, but one to
    /// set aside.
    /// </summary>
    string? Read(string key);

    /// <summary>Keeps the text at once and tells whether it worked. If not, the old one is still there.</summary>
    bool Write(string key, string text);

    void Delete(string key);
}
