/*
 * Lists the ids of artifacts for a run; a reset empties the same list, which is never replaced.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class PlayerArtifactsInventorySave : ILevelSave
{
    public string Id => "ArtifactsInventory";

    [JsonProperty]
    public List<string> ArtifactIds { get; } = [];

    public void ResetToDefaults() => ArtifactIds.Clear();
}
