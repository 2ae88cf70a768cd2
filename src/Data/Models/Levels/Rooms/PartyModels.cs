/*
 * Describes the enemies of rooms as nested lists: a pool holds parties, a party holds waves, and a
 * wave holds configs that give class, number and strength. Each level is reached through its
 * interface, and lists left unset are empty, so the whole tree can be walked without null checks
 * on the lists.
 */
namespace Brevane.Tarnwick.Data.Models.Levels.Rooms;

/// <summary>
/// None is the zero value, so a config that sets no strength has None and not Weak.
/// </summary>
public enum StrengthType { None, Weak, Average, Strong }

public interface IPartyPool : IIdHolder<string>
{
    IReadOnlyList<IPartyModel> PartyModels { get; }
}

/// <summary>The enemies of a room, wave after wave.</summary>
public interface IPartyModel : IIdHolder<string>
{
    IReadOnlyList<IWaveModel> WavesParameters { get; }
}

public interface IWaveModel : IIdHolder<string>
{
    IReadOnlyList<IWaveConfig> Configs { get; }
}

/// <summary>So many enemies of one class and strength.</summary>
public interface IWaveConfig
{
    EnemyClass Class { get; }
    int Quantity { get; }
    StrengthType Strength { get; }
}

public sealed record PartyPool : IPartyPool
{
    public string Id { get; init; } = "";
    public IReadOnlyList<IPartyModel> PartyModels { get; init; } = [];
}

public sealed record PartyModel : IPartyModel
{
    public string Id { get; init; } = "";
    public IReadOnlyList<IWaveModel> WavesParameters { get; init; } = [];
}

public sealed record WaveModel : IWaveModel
{
    public string Id { get; init; } = "";
    public IReadOnlyList<IWaveConfig> Configs { get; init; } = [];
}

/// <summary>
/// Unlike its parents it has no id, so it is reached only through the wave that lists it.
/// </summary>
public sealed record WaveConfig : IWaveConfig
{
    public EnemyClass Class { get; init; }
    public int Quantity { get; init; }
    public StrengthType Strength { get; init; }
}
