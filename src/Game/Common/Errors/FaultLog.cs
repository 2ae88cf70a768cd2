using System.Runtime.ExceptionServices;

namespace Brevane.Tarnwick.Errors;

/// <summary>Knows of everything that has gone wrong since the game began.</summary>
/// <param name="tell">Without it a fault reaches whoever caused it, as tests want it.</param>
internal sealed class FaultLog(Action<object, Exception>? tell)
{
    public event Action<Exception>? Noted;

    /// <summary>Told of the faults that nobody has caught.</summary>
    public event Action<Exception>? Escaped;

    /// <summary>Why the last scene could not begin, for the next one to tell.</summary>
    public Exception? SceneFault { get; set; }

    /// <summary>For what has failed on its own and cannot go on.</summary>
    public void AddEscaped(object source, Exception fault)
    {
        if (source is Scene) SceneFault = fault;
        Add(source, fault);
        Escaped?.Invoke(fault);
    }

    /// <summary>For what its cause can live with.</summary>
    public void Add(object source, Exception fault)
    {
        if (tell is null) ExceptionDispatchInfo.Throw(fault);
        tell(source, fault);
        Noted?.Invoke(fault);
    }
}
