/*
 * Provides small services for the container tests: rooms that log their life, and records that
 * need one another in ways that can or cannot be met.
 */
namespace Brevane.Engine.Composition.Tests;

public interface IRoom;

public interface IWarm;

/// <summary>Notes when it is made, goes to work and ends.</summary>
public abstract class Room : IRoom, IDisposable
{
    private readonly List<string> _log;

    protected Room(List<string> log)
    {
        _log = log;
        // Writes the name of the actual class. As arguments are made before the constructor runs,
        // a needed room is logged before the one that needs it.
        _log.Add(GetType().Name);
    }

    /// <summary>
    /// Room itself is not IInitializable; Hall and Kitchen declare it and get their method from
    /// here.
    /// </summary>
    public void Initialize() => _log.Add($"start {GetType().Name}");

    public void Dispose() => _log.Add($"end {GetType().Name}");
}

public sealed class Hall(List<string> log) : Room(log), IInitializable;

public sealed class Kitchen(List<string> log) : Room(log), IWarm, IInitializable;

public sealed class Cellar(List<string> log, Kitchen above) : Room(log)
{
    public Kitchen Above => above;
}

public sealed record Oven(IRoom Place);

/// <summary>
/// Moat and Drawbridge each need the other at once, so neither can be made first.
/// </summary>
public sealed record Moat(Drawbridge Above);

public sealed record Drawbridge(Moat Below);

public sealed record Lamp(Lazy<Switch> Switch);

public sealed record Switch(Lamp Lamp);

public sealed class Ghost : IDisposable
{
    public void Dispose() => throw new TimeoutException("boo");
}
