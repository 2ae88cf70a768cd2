using Brevane.Engine.Interface;
using Newtonsoft.Json.Linq;

namespace Brevane.Tarnwick.Ui;

/// <summary>The texts of one language, from its table.</summary>
public sealed class JsonTexts(string folder, string language) : ITextSource
{
    private readonly Dictionary<string, string> _texts =
        JObject.Parse(File.ReadAllText(Path.Combine(folder, $"Localization_{language}.json")))["Values"]!.ToObject<Dictionary<string, string>>()!;

    public int Version => 1;

    public string Find(string key) => _texts.GetValueOrDefault(key, key);
}
