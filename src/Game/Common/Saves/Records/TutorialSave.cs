using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class TutorialSave : ISave
{
    public string Id => "TutorialsContainer";

    [JsonProperty]
    public List<string> CompletedTutorials { get; } = [];

    [JsonProperty]
    public int ActiveTutorialStep { get; set; } = -1;

    /// <summary>Not kept: a tutorial begins anew with its scene.</summary>
    public string? ActiveTutorialId { get; set; }
}
