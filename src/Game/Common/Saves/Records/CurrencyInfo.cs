/*
 * Pairs a currency with two amounts, which PlayerCurrencySave keeps in a list. Both are unsigned,
 * so neither can hold a value below zero.
 */
using Brevane.Tarnwick.Data;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class CurrencyInfo
{
    [JsonProperty]
    public string? Id { get; set; }

    [JsonProperty]
    public CurrencyType CurrencyType { get; set; }

    [JsonProperty]
    public uint Quantity { get; set; }

    [JsonProperty]
    public uint TotalQuantity { get; set; }
}
