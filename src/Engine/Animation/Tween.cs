using Brevane.Engine.Ecs;
using Brevane.Engine.Loop;

namespace Brevane.Engine.Animation;

/// <summary>Changes that follow each other over time.</summary>
public sealed class Tween
{
    private readonly List<Step> _steps = [];
    private readonly LoopClock _clock;
    private readonly double _start;
    private float _length;
    private Action? _onEnd;

    internal Tween(object target, LoopClock clock)
    {
        (Target, _clock) = (target, clock);
        _start = clock.Seconds;
    }

    public object Target { get; }

    public bool IsRunning { get; private set; } = true;

    /// <summary>Adds a step after all others.</summary>
    /// <param name="set">Gets the share of the way, from 0 to 1, the last time exactly 1.</param>
    public Tween Then(float seconds, Action<float> set, Ease ease = Ease.Out) => Add(seconds, null, set, ease);

    /// <summary>Adds a step from what a value is then to another.</summary>
    public Tween Then(float seconds, Func<float> get, float to, Action<float> set, Ease ease = Ease.Out)
    {
        var from = 0f;
        return Add(seconds, () => from = get(), share => set(from + (to - from) * share), ease);
    }

    public Tween Wait(float seconds)
    {
        _length += seconds;
        return this;
    }

    /// <summary>Does something after all steps so far.</summary>
    public Tween Do(Action action) => Add(0, null, _ => action(), Ease.Linear);

    /// <summary>Told when all steps are done, but not when the tween is killed.</summary>
    public Tween OnEnd(Action action)
    {
        _onEnd += action;
        return this;
    }

    public void Kill() => IsRunning = false;

    internal void Advance()
    {
        if (Target is IDestroyable { IsDestroyed: true }) Kill();
        var time = (float)(_clock.Seconds - _start);
        for (var index = 0; index < _steps.Count && IsRunning; index++) _steps[index].Advance(time);
        if (!IsRunning || time < _length) return;
        IsRunning = false;
        _onEnd?.Invoke();
    }

    private Tween Add(float seconds, Action? begin, Action<float> set, Ease ease)
    {
        _steps.Add(new(_length, seconds, begin, set, ease));
        _length += seconds;
        return this;
    }

    private sealed class Step(float start, float seconds, Action? begin, Action<float> set, Ease ease)
    {
        private bool _hasBegun, _hasEnded;

        public void Advance(float time)
        {
            if (_hasEnded || time < start) return;
            if (!_hasBegun) begin?.Invoke();
            _hasBegun = true;
            _hasEnded = time >= start + seconds;
            set(_hasEnded ? 1 : ease.At((time - start) / seconds));
        }
    }
}
