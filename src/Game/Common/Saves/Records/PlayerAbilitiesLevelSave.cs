/*
 * Lists the ids of abilities for a run; a reset empties the same list, which is never replaced.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class PlayerAbilitiesLevelSave : ILevelSave
{
    public string Id => "PlayerAbilitiesSave";

    [JsonProperty]
    public List<string> AbilityIds { get; } = [];

    public void ResetToDefaults() => AbilityIds.Clear();
}
