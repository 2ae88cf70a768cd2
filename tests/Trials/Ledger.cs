using Brevane.Engine.Composition;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Trials;

/// <summary>
/// Compares what the player owns from step to step. A save holds the end of one step, so what is paid or crossed off has to bring something
/// within the same: a game that is killed keeps either the price or the goods.
/// </summary>
internal sealed class Ledger
{
    private Dictionary<object, double>? _last;

    /// <summary>What is gone since the last call, if nothing has come for it.</summary>
    public string? FindLoss(Container services)
    {
        var (last, now) = (_last, Read(services));
        _last = now;
        if (last is null || now.Any(entry => entry.Value > last.GetValueOrDefault(entry.Key))) return null;
        var lost = last.Where(entry => entry.Value > now.GetValueOrDefault(entry.Key)).Select(entry => $"{entry.Key} {entry.Value} → {now.GetValueOrDefault(entry.Key)}");
        return string.Join(", ", lost) is { Length: > 0 } all ? $"nothing came for {all}" : null;
    }

    /// <summary>The next scene counts anew: a run pays as it goes on.</summary>
    public void Forget() => _last = null;

    private static Dictionary<object, double> Read(Container services)
    {
        var owned = new Dictionary<object, double>();
        foreach (var money in services.Resolve<PlayerCurrencySave>().CurrencyInfos) owned[money.CurrencyType] = money.Quantity;
        var bag = services.Resolve<PlayerGachaInventorySave>();
        foreach (var stack in bag.ConsumableItems) owned[stack.Id] = owned.GetValueOrDefault(stack.Id) + stack.Quantity;
        foreach (var item in bag.GachaItemsInfos) owned[item] = item.Level + item.CurrentUpgradeValue / Math.Max(1, item.TargetUpgradeValue);
        foreach (var (id, hero) in services.Resolve<HeroesSaveContainer>().AvailableHeroes) owned[id] = hero.IsOpen ? hero.Level + hero.Rank : 0;
        foreach (var gift in services.Resolve<DailyRewardsSave>().DailyRewardInfos) owned[$"gift {gift.Id}"] = gift.IsComplete ? 0 : 1;
        foreach (var task in services.Resolve<DailyQuestsSave>().DailyQuests.Concat(services.Resolve<ProgressQuestsSave>().ProgressQuests))
            owned[$"task {task.Id}"] = task.IsComplete ? 1 : 0;
        return owned;
    }
}
