using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Chests;

/// <summary>Opens the chests that lie in a save, one each time the player comes to the hub.</summary>
internal sealed class OpenTimeChestPopupPresenter(PlayerTimeChestsSave save, IOpenChestPopupPresenter chests, SignalBus signals) : IDisposable
{
    private readonly IDisposable _subscription = signals.SubscribeRx<HubStartSignal>(() =>
    {
        if (save.TimeLootBoxInfos.FirstOrDefault() is { } chest)
            chests.PresentOpenChestPopup(
                chest, chest.TimeLootBoxType.Pool(), onTakeLoot: () => save.TimeLootBoxInfos.Remove(chest), source: LootSources.Chest);
    });

    public void Dispose() => _subscription.Dispose();
}
