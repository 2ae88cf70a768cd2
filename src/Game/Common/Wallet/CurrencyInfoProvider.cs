using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Wallet;

/// <summary>Keeps one currency in the save, and tells of each change, also to the same amount.</summary>
internal abstract class CurrencyInfoProviderBase(
    CurrencyType type, string id, PlayerCurrencySave save, SignalBus signals, ISceneService scenes)
    : ICurrencyInfoProvider, ISaveProvider, ISavePostLoadHandler
{
    private readonly Rx<uint> _quantity = new(0);
    private CurrencyInfo? _info;

    public CurrencyType CurrencyType => type;

    public ReadOnlyReactiveProperty<uint> QuantityRx => _quantity;

    public bool IsFilled => _info is not null;

    public uint Quantity
    {
        get => _quantity.Value;
        set
        {
            _info?.Quantity = value;
            _quantity.OnNext(value);
            RequestSave();
        }
    }

    public uint TotalQuantity
    {
        get => _info?.TotalQuantity ?? 0;
        set
        {
            _info?.TotalQuantity = value;
            RequestSave();
        }
    }

    public void OnSaveLoaded(bool success)
    {
        _info = save.CurrencyInfos.Find(info => info.CurrencyType == type);
        if (_info is null) save.CurrencyInfos.Add(_info = new() { Id = id, CurrencyType = type });
        _quantity.OnNext(_info.Quantity);
    }

    // What the player buys in the hub is kept at once; a fight has no time for it.
    private void RequestSave() =>
        signals.Fire(scenes.CurrentScene == SceneEnum.Hub ? UpdateSaveSignal.Immediately : UpdateSaveSignal.Defer);
}

internal sealed class SoftMoneyProvider(PlayerCurrencySave save, SignalBus signals, ISceneService scenes)
    : CurrencyInfoProviderBase(CurrencyType.SoftMoney, "currency.soft", save, signals, scenes), ISoftMoneyProvider;

internal sealed class HardMoneyProvider(PlayerCurrencySave save, SignalBus signals, ISceneService scenes)
    : CurrencyInfoProviderBase(CurrencyType.HardMoney, "currency.hard", save, signals, scenes), IHardMoneyProvider;

internal sealed class DailyCupProvider(PlayerCurrencySave save, SignalBus signals, ISceneService scenes)
    : CurrencyInfoProviderBase(CurrencyType.DailyQuestsCup, "currency.daily.quests.cup", save, signals, scenes), IDailyCupProvider;
