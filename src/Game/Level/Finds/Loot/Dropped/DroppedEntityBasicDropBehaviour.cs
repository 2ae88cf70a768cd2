namespace Brevane.Tarnwick.Loot;

/// <summary>Lets something bounce until it lies: how far it has come, and how high it is.</summary>
internal sealed class DroppedEntityBasicDropBehaviour(DroppedEntityDropData data)
{
    private int _landings;
    private float _arcStart, _clock, _pause;

    /// <summary>Along its way.</summary>
    public float Distance { get; private set; }

    public float Height { get; private set; }

    public bool IsOver => _landings > data.MaxBounces;

    public bool IsSquashed => _pause > 0 && !IsOver;

    /// <summary>Grows by the duration of an arc with each.</summary>
    public float Elapsed => _landings * data.DurationPerBounce + (IsOver ? 0 : _clock);

    private float WidthMult => MathF.Pow(data.BounceWidthStep, _landings);

    /// <returns>Whether it has just touched the floor.</returns>
    public bool Advance(float seconds)
    {
        if (IsOver) return false;
        if (_pause > 0)
        {
            _pause -= seconds * data.BehaviourSpeed;
            return false;
        }
        _clock += Gain(seconds);
        var share = MathF.Min(_clock / data.DurationPerBounce, 1);
        Distance = _arcStart + data.FirstArc.X * share / (WidthMult * data.EntityWeight);
        Height = data.FirstArc.Y * MathF.Pow(data.BounceHeightStep, _landings) / data.EntityWeight * MathF.Sin(MathF.PI * share);
        if (share < 1) return false;
        Land();
        return true;
    }

    /// <summary>Lays it down where it is.</summary>
    public void End() => (_landings, Height) = (data.MaxBounces + 1, 0);

    // The longer an arc has lasted, the faster it goes on: things fall faster than they rise.
    private float Gain(float seconds) =>
        seconds * data.BehaviourSpeed * data.EntityWeight * WidthMult * data.SpeedMultAfterBounce
        + MathF.Sin(MathF.PI * seconds * MathF.Min(_clock / data.DurationPerBounce, 1));

    private void Land()
    {
        (_arcStart, _clock, Height, _pause) = (Distance, 0, 0, data.DeformationWaitTime);
        _landings++;
    }
}
