namespace Brevane.Engine.Storage;

/// <summary>Keeps everything until the program ends: for tests and tools.</summary>
public sealed class MemoryPreferences : IPreferences
{
    private readonly Dictionary<string, string> _texts = [];

    public string? Read(string key) => _texts.GetValueOrDefault(key);

    public bool Write(string key, string text)
    {
        _texts[key] = text;
        return true;
    }

    public bool SetAside(string key, string newKey) => _texts.Remove(key, out var text) && _texts.TryAdd(newKey, text);
}
