using System.Numerics;

namespace Brevane.Engine.Interface;

/// <summary>A screen, or a piece that many screens share.</summary>
/// <param name="Kind">Of its outermost element.</param>
/// <param name="Scales">Whether it grows as a whole with its width.</param>
/// <param name="Template">What the code builds in its place, with the piece in it.</param>
/// <param name="Press">The sound of a press, if it can be pressed.</param>
/// <param name="Over">The screen that stays visible below it.</param>
/// <param name="States">For each state the changed values by element; * is the whole piece.</param>
internal sealed record PiecePlan(
    string Kind, Vector2 Size, bool Scales, string? Template, string? Press, ButtonRole Role, string? Over, Dictionary<string, object?> Parameters, ElementPlan[] Elements,
    Dictionary<string, Dictionary<string, Dictionary<string, object?>>> States);
