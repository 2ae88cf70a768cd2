using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A sprite that keeps its proportions in its rectangle. The object's rotation turns it, with the clock.</summary>
public sealed class Picture(ElementKit kit) : Element
{
    public Sprite? Sprite { get; set; }

    public Colour Tint { get; set; } = Colour.White;

    public bool IsLight { get; set; }

    /// <summary>Whether it is cut at its rectangle instead of being fitted into it.</summary>
    public bool Covers { get; set; }

    public bool KeepsProportions { get; set; } = true;

    /// <summary>How much of it is to be seen, from the left.</summary>
    public float Share { get; set; } = 1;

    protected internal override void Take(string property, object? value)
    {
        switch (property)
        {
            case "sprite": Sprite = value is string name ? kit.Art.Sprite(name) : null; break;
            case "tint": Tint = value is string tint ? Colour.Parse(tint) : Colour.White; break;
            case "blend": IsLight = value is "add"; break;
            case "turn": SceneObject.LocalRotation = value as float? ?? 0; break;
            default: base.Take(property, value); break;
        }
    }

    protected override void DrawSelf(QuadList quads)
    {
        if (Sprite is not { } sprite) return;
        var paint = new Paint(Tint.Fade(Frame.Alpha), Glow: IsLight);
        var room = Frame.OnCanvas;
        var size = new Vector2(room.Width, room.Height);
        if (KeepsProportions) size = Fit(new(sprite.Bounds.Width, sprite.Bounds.Height), size);
        var angle = SceneObject.LocalRotation % 360;
        if (Covers) quads.PushClip(room);
        if (angle is 0) quads.Add(Part(sprite), Part(Rect.Around(room.Centre, size.X, size.Y)), paint);
        else quads.Add(sprite, Turned(sprite.Bounds, size, room.Centre, angle), paint);
        if (Covers) quads.PopClip();
    }

    private Sprite Part(Sprite sprite) => Share < 1 ? sprite.Piece(new(0, 0, Share, 1)) : sprite;

    private Rect Part(Rect place) => place with { Width = place.Width * Share };

    private Vector2 Fit(Vector2 size, Vector2 room)
    {
        var (across, down) = (room.X / size.X, room.Y / size.Y);
        return size * (Covers ? MathF.Max(across, down) : MathF.Min(across, down));
    }

    private static Matrix3x2 Turned(Rect bounds, Vector2 size, Vector2 middle, float angle)
    {
        var place = Matrix3x2.CreateTranslation(-bounds.Centre) * Matrix3x2.CreateScale(size.X / bounds.Width, size.Y / bounds.Height);
        // Half a turn is a mirror, which can still be cut at a clip.
        place *= angle is 180 ? Matrix3x2.CreateScale(-1) : Matrix3x2.CreateRotation(float.DegreesToRadians(angle));
        return place * Matrix3x2.CreateTranslation(middle);
    }
}
