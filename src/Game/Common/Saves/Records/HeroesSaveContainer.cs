using Brevane.Tarnwick.Data.Models;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves.Records;

[JsonObject(MemberSerialization.OptIn)]
internal sealed class HeroesSaveContainer : ISave
{
    private const string FirstHero = HeroIdProvider.CrossbowmanBram;

    public string Id => "HeroesContainer";

    [JsonProperty]
    public string? ActiveHeroId { get; set; }

    [JsonProperty]
    public Dictionary<string, HeroProgressSaveRecord> AvailableHeroes { get; } = new() { [FirstHero] = new(FirstHero, isOpen: true) };

    /// <summary>The hero that goes on the next run.</summary>
    public HeroProgressSaveRecord Active => AvailableHeroes.GetValueOrDefault(ActiveHeroId ?? FirstHero) ?? new();

    /// <summary>How far the player has brought a hero. It never falls, whoever grows next.</summary>
    public int HighestLevel => (int)AvailableHeroes.Values.Max(hero => hero.Level);
}
