/*
 * Keeps a hero's rank, level and whether it is open, as mutable state that is written as JSON.
 */
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Data.Models;

/// <summary>How far one hero has come. Lies in the save.</summary>
public sealed class HeroProgressSaveRecord
{
    /// <summary>
    /// Json.NET starts here and then sets the properties, so a field absent from the save keeps its
    /// initial value.
    /// </summary>
    [JsonConstructor]
    public HeroProgressSaveRecord()
    {
    }

    public HeroProgressSaveRecord(string id, int rank = 1, uint level = 1, bool isOpen = false) =>
        (HeroId, Rank, Level, IsOpen) = (id, rank, level, isOpen);

    public bool IsOpen { get; set; }

    public uint Level { get; set; } = 1;

    public int Rank { get; set; } = 1;

    public string HeroId { get; set; } = HeroIdProvider.CrossbowmanBram;
}
