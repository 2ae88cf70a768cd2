using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Chests;

/// <summary>
/// Opens chests for the player. What they hold is his, and saved, before he sees the first of them; one after the other then waits for his
/// tap, and for whatever else he is being given.
/// </summary>
internal interface IOpenChestPopupPresenter
{
    /// <summary>A chest that a loot table fills.</summary>
    /// <param name="targetById">Gives the very equipment that the table names, not any of its quality.</param>
    /// <param name="onTakeLoot">Called once the player has it, and before it is saved: what has earned it can be crossed off here.</param>
    /// <param name="source">Where it comes from, for the records.</param>
    /// <param name="nameKey">What it is called, if not by its kind.</param>
    void PresentOpenChestPopup(
        TimeLootBoxInfo chest, bool targetById = false, Action? onTakeLoot = null, string source = LootSources.Other, string? nameKey = null);

    /// <summary>Chests that are filled from the pools, shown as one.</summary>
    /// <param name="source">Where it comes from, for the records.</param>
    void PresentOpenChestPopup(
        TimeLootBoxInfo chest, LootboxTypes type, int quantity = 1, Action? onTakeLoot = null, string source = LootSources.Other);
}

internal sealed class OpenChestPopupPresenter : IOpenChestPopupPresenter, IDisposable
{
    private readonly ILootboxLootProvider _pools;
    private readonly ILootProvider _tables;
    private readonly ILootService _loot;
    private readonly IRewardPopupPresenter _rewards;
    private readonly IPopupSystem _popups;
    private readonly SignalBus _signals;
    private readonly Queue<TimeChestOpenPopupConfig> _waiting = [];
    private readonly IDisposable _subscription;

    public OpenChestPopupPresenter(
        ILootboxLootProvider pools, ILootProvider tables, ILootService loot, IRewardPopupPresenter rewards, IPopupSystem popups, SignalBus signals)
    {
        (_pools, _tables, _loot, _rewards, _popups, _signals) = (pools, tables, loot, rewards, popups, signals);
        _subscription = signals.SubscribeRx<HubPopupClosedSignal>(ShowNext);
    }

    public void PresentOpenChestPopup(
        TimeLootBoxInfo chest, bool targetById = false, Action? onTakeLoot = null, string source = LootSources.Other, string? nameKey = null) =>
        Present(chest.TimeLootBoxType, 1, _loot.GetLootReward(_tables.GetLoot(chest.LootId ?? ""), targetById), onTakeLoot, source, nameKey);

    public void PresentOpenChestPopup(
        TimeLootBoxInfo chest, LootboxTypes type, int quantity = 1, Action? onTakeLoot = null, string source = LootSources.Other) =>
        Present(chest.TimeLootBoxType, quantity, _pools.GetLoot(type, quantity), onTakeLoot, source);

    public void Dispose() => _subscription.Dispose();

    private void Present(
        TimeLootBoxType kind, int quantity, IReadOnlyList<IRewardModelLootInfo> loot, Action? onTakeLoot, string source, string? nameKey = null)
    {
        _rewards.Take(loot, onTakeLoot, source);
        if (loot.Count == 0) return;
        _waiting.Enqueue(new(kind, nameKey ?? kind.NameKey(), quantity, [.. loot.OrderBy(WorthOf)], Finish, SkipAll));
        ShowNext();
    }

    private void ShowNext()
    {
        if (_popups.GetLastWindow() is TimeChestOpenPopupConfig or RewardPopupConfig) return;
        if (_waiting.TryDequeue(out var next)) _popups.ForceShow(next);
    }

    /// <summary>What the player has seen one by one comes together at the end, unless it was only one thing. A hero comes in person.</summary>
    private void Finish(IReadOnlyList<IRewardModelLootInfo> loot)
    {
        if (loot.Count > 1 || loot is [{ LootRewardModel: IHeroRewardModel }]) Show(loot);
        else Close();
    }

    /// <summary>Who skips one of many chests wants to see none of them open, but all that was in them.</summary>
    private void SkipAll(IReadOnlyList<IRewardModelLootInfo> loot)
    {
        var all = loot.Concat(_waiting.SelectMany(chest => chest.Reward)).Merge().OrderBy(WorthOf).ToList();
        _waiting.Clear();
        Show(all);
    }

    private void Show(IReadOnlyList<IRewardModelLootInfo> loot) => _rewards.Present([.. loot.Reverse()], Close);

    private void Close() => _signals.Fire(new HubPopupClosedSignal());

    /// <summary>The best comes last: equipment after all else, the higher its rank the later, and then a hero.</summary>
    private static int WorthOf(IRewardModelLootInfo line) =>
        line.RankOf() + line.LootRewardModel switch { IHeroRewardModel => 2, IEquipmentBalanceModel => 1, _ => 0 } * (int)QualityType.Legendary;
}
