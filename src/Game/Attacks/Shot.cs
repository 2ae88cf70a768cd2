using System.Numerics;

namespace Brevane.Tarnwick.Attacks;

/// <summary>One shot of an attack.</summary>
/// <param name="Delay">Seconds after the first one.</param>
/// <param name="Turns">Whether it points where it flies.</param>
internal readonly record struct Shot(Vector2 Place, Vector2 Direction, float Delay = 0, bool Turns = true);
