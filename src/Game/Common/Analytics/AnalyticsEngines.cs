using Brevane.Tarnwick.Errors;

namespace Brevane.Tarnwick.Analytics;

/// <summary>Tells all engines, in their order. One that fails changes nothing, neither for the others nor for the game.</summary>
internal sealed class AnalyticsEngines
{
    private readonly IReadOnlyList<IAnalyticsEngineProvider> _engines;
    private readonly FaultLog _faults;
    private bool _isFailing;

    public AnalyticsEngines(IReadOnlyList<IAnalyticsEngineProvider> engines, FaultLog faults)
    {
        (_engines, _faults) = (engines, faults);
        faults.Noted += fault =>
        {
            if (!_isFailing) Tell(engine => engine.LogException(fault));
        };
    }

    public void Tell(Action<IAnalyticsEngineProvider> what)
    {
        foreach (var engine in _engines)
            try
            {
                what(engine);
            }
            catch (Exception fault)
            {
                Report(engine, fault);
            }
    }

    /// <summary>Without telling the engines of it, or one that always fails would never end.</summary>
    private void Report(IAnalyticsEngineProvider engine, Exception fault)
    {
        _isFailing = true;
        try
        {
            _faults.Add(engine, fault);
        }
        finally
        {
            _isFailing = false;
        }
    }
}
