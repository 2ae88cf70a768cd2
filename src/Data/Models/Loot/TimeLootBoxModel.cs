namespace Brevane.Tarnwick.Data.Models.Loot;

public enum TimeLootBoxType { None, Tutorial, Common, Rare, Epic }

public interface ITimeLootBoxModel : IIdHolder<string>
{
    TimeLootBoxType LootBoxType { get; }

    /// <summary>The loot table that it holds.</summary>
    string LootId { get; }
}

public interface ITimeLootBoxSettingsModel
{
    /// <summary>The chests of the level follow one another in this order.</summary>
    IReadOnlyList<TimeLootBoxType> LootBoxSpawnOrder { get; }
}

public sealed record TimeLootBoxModel(string Id, TimeLootBoxType LootBoxType, string LootId) : ITimeLootBoxModel;

public sealed record TimeLootBoxSettingsModel(IReadOnlyList<TimeLootBoxType> LootBoxSpawnOrder) : ITimeLootBoxSettingsModel;
