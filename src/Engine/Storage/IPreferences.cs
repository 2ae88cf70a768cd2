namespace Brevane.Engine.Storage;

/// <summary>What the game keeps for a player from one start to the next: texts by their keys.</summary>
public interface IPreferences
{
    Kept Find(string key);

    /// <summary>The text before the newest one, if it is still there.</summary>
    string? ReadEarlier(string key);

    /// <summary>Keeps the text at once and tells whether it worked. If not, it can be read until the program ends, and then the old one again.</summary>
    bool Write(string key, string text);

    /// <summary>The same on another thread, where the text is made, too. What is read meanwhile is the new text already.</summary>
    Task<bool> WriteSoon(string key, Lazy<string> text);

    /// <summary>
    /// Takes the text out of the way, to a key that is still free. If an older copy is left, it can be read now. False if nothing has moved.
    /// </summary>
    bool SetAside(string key, string newKey);
}

public static class PreferencesExtensions
{
    /// <summary>For whoever can do without the text as well.</summary>
    public static string? Read(this IPreferences preferences, string key) => preferences.Find(key).Text;
}
