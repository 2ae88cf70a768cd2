using Brevane.Engine.Animation;

namespace Brevane.Tarnwick.Data.Models.IngameTexts;

/// <summary>How a number that rises from a hit lives and goes: its modules, one after the other.</summary>
public sealed record IngameTextLifecycleModel(params IReadOnlyList<IngameTextLifecycleBaseModuleModel> Modules);

/// <summary>Changes one thing about the text. Curves run from 0 to 1, however long it takes.</summary>
public abstract record IngameTextLifecycleBaseModuleModel
{
    /// <summary>The next module waits for the end of this one.</summary>
    public bool IsAwaitable { get; init; } = true;

    public float TotalDuration { get; init; } = 1;

    public float CurveEvaluationTimeMult => TotalDuration > 0 ? 1 / TotalDuration : 1;
}

public sealed record IngameTextLifecycleDelayModuleModel : IngameTextLifecycleBaseModuleModel;

public sealed record IngameTextLifecycleFadeModuleModel(Curve FadeCurve) : IngameTextLifecycleBaseModuleModel;

/// <summary>Moves away from where the text began; with a second way, each text takes one of the two.</summary>
public sealed record IngameTextLifecycleMoveModuleModel(Curve CurveOffsetX, Curve CurveOffsetY) : IngameTextLifecycleBaseModuleModel
{
    public bool IsRandomBetweenTwoCurves { get; init; }

    public Curve? AltCurveOffsetX { get; init; }

    public Curve? AltCurveOffsetY { get; init; }
}

/// <summary>Turns by degrees.</summary>
public sealed record IngameTextLifecycleRotateModuleModel(Curve CurveRotationZ) : IngameTextLifecycleBaseModuleModel;

public sealed record IngameTextLifecycleScaleModuleModel(Curve CurveScaling) : IngameTextLifecycleBaseModuleModel;
