using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using Brevane.Engine.Animation;

namespace Brevane.Engine.Drawing;

/// <summary>Readers for the baked tables, generated so that the start need not look at types.</summary>
[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault)]
[JsonSerializable(typeof(ClipFile))]
[JsonSerializable(typeof(EffectFile))]
[JsonSerializable(typeof(SceneryFile))]
internal sealed partial class BakedJson : JsonSerializerContext
{
    public static T Read<T>(string path, JsonTypeInfo<T> type) =>
        JsonSerializer.Deserialize(File.ReadAllBytes(path), type) ?? throw new JsonException($"{path} is empty.");
}
