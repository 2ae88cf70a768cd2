namespace Brevane.Tarnwick.Data.Models.Loot;

public interface IDailyRewardModel : IIdHolder<string>
{
    int DayIndex { get; }
    string LootId { get; }

    /// <summary>What the day's cell shows; a chest for none.</summary>
    CurrencyType CurrencyType { get; }

    uint Quantity { get; }
}

public sealed record DailyRewardModel(string Id, int DayIndex, CurrencyType CurrencyType, uint Quantity, string LootId) : IDailyRewardModel;
