namespace Brevane.Engine.Storage;

/// <summary>What the game keeps for a player from one start to the next: texts by their keys.</summary>
public interface IPreferences
{
    /// <summary>
    /// The text, or null if there is none. If it is damaged beyond repair, what is left of it: no text that its owner can read, but one to
    /// set aside.
    /// </summary>
    string? Read(string key);

    /// <summary>Keeps the text at once and tells whether it worked. If not, it can be read until the program ends, and then the old one again.</summary>
    bool Write(string key, string text);

    /// <summary>
    /// Takes the text out of the way, to a key that is still free. If an older copy is left, it can be read now. False if nothing has moved.
    /// </summary>
    bool SetAside(string key, string newKey);
}
