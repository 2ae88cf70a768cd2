using Newtonsoft.Json;

namespace Brevane.Tarnwick.Quests;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class GoalInfo
{
    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public int CurrentAmount { get; set; }

    [JsonProperty]
    public int TargetAmount { get; set; }

    public bool IsComplete => CurrentAmount >= TargetAmount;
}
