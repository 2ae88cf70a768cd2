/*
 * Marks one daily reward, found by its id, as complete or not; DailyRewardsSave lists them.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class DailyRewardInfo
{
    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public bool IsComplete { get; set; }
}
