using System.Collections;
using Brevane.Engine.Loop;
using Brevane.Tarnwick.Signals;
using Brevane.Toolkit.Json;
using Newtonsoft.Json;

namespace Brevane.Tarnwick.Saves;

/// <summary>Keeps the records of its scene in one text, and fills them from it.</summary>
internal sealed class SaveManager : ISaveManager, IDisposable
{
    /// <summary>A stream of changes must not put off the save for ever.</summary>
    private const double LongestDelay = 5;

    private readonly ISaveStorageService<string> _storage;
    private readonly SaveFormat _format;
    private readonly IReadOnlyList<ISave> _saves;
    private readonly ISavePostLoadHandler[] _handlers;
    private readonly Dictionary<string, IJsonValidator> _validators;
    private readonly SignalBus _signals;
    private readonly GameLoop _loop;
    private readonly IDisposable[] _subscriptions;
    private Routine? _saving;
    private double _waitingSince;
    private bool _isLoaded, _isKept = true;

    public SaveManager(
        ISaveStorageService<string> storage,
        SaveFormat format,
        IReadOnlyList<ISave> saves,
        IReadOnlyList<ISavePostLoadHandler> handlers,
        IReadOnlyList<IJsonValidator> validators,
        SignalBus signals,
        GameLoop loop)
    {
        (_storage, _format, _saves, _signals, _loop) = (storage, format, saves, signals, loop);
        _handlers = [.. handlers.OrderBy(handler => HandlerOrder.PlaceOf("OnSaveLoaded", handler.GetType()))];
        _validators = validators.ToDictionary(validator => validator.Id);
        _subscriptions =
        [
            signals.SubscribeRx<UpdateSaveSignal>(signal => Save(signal.Instant)),
            signals.SubscribeRx<UpdateSaveModeSignal>(signal => IsSaveLock = signal.IsLock),
        ];
    }

    public bool IsCurrentlySaving => _saving is { IsDone: false };

    public bool IsSaveLock { get; set; }

    public void Save(bool isInstant, bool ignoreLock = false)
    {
        if (!_isLoaded || (IsSaveLock && !ignoreLock)) return;
        if (!IsCurrentlySaving) _waitingSince = _loop.RealTime.Seconds;
        _saving?.Stop();
        if (isInstant || _loop.RealTime.Seconds - _waitingSince >= LongestDelay) Routines.RunNow(SaveRecords());
        else _saving = _loop.Routines.Start(SaveRecords(), this);
    }

    public TryResult<bool> TryLoad()
    {
        var stored = _storage.TryLoad();
        if (stored.IsFound && Fill(stored.Value).Exception is { } fault) return new TryResult<bool>(fault);

        _isLoaded = true;
        foreach (var handler in _handlers) handler.OnSaveLoaded(stored.IsFound);
        _signals.Fire(new SaveLoadedSignal(stored.IsFound));
        return stored.IsFound;
    }

    public bool Reset() => _storage.SetAside();

    /// <summary>A save still under way is finished, before the next scene reads what is stored. One that has failed gets another chance.</summary>
    public void Dispose()
    {
        foreach (var subscription in _subscriptions) subscription.Dispose();
        if (IsCurrentlySaving || !_isKept) Save(isInstant: true);
    }

    private IEnumerator SaveRecords()
    {
        var texts = new Dictionary<string, string>();
        foreach (var save in _saves)
        {
            texts[save.Id] = _format.Write(save);
            yield return null;
        }
        var text = _format.Write(texts);
        yield return null;
        var wasKept = _isKept;
        _isKept = _storage.Save(text);
        if (wasKept && !_isKept) _signals.Fire(new SaveFailedSignal());   // once, however often it fails from now on
    }

    private TryResult Fill(string text)
    {
        var read = _format.Read(text);
        if (read.Exception is { } damaged) return new TryResult(damaged);
        var texts = read.Value;
        foreach (var (id, record) in texts)
            if (Validate(id, record).Exception is { } fault) return new TryResult(fault);

        // Tried on new records first, so that a bad one at the end leaves no half of an old game behind.
        foreach (var isTrial in (ReadOnlySpan<bool>)[true, false])
            foreach (var save in _saves)
            {
                if (!texts.TryGetValue(save.Id, out var record)) continue;
                var target = isTrial ? (ISave)Activator.CreateInstance(save.GetType())! : save;
                if (_format.Fill(target, record).Exception is { } fault) return new TryResult(fault);
            }
        return default;
    }

    private TryResult Validate(string id, string? record)
    {
        if (record is null) return new TryResult(new JsonSerializationException($"The record '{id}' is empty."));
        if (!_validators.TryGetValue(id, out var validator)) return default;
        try
        {
            return validator.TryValidate(record);
        }
        catch (JsonException damaged)
        {
            return new TryResult(damaged);
        }
    }
}
