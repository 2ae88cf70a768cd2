using Brevane.Toolkit.Json;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves;

/// <summary>Turns records into text and back.</summary>
/// <param name="converters">Read what is more than plain data, such as quests.</param>
internal sealed class SaveFormat(IJsonSerializerWrapper json, IReadOnlyList<JsonConverter> converters)
{
    private readonly JsonSerializerSettings _plain = new() { Formatting = Formatting.Indented };

    private readonly JsonSerializerSettings _typed = new()
    {
        Formatting = Formatting.Indented,
        TypeNameHandling = TypeNameHandling.Objects,
        DefaultValueHandling = DefaultValueHandling.IgnoreAndPopulate,
    };

    // Names of classes are only written. None of them is ever made because a file says so.
    private readonly JsonSerializerSettings _readTyped = new() { ObjectCreationHandling = ObjectCreationHandling.Replace, Converters = [.. converters] };

    public string Write(ISave save) => json.Serialize(save, save.IsTypeJson ? _typed : _plain);

    public string Write(IReadOnlyDictionary<string, string> saves) => json.Serialize(saves, _plain);

    public TryResult<Dictionary<string, string>> Read(string text)
    {
        try
        {
            return json.TryDeserializeObject<Dictionary<string, string>>(text, _plain);
        }
        catch (JsonException damaged)
        {
            return new TryResult<Dictionary<string, string>>(damaged);
        }
    }

    public TryResult Fill(ISave save, string text) => json.TryPopulateObject(text, save, save.IsTypeJson ? _readTyped : _plain);
}
