namespace Brevane.Tarnwick.Loot;

/// <summary>How a dropped thing bounces: in arcs, of which each is shorter and lower than the one before.</summary>
internal sealed record DroppedEntityDropData
{
    /// <summary>What is heavy flies less far and less high, and gets it over sooner.</summary>
    public float EntityWeight { get; init; } = 1;

    public float DurationPerBounce { get; init; } = 1;

    /// <summary>How many times shorter each arc is.</summary>
    public float BounceWidthStep { get; init; } = 2;

    /// <summary>What is left of the height.</summary>
    public float BounceHeightStep { get; init; } = .35f;

    public float SpeedMultAfterBounce { get; init; } = .7f;

    /// <summary>How often it leaves the floor again.</summary>
    public int MaxBounces { get; init; } = 1;

    public float BehaviourSpeed { get; init; } = 2;

    /// <summary>Length and height of the first arc.</summary>
    public Vector2 FirstArc { get; init; } = new(MathF.PI / 3, 1.3f);

    /// <summary>How far from its start it comes to rest.</summary>
    public float Reach => Enumerable.Range(0, MaxBounces + 1).Sum(arc => FirstArc.X / MathF.Pow(BounceWidthStep, arc)) / EntityWeight;

    /// <summary>How long it lies squashed at each landing.</summary>
    public float DeformationWaitTime { get; init; } = .05f;

    /// <summary>What is left of its shadow at the height of 1.</summary>
    public float ShadowMinScale { get; init; } = .4f;

    /// <summary>By which it turns on its way. Thrown to the right, it turns the other way round.</summary>
    public DropStep[] Turns { get; init; } = [];

    /// <summary>By which it grows and shrinks on its way.</summary>
    public DropStep[] Sizes { get; init; } = [];
}

/// <summary>A glide from one value to another.</summary>
internal readonly record struct DropStep(float From, float To, float Seconds, float StartDelay = 0)
{
    /// <summary>Where a row of steps stands after so many seconds. Each waits for the one before.</summary>
    public static float At(ReadOnlySpan<DropStep> steps, float seconds, float without)
    {
        var value = steps.IsEmpty ? without : steps[0].From;
        foreach (var step in steps)
        {
            if (seconds < step.StartDelay) break;
            seconds -= step.StartDelay;
            value = float.Lerp(step.From, step.To, Math.Clamp(seconds / step.Seconds, 0, 1));
            seconds -= step.Seconds;
            if (seconds < 0) break;
        }
        return value;
    }
}
