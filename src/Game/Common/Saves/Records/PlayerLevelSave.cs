using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

/// <summary>The hero of the run.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class PlayerLevelSave : ILevelSave
{
    /// <summary>More than any hero has: whoever reads it takes the most there is.</summary>
    public const float FullHealth = 50000;

    public string Id => "PlayerLevelSave";

    [JsonProperty]
    public uint XpLevel { get; set; }

    [JsonProperty]
    public string? HeroId { get; set; }

    [JsonProperty]
    public float Health { get; set; } = FullHealth;

    /// <summary>The hero has fallen, the log tells so, and nobody has answered yet whether he gets up.</summary>
    [JsonProperty]
    public bool IsFallNoted { get; set; }

    [JsonProperty]
    public int ResurrectedByAdCounter { get; set; }

    [JsonProperty]
    public int ResurrectedByHardCounter { get; set; }

    public void ResetToDefaults()
    {
        XpLevel = 0;
        (Health, IsFallNoted) = (FullHealth, false);
        ResurrectedByAdCounter = ResurrectedByHardCounter = 0;
    }
}
