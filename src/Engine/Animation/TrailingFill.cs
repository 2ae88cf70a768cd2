namespace Brevane.Engine.Animation;

/// <summary>How full a bar looks. It follows its value almost at once, and leaves a trail that follows only then, and slowly.</summary>
public sealed class TrailingFill(float value)
{
    private const float FrontSeconds = .1f, TrailSeconds = .75f;

    private float _frontStart = value, _trailStart = value, _age;

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get;
        set
        {
            if (value == field) return;
            (field, _frontStart, _trailStart, _age) = (value, Front, Trail, 0);
        }
    } = value;

    public float Front { get; private set; } = value;

    public float Trail { get; private set; } = value;

    /// <summary>Shows a value at once.</summary>
    public void Jump(float to) => Value = Front = Trail = to;

    public void Update(float seconds)
    {
        if (Front == Value && Trail == Value) return;
        _age += seconds;
        Front = float.Lerp(_frontStart, Value, Math.Clamp(_age / FrontSeconds, 0, 1));
        Trail = float.Lerp(_trailStart, Value, Math.Clamp((_age - FrontSeconds) / TrailSeconds, 0, 1));
    }
}
