using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

/// <summary>The money, which outlives the run that it was found in.</summary>
[JsonObject(MemberSerialization.OptIn)]
internal sealed class PlayerCurrencySave : ILevelSave
{
    public string Id => "PlayerCurrencySave";

    [JsonProperty]
    public List<CurrencyInfo> CurrencyInfos { get; } = [];

    public void ResetToDefaults()
    {
    }
}
