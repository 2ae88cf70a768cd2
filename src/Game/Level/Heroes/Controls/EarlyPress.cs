using Brevane.Engine.Loop;

namespace Brevane.Tarnwick.Heroes;

/// <summary>A button that is held, or was pressed a moment too early: that still counts.</summary>
internal sealed class EarlyPress(LoopClock time)
{
    private const double Patience = .1;

    private double _until;

    public bool IsHeld { get; private set; }

    public bool IsWaiting => time.Seconds <= _until;

    public void Press() => (IsHeld, _until) = (true, time.Seconds + Patience);

    public void Release() => IsHeld = false;

    /// <summary>Uses a press up, so that it causes one thing only.</summary>
    public void Take() => _until = 0;
}
