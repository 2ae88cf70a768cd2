using Brevane.Tarnwick.Data.Models.IngameTexts;

namespace Brevane.Tarnwick.IngameTexts;

/// <summary>What a number looks like at one moment of its life.</summary>
/// <param name="Offset">From where it appeared.</param>
/// <param name="Rotation">In degrees.</param>
internal readonly record struct IngameTextLook(Vector2 Offset, float Scale, float Alpha, float Rotation);

/// <summary>
/// Plays the modules of a lifecycle: each begins when those before it that are waited for are over, and what it has changed stays so. It keeps
/// nothing of a number, so all of a kind share one.
/// </summary>
internal sealed class IngameTextLifecycle
{
    private readonly IngameTextLifecycleBaseModuleModel[] _modules;
    private readonly float[] _starts;

    public IngameTextLifecycle(IngameTextLifecycleModel model)
    {
        _modules = [.. model.Modules];
        _starts = new float[_modules.Length];
        var start = 0f;
        for (var index = 0; index < _modules.Length; index++)
        {
            _starts[index] = start;
            Seconds = MathF.Max(Seconds, start + _modules[index].TotalDuration);
            if (_modules[index].IsAwaitable) start += _modules[index].TotalDuration;
        }
    }

    /// <summary>Until all modules are over.</summary>
    public float Seconds { get; }

    /// <param name="age">In seconds.</param>
    /// <param name="isOther">Takes the second way where a module has two.</param>
    public IngameTextLook At(float age, bool isOther)
    {
        var look = new IngameTextLook(default, 1, 1, 0);
        for (var index = 0; index < _modules.Length && age >= _starts[index]; index++)
        {
            var (module, time) = (_modules[index], TimeIn(index, age));
            look = module switch
            {
                IngameTextLifecycleMoveModuleModel move => look with { Offset = look.Offset + OffsetOf(move, time, isOther) },
                IngameTextLifecycleScaleModuleModel scale => look with { Scale = scale.CurveScaling.At(time) },
                IngameTextLifecycleFadeModuleModel fade => look with { Alpha = fade.FadeCurve.At(time) },
                IngameTextLifecycleRotateModuleModel turn => look with { Rotation = turn.CurveRotationZ.At(time) },
                _ => look,
            };
        }
        return look;
    }

    /// <summary>From 0 to 1. A module without duration is over at once.</summary>
    private float TimeIn(int index, float age) =>
        _modules[index].TotalDuration == 0 ? 1 : Math.Clamp((age - _starts[index]) * _modules[index].CurveEvaluationTimeMult, 0, 1);

    private static Vector2 OffsetOf(IngameTextLifecycleMoveModuleModel move, float time, bool isOther) =>
        isOther && move is { IsRandomBetweenTwoCurves: true, AltCurveOffsetX: { } x, AltCurveOffsetY: { } y }
            ? new(x.At(time), y.At(time))
            : new(move.CurveOffsetX.At(time), move.CurveOffsetY.At(time));
}
