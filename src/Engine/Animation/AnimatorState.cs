namespace Brevane.Engine.Animation;

/// <summary>One thing that a figure can be seen to do.</summary>
/// <param name="Name">The state's name in the rules, as "Attack".</param>
/// <param name="Trigger">What leads into it from every other state.</param>
/// <param name="Clip">The clip that it plays. A figure without it plays the first that it has of <paramref name="Others"/>.</param>
public sealed record AnimatorState(string Name, string Trigger, string Clip, params string[] Others)
{
    /// <summary>Waits until the running clip is over, if that does not loop. Otherwise it comes at once.</summary>
    public bool IsPatient { get; init; }

    /// <summary>No trigger leads out of it again.</summary>
    public bool IsLast { get; init; }

    /// <summary>The factor of the animator that sets its speed.</summary>
    public string? Speed { get; init; }

    /// <summary>Until this event of the clip another factor sets the speed: an attack is announced at a pace of its own.</summary>
    public (string Event, string Factor)? Until { get; init; }

    /// <summary>Where it leads when it is over and no trigger waits. Without one it holds its last picture.</summary>
    public string? Next { get; init; }
}
