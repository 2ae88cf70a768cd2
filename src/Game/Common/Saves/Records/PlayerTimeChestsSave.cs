/*
 * Keeps the player's time chests and an index into the rotation settings, so that both carry over
 * between sessions.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class PlayerTimeChestsSave : ISave
{
    public string Id => "PlayerTimeChestsSave";

    [JsonProperty]
    public List<TimeLootBoxInfo> TimeLootBoxInfos { get; } = [];

    [JsonProperty]
    public int RotationSettingsIndex { get; set; }
}
