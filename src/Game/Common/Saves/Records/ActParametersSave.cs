/*
 * Keeps two integer indexes for each enemy class; a class not met yet has no entry, so readers
 * must allow for a missing key.
 */
using Brevane.Tarnwick.Data.Models;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class ActParametersSave : ISave
{
    public string Id => "ActParameters";

    [JsonProperty]
    public Dictionary<EnemyClass, int> LastStrengthIndex { get; } = [];

    [JsonProperty]
    public Dictionary<EnemyClass, int> TotalCycleIndex { get; } = [];
}
