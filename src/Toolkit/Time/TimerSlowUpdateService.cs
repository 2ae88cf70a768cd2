using Brevane.Engine.Loop;
using R3;

namespace Brevane.Toolkit;

/// <summary>Has work that needs a connection, and tries it anew from time to time.</summary>
public interface ITimerSlowUpdateObserver
{
    bool CheckInvokeCondition();

    /// <param name="isConnectable">What <see cref="CheckInvokeCondition"/> has just said.</param>
    void InvokeConnectable(bool isConnectable);
}

public interface ITimerSlowUpdateService
{
    void StartService();

    void StopService();
}

/// <summary>Asks its observers every half minute of real time. One that fails does not keep the others waiting.</summary>
public sealed class TimerSlowUpdateService : ITimerSlowUpdateService, IDisposable
{
    private static readonly TimeSpan Interval = TimeSpan.FromSeconds(30);

    private readonly IReadOnlyList<ITimerSlowUpdateObserver> _observers;
    private readonly IExceptionHandler _faults;
    private readonly GameLoop _loop;
    private IDisposable? _intervalUpdate;

    public TimerSlowUpdateService(IReadOnlyList<ITimerSlowUpdateObserver> observers, IExceptionHandler faults, GameLoop loop)
    {
        (_observers, _faults, _loop) = (observers, faults, loop);
        StartService();
    }

    public void StartService()
    {
        StopService();
        _intervalUpdate = Observable.Interval(Interval, _loop.RealTime).Subscribe(_ => InvokeAll());
    }

    public void StopService() => _intervalUpdate?.Dispose();

    public void Dispose() => StopService();

    public void InvokeAll()
    {
        foreach (var observer in _observers)
        {
            try
            {
                observer.InvokeConnectable(observer.CheckInvokeCondition());
            }
            catch (Exception fault)
            {
                _faults.Handle(fault, suppress: true);
            }
        }
    }
}
