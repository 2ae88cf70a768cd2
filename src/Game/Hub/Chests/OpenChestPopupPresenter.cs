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
/// Opens chests for the player. What they hold is his, and saved, before he sees it; the chest then waits for his tap, and for whatever else he is
/// being given.
/// </summary>
internal interface IOpenChestPopupPresenter
{
    /// <summary>A chest that a loot table fills.</summary>
    /// <param name="targetById">Gives the very equipment that the table names, not any of its quality.</param>
    /// <param name="onTakeLoot">Called once the player has it, and before it is saved: what has earned it can be crossed off here.</param>
    /// <param name="isFromRun">It has a name of its own, and takes a moment to open.</param>
    void PresentOpenChestPopup(TimeLootBoxInfo chest, bool targetById = false, Action? onTakeLoot = null, bool isFromRun = false);

    /// <summary>Chests that are filled from the pools, shown as one.</summary>
    void PresentOpenChestPopup(TimeLootBoxInfo chest, LootboxTypes type, int quantity = 1, Action? onTakeLoot = null);
}

internal sealed class OpenChestPopupPresenter : IOpenChestPopupPresenter, IDisposable
{
    private const float OpenRewardDelay = 1.5f;

    private readonly ILootboxLootProvider _pools;
    private readonly ILootProvider _tables;
    private readonly ILootService _loot;
    private readonly IRewardPopupPresenter _rewards;
    private readonly TimeLootBoxSpawner _looks;
    private readonly IPopupSystem _popups;
    private readonly SignalBus _signals;
    private readonly Queue<TimeChestOpenPopupConfig> _waiting = [];
    private readonly IDisposable _subscription;

    public OpenChestPopupPresenter(
        ILootboxLootProvider pools, ILootProvider tables, ILootService loot, IRewardPopupPresenter rewards, TimeLootBoxSpawner looks,
        IPopupSystem popups, SignalBus signals)
    {
        (_pools, _tables, _loot, _rewards, _looks, _popups, _signals) = (pools, tables, loot, rewards, looks, popups, signals);
        _subscription = signals.SubscribeRx<HubPopupClosedSignal>(ShowNext);
    }

    public void PresentOpenChestPopup(TimeLootBoxInfo chest, bool targetById = false, Action? onTakeLoot = null, bool isFromRun = false) =>
        Present(chest.TimeLootBoxType, 1, _loot.GetLootReward(_tables.GetLoot(chest.LootId ?? ""), targetById), onTakeLoot, isFromRun);

    public void PresentOpenChestPopup(TimeLootBoxInfo chest, LootboxTypes type, int quantity = 1, Action? onTakeLoot = null) =>
        Present(chest.TimeLootBoxType, quantity, _pools.GetLoot(type, quantity), onTakeLoot);

    public void Dispose() => _subscription.Dispose();

    private void Present(TimeLootBoxType kind, int quantity, IReadOnlyList<IRewardModelLootInfo> loot, Action? onTakeLoot, bool isFromRun = false)
    {
        _rewards.Take(loot, onTakeLoot, isFromRun ? LootSources.Chest : LootSources.Other);
        if (loot.Count == 0) return;
        loot = [.. loot.OrderByDescending(line => line.WorthOf())];
        _waiting.Enqueue(new(
            kind, isFromRun ? LootNames.ChestOfRun : kind.NameKey(), quantity, loot, isFromRun ? OpenRewardDelay : 0,
            () => _rewards.Present(loot, () => _signals.Fire(new HubPopupClosedSignal()), _looks.Spawn(kind, isOpen: true))));
        ShowNext();
    }

    private void ShowNext()
    {
        if (_popups.GetLastWindow() is TimeChestOpenPopupConfig or RewardPopupConfig) return;
        if (_waiting.TryDequeue(out var next)) _popups.ForceShow(next);
    }
}
