using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A sprite that keeps its proportions in its rectangle. The object's rotation turns it, with the clock.</summary>
public sealed class Picture(ElementKit kit) : Element
{
    private float _spin;   // degrees a second

    public Sprite? Sprite { get; set; }

    public Colour Tint { get; set; } = Colour.White;

    public bool IsLight { get; set; }

    public bool KeepsProportions { get; set; } = true;

    protected internal override void Take(string property, object? value)
    {
        switch (property)
        {
            case "sprite": Sprite = value is string name ? kit.Art.Sprite(name) : null; break;
            case "tint": Tint = value is string tint ? Colour.Parse(tint) : Colour.White; break;
            case "blend": IsLight = value is "add"; break;
            case "spin": _spin = value as float? ?? 0; break;
            case "turn": SceneObject.LocalRotation = value as float? ?? 0; break;
            default: base.Take(property, value); break;
        }
    }

    protected override void ArrangeContent(in Frame inner)
    {
        if (_spin != 0) SceneObject.LocalRotation += _spin * Canvas.Step;
        base.ArrangeContent(inner);
    }

    protected override void DrawSelf(QuadList quads)
    {
        if (Sprite is not { } sprite) return;
        var paint = new Paint(Tint.Fade(Frame.Alpha), Glow: IsLight);
        var room = Frame.OnCanvas;
        var size = new Vector2(room.Width, room.Height);
        var whole = new Vector2(sprite.Whole.Width, sprite.Whole.Height);
        var scale = KeepsProportions ? new Vector2(Fit(whole, size)) : size / whole;
        var place = Matrix3x2.CreateTranslation(-sprite.Whole.Centre) * Matrix3x2.CreateScale(scale);
        // Half a turn is a mirror, which can still be cut at a clip.
        var angle = SceneObject.LocalRotation % 360;
        if (angle is 180) place *= Matrix3x2.CreateScale(-1);
        else if (angle != 0) place *= Matrix3x2.CreateRotation(float.DegreesToRadians(angle));
        quads.Add(sprite, place * Matrix3x2.CreateTranslation(room.Centre), paint);
    }

    private static float Fit(Vector2 size, Vector2 room) => MathF.Min(room.X / size.X, room.Y / size.Y);
}
