namespace Brevane.Tarnwick.Loot;

/// <summary>The flight of something to a target that may move: in a bend, ever faster, and small at the end.</summary>
/// <param name="bend">How far the way leaves the straight line, on both axes.</param>
internal sealed class DroppedLootItemFlyToTargetBehaviour(Vector2 start, Vector2 target, float seconds, float bend)
{
    private const float CommonDuration = .15f, RemoveShadowDuration = .07f, MinTimeToScaleDown = .07f;
    private const float FlyAccelerationStartValue = .001f, FlyAccelerationMult = 1.1f, FramesPerSecond = 60;
    private const float Swelling = 1.2f, SmallestSize = .15f, ShrinksFrom = .7f;

    private Vector2 _lastTarget = target;
    private float _elapsed, _acceleration = FlyAccelerationStartValue, _shrinkStart = float.PositiveInfinity;

    public Vector2 Position { get; private set; }

    /// <summary>How far it has turned upright, from 0 to 1.</summary>
    public float Upright => MathF.Min(_elapsed / CommonDuration, 1);

    public float Size => float.Lerp(float.Lerp(1, Swelling, Upright), SmallestSize, Shrunk);

    public float ShadowSize => MathF.Max(0, 1 - _elapsed / RemoveShadowDuration);

    public bool IsOver => Shrunk >= 1;

    private float Shrunk => Math.Clamp((_elapsed - _shrinkStart) / MathF.Max(seconds - _shrinkStart, MinTimeToScaleDown), 0, 1);

    public void Advance(float time, Vector2 target)
    {
        _elapsed += time;
        _acceleration *= MathF.Pow(FlyAccelerationMult, time * FramesPerSecond);
        var share = _elapsed / seconds + _acceleration;
        if (share > ShrinksFrom) _shrinkStart = MathF.Min(_shrinkStart, _elapsed);
        var (step, aside) = ((target - start) / 3, target - _lastTarget + new Vector2(bend));
        Position = VectorExtensions.GetPositionOnCubicBezierCurve(start, start + step + aside, start + step * 2 + aside, target, share);
        _lastTarget = target;
    }
}
