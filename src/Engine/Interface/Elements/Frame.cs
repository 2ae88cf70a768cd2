using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>Where an element lies on the canvas.</summary>
/// <param name="Size">Its size in its own units, in which its children are placed.</param>
/// <param name="Scale">How large such a unit is on the canvas.</param>
public readonly record struct Frame(Vector2 Corner, Vector2 Size, Vector2 Scale, float Alpha = 1)
{
    public Rect OnCanvas => new(Corner.X, Corner.Y, Size.X * Scale.X, Size.Y * Scale.Y);

    public bool IsVisible => Alpha > 0 && Scale.X > 0 && Scale.Y > 0;

    /// <summary>A place within it as the canvas sees it.</summary>
    public Vector2 ToCanvas(Vector2 place) => Corner + place * Scale;

    internal Frame InUnitsOf(float unit) => this with { Size = Size / unit, Scale = Scale * unit };
}
