using Brevane.Engine.Loop;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Saves;

/// <summary>Keeps the records of its scene in one text, and fills them from it.</summary>
internal sealed class SaveManager : ISaveManager, IDisposable
{
    /// <summary>In real seconds. A stream of changes must not put off the save for ever.</summary>
    private const double Delay = .5, LongestDelay = 5;

    private readonly ISaveStorageService<string> _storage;
    private readonly SaveFormat _format;
    private readonly SaveReader _reader;
    private readonly IReadOnlyList<ISave> _saves;
    private readonly ISavePostLoadHandler[] _handlers;
    private readonly IExceptionHandler _exceptions;
    private readonly SignalBus _signals;
    private readonly GameLoop _loop;
    private readonly IDisposable[] _subscriptions;
    private double _firstRequest, _lastRequest;
    private bool _isRequested, _isAtOnce, _hasFailed;

    /// <summary>On its way to the disk, or not accepted there.</summary>
    private Lazy<string>? _unkept;

    public SaveManager(
        ISaveStorageService<string> storage,
        SaveFormat format,
        SaveReader reader,
        IReadOnlyList<ISave> saves,
        IReadOnlyList<ISavePostLoadHandler> handlers,
        IExceptionHandler exceptions,
        SignalBus signals,
        GameLoop loop)
    {
        (_storage, _format, _reader, _saves, _exceptions, _signals, _loop) = (storage, format, reader, saves, exceptions, signals, loop);
        _handlers = [.. handlers.OrderBy(handler => HandlerOrder.PlaceOf("OnSaveLoaded", handler.GetType()))];
        _subscriptions =
        [
            signals.SubscribeRx<UpdateSaveSignal>(signal => Save(signal.Instant)),
            signals.SubscribeRx<UpdateSaveModeSignal>(signal => IsSaveLock = signal.IsLock),
        ];
    }

    public bool IsLoaded { get; private set; }

    public bool IsCurrentlySaving => _isRequested || _unkept is not null;

    /// <summary>What was asked for before is still kept, but at once: later on the records say what must not be.</summary>
    public bool IsSaveLock
    {
        get;
        set => (field, _isAtOnce) = (value, _isAtOnce || value);
    }

    public void Save(bool isInstant, bool ignoreLock = false)
    {
        if (!IsLoaded || (IsSaveLock && !ignoreLock)) return;
        _lastRequest = _loop.RealTime.Seconds;
        if (_isRequested)
        {
            _isAtOnce |= isInstant;
            return;
        }
        (_isRequested, _isAtOnce, _firstRequest) = (true, isInstant, _lastRequest);
        _loop.Forget(SaveWhenDue());
    }

    public TryResult<bool> TryLoad(SaveCopy copy = SaveCopy.Newest)
    {
        IsLoaded = _isRequested = false;
        var stored = copy == SaveCopy.Earlier ? _storage.TryLoadEarlier() : _storage.TryLoad();
        if ((stored.Exception ?? _reader.Fill(_saves, stored.Value, copy == SaveCopy.Mended).Exception) is { } fault) return new(fault);

        IsLoaded = true;
        if (TellHandlers(stored.Value.IsFound, copy == SaveCopy.Mended) is { } failed)
        {
            IsLoaded = _isRequested = false;
            return new(failed);
        }
        _signals.Fire(new SaveLoadedSignal(stored.Value.IsFound));
        return stored.Value.IsFound;
    }

    public bool Reset() => _storage.SetAside();

    /// <summary>What is due is kept before the next scene reads it. What the disk has not accepted gets another chance.</summary>
    public void Dispose()
    {
        foreach (var subscription in _subscriptions) subscription.Dispose();
        if (_isRequested) _unkept = TakeText();
        if (_unkept is { } text) _storage.Save(text.Value);
        IsLoaded = false;
    }

    private async Task SaveWhenDue()
    {
        do await _loop.EndOfFrame();
        while (_isRequested && !IsDue());
        if (!_isRequested) return;   // the scene has ended, or is read anew

        var text = _unkept = TakeText();
        var isKept = await _storage.SaveSoon(text);
        if (isKept && _unkept == text) _unkept = null;
        if (_format.Fault is { } fault)
        {
            _exceptions.Handle(fault, suppress: true);
            isKept = false;
        }
        if (!isKept && !_hasFailed) _signals.Fire(new SaveFailedSignal());   // once, however often it fails from now on
        _hasFailed = !isKept;
    }

    private bool IsDue() => _isAtOnce || _loop.RealTime.Seconds is var now && (now - _lastRequest >= Delay || now - _firstRequest >= LongestDelay);

    private Lazy<string> TakeText()
    {
        _isRequested = false;
        return _format.Take(_saves);
    }

    /// <summary>All of them hear of the save, whichever fails.</summary>
    /// <param name="isLastChance">There is no other save to try, so a fault is told, and the rest has to do.</param>
    private Exception? TellHandlers(bool isFound, bool isLastChance)
    {
        Exception? first = null;
        foreach (var handler in _handlers)
            try
            {
                handler.OnSaveLoaded(isFound);
            }
            catch (Exception fault)
            {
                if (isLastChance) _exceptions.Handle(fault);
                else first ??= fault;
            }
        return first;
    }
}
