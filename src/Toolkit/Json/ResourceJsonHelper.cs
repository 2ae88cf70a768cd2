using Brevane.Toolkit.Resources;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Brevane.Toolkit.Json;

/// <param name="dataClasses">The classes that a table may name.</param>
public sealed class ResourceJsonHelper(
    IResourceLoadService resources, IJsonSerializerWrapper serializer, ISerializationBinder dataClasses) : IResourceJsonHelper
{
    private readonly JsonSerializerSettings _settings = new()
    {
        Formatting = Formatting.Indented,
        TypeNameHandling = TypeNameHandling.Objects,
        PreserveReferencesHandling = PreserveReferencesHandling.Objects,
        SerializationBinder = dataClasses,
    };

    public TryResult<T> TryLoadAndDeserialize<T>(string filePath, JsonSerializerSettings? jsonSerializerSettings = null)
    {
        var text = resources.TryLoad<string>(filePath);
        if (text.Exception is { } missing) return new TryResult<T>(missing);
        try
        {
            return serializer.TryDeserializeObject<T>(text.Value, jsonSerializerSettings ?? _settings);
        }
        catch (JsonException broken)
        {
            return new TryResult<T>(new JsonSerializationException($"{filePath}: {broken.Message}", broken));
        }
    }
}
