using System.Text.Json;
using System.Text.Json.Serialization;

namespace Brevane.Engine.Audio;

/// <summary>What an event does, as the bake describes it. Times are seconds.</summary>
/// <param name="Files">Takes of a short sound.</param>
/// <param name="Loops">What plays on and on together, by surroundings; those without a name serve all others.</param>
/// <param name="Danger">What they are joined by while there is danger, by the same surroundings.</param>
/// <param name="Stops">The event that ends as this one begins.</param>
/// <param name="Pitch">By how much each start may be higher or lower.</param>
/// <param name="Voices">How many of it may sound at a time.</param>
/// <param name="Gap">Starts that follow each other faster are left out.</param>
/// <param name="Carries">It warns: whoever sees not where it comes from hears on which side that is.</param>
/// <param name="Rank">When there are too many sounds, the highest goes first.</param>
/// <param name="Hush">By how much loops give way to it: not at all at 0, wholly at 1.</param>
public sealed record SoundEntry(
    string Bank, string[]? Files = null, Dictionary<string, string[]>? Loops = null, Dictionary<string, string[]>? Danger = null, string? Stops = null,
    float Fade = 0, float Pitch = 0, int Voices = 1, float Gap = 0, bool Carries = false, int Rank = 0, float Hush = 0)
{
    public static Dictionary<string, SoundEntry> ReadAll(string path) =>
        JsonSerializer.Deserialize(File.ReadAllBytes(path), SoundJson.Default.DictionaryStringSoundEntry)
        ?? throw new JsonException($"{path} is empty.");
}

[JsonSerializable(typeof(Dictionary<string, SoundEntry>))]
internal sealed partial class SoundJson : JsonSerializerContext;
