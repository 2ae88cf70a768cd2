namespace Brevane.Tarnwick.Shots;

/// <summary>One shot of an attack.</summary>
/// <param name="Delay">Seconds after the first one.</param>
/// <param name="Turns">Whether it points where it flies.</param>
/// <param name="End">Where it comes down, if it is thrown at a place.</param>
/// <param name="Orbit">If it circles.</param>
internal readonly record struct Shot(
    Vector2 Place, Vector2 Direction, float Delay = 0, bool Turns = true, Vector2? End = null, RadialMovementParameters? Orbit = null);
