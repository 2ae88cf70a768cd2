using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui;

/// <summary>For those who look for slow frames: writes on a label how long they take on average. No scene has one.</summary>
internal sealed class FPSDisplay : SceneComponent
{
    private const double Smoothing = .1;

    [Inject] private readonly TimeProvider _clock = null!;

    private double _deltaTime;
    private long _last;

    protected override void OnCreated() => _last = _clock.GetTimestamp();

    protected override void Animate()
    {
        var now = _clock.GetTimestamp();
        _deltaTime += (_clock.GetElapsedTime(_last, now).TotalSeconds - _deltaTime) * Smoothing;
        _last = now;
        if (_deltaTime > 0) SceneObject.Get<Label>().Write(FormattableString.Invariant($"{_deltaTime * 1000:0.0} ms ({1 / _deltaTime:0} fps)"));
    }
}
