using Brevane.Engine.Composition;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Trials;

/// <summary>
/// Compares what the player owns and may still claim from step to step. A save holds the end of one step, so what is paid or crossed off has to
/// bring something within the same, and nothing may come without it: a game that is killed keeps either the price or the goods.
/// </summary>
internal sealed class Ledger
{
    /// <summary>The reward that brings a hero. It is left out with her, as the prepared games have her before they claim it.</summary>
    private const string Hero = "progress.040";

    private Dictionary<object, double>? _goods, _claims;

    /// <summary>What has gone since the last call though nothing has come for it, or the other way round.</summary>
    public string? FindFault(Container services)
    {
        var (goods, claims) = (ReadGoods(services), ReadClaims(services));
        string[] come = [.. Risen(_goods ?? goods, goods)], gone = [.. Risen(goods, _goods ?? goods), .. Risen(claims, _claims ?? claims)];
        (_goods, _claims) = (goods, claims);
        return come.Length == 0 && gone.Length > 0 ? $"nothing came for {string.Join(", ", gone)}"
            : gone.Length == 0 && come.Length > 0 ? $"nothing was given for {string.Join(", ", come)}"
            : null;
    }

    /// <summary>The next scene counts anew: a run pays as it goes on.</summary>
    public void Forget() => _goods = _claims = null;

    private static IEnumerable<string> Risen(Dictionary<object, double> last, Dictionary<object, double> now) =>
        from entry in now
        let more = entry.Value - last.GetValueOrDefault(entry.Key)
        where more > 0
        select $"{more} {entry.Key}";

    private static Dictionary<object, double> ReadGoods(Container services)
    {
        var goods = new Dictionary<object, double>();
        foreach (var money in services.Resolve<PlayerCurrencySave>().CurrencyInfos) goods[money.CurrencyType] = money.Quantity;
        var bag = services.Resolve<PlayerGachaInventorySave>();
        foreach (var stack in bag.ConsumableItems) goods[stack.Id] = goods.GetValueOrDefault(stack.Id) + stack.Quantity;
        foreach (var item in bag.GachaItemsInfos) goods[item] = item.Level + item.CurrentUpgradeValue / Math.Max(1, item.TargetUpgradeValue);
        foreach (var (id, hero) in services.Resolve<HeroesSaveContainer>().AvailableHeroes) goods[id] = hero.Level + hero.Rank - 2;   // as they come
        foreach (var mode in services.Resolve<PlayerStatisticSave>().AvailableModes) goods[mode] = 1;
        return goods;
    }

    private static Dictionary<object, double> ReadClaims(Container services)
    {
        var claims = new Dictionary<object, double>
        {
            ["rewards of the act"] = -services.Resolve<StoryModeProgressSave>().ClaimedActRewards.Count(reward => reward != Hero),
            ["owed rewards"] = services.Resolve<OwedRewardsSave>().RewardIds.Count,
            ["chests from runs"] = services.Resolve<PlayerTimeChestsSave>().TimeLootBoxInfos.Count,
            ["adverts"] = -services.Resolve<AdvertsSave>().Watched,
            ["free chests and packs of the store"] = -services.Resolve<ActionsCounterSave>().ActionsCount
                .Where(action => action.Key.EndsWith(".free") || action.Key.EndsWith("PurchaseReal")).Sum(action => action.Value),
        };
        foreach (var gift in services.Resolve<DailyRewardsSave>().DailyRewardInfos) claims[$"gift {gift.Id}"] = gift.IsComplete ? 0 : 1;
        foreach (var task in services.Resolve<DailyQuestsSave>().DailyQuests.Concat(services.Resolve<ProgressQuestsSave>().ProgressQuests))
            claims[$"task {task.Id}"] = task.IsComplete ? 1 : 0;
        return claims;
    }
}
