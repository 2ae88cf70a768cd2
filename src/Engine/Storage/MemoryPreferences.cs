namespace Brevane.Engine.Storage;

/// <summary>Keeps everything until the program ends: for tests and tools.</summary>
public sealed class MemoryPreferences : IPreferences
{
    private readonly Dictionary<string, string> _texts = [];

    public Kept Find(string key) => _texts.TryGetValue(key, out var text) ? new(KeptState.Whole, text) : default;

    public string? ReadEarlier(string key) => null;

    public bool Write(string key, string text)
    {
        _texts[key] = text;
        return true;
    }

    public Task<bool> WriteSoon(string key, Lazy<string> text) => Task.FromResult(Write(key, text.Value));

    public bool SetAside(string key, string newKey) => _texts.Remove(key, out var text) && _texts.TryAdd(newKey, text);
}
