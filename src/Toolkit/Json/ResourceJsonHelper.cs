/*
 * Loads a table's text by its path and deserializes it, returning faults of the resource or the
 * JSON as results. A failed load is passed on with its exception unchanged, while a null table or
 * a JsonException goes through Fault, which puts the path in front of the message and keeps the
 * cause inside.
 */
using Brevane.Toolkit.Resources;
using Newtonsoft.Json;
using Newtonsoft.Json.Serialization;

namespace Brevane.Toolkit.Json;

/// <param name="dataClasses">The classes that a table may name.</param>
/// <param name="isStrict">Counts what no class knows as a fault, so that a misspelt member is found.</param>
public sealed class ResourceJsonHelper(
    IResourceLoadService resources, IJsonSerializerWrapper serializer, ISerializationBinder dataClasses, bool isStrict = false) : IResourceJsonHelper
{
    private readonly JsonSerializerSettings _settings = new()
    {
        Formatting = Formatting.Indented,
        TypeNameHandling = TypeNameHandling.Objects,
        PreserveReferencesHandling = PreserveReferencesHandling.Objects,
        SerializationBinder = dataClasses,
        MissingMemberHandling = isStrict ? MissingMemberHandling.Error : MissingMemberHandling.Ignore,
    };

    public TryResult<T> TryLoadAndDeserialize<T>(string filePath, JsonSerializerSettings? jsonSerializerSettings = null)
    {
        var text = resources.TryLoad<string>(filePath);
        if (text.Exception is { } missing) return new TryResult<T>(missing);
        try
        {
            // Settings from the caller replace the defaults as a whole, so the class binder and
            // the strictness do not carry over to them.
            var table = serializer.TryDeserializeObject<T>(text.Value, jsonSerializerSettings ?? _settings);
            return table.Exception is { } empty ? Fault(empty) : table;
        }
        catch (JsonException broken)
        {
            // Exceptions of other kinds pass through to the caller.
            return Fault(broken);
        }

        TryResult<T> Fault(Exception cause) => new(new JsonSerializationException($"{filePath}: {cause.Message}", cause));
    }
}
