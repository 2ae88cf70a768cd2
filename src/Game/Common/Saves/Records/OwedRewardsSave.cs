using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

/// <summary>Rewards of acts that are over, of kinds that could not be given then. The hub pays each as soon as it can.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class OwedRewardsSave : ISave
{
    public string Id => "OwedRewards";

    [JsonProperty]
    public List<string> RewardIds { get; } = [];

    /// <summary>Whether it knows of the acts that were over before there was this record.</summary>
    [JsonProperty]
    public bool HasOldActs { get; set; }
}
