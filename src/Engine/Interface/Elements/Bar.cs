using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A frame with a filled part. What is lost stays pale for a moment and then follows.</summary>
public sealed class Bar(ElementKit kit) : Element
{
    private const float FillTime = .1f, TrailTime = .75f, Border = 7;

    private readonly Sprite _frame = kit.Art.Sprite("ui/bar-frame"), _trail = kit.Art.Sprite("ui/bar-fill-trail");
    private Sprite _fill = kit.Art.Sprite("ui/bar-fill-red");
    private float _shown, _trailing;

    /// <summary>From 0 to 1.</summary>
    public float Value { get; set; }

    /// <summary>Shows the value at once.</summary>
    public void Jump(float value) => Value = _shown = _trailing = value;

    protected internal override void Take(string property, object? value)
    {
        switch (property)
        {
            case "fill": _fill = kit.Art.Sprite($"ui/bar-fill-{value}"); break;
            case "now": Jump(value as float? ?? 0); break;
            default: base.Take(property, value); break;
        }
    }

    protected override void ArrangeContent(in Frame inner)
    {
        _shown = Near(_shown, Value, Canvas.Step / FillTime);
        _trailing = _shown >= _trailing ? _shown : Near(_trailing, _shown, Canvas.Step / TrailTime);
        base.ArrangeContent(inner);
    }

    protected override void DrawSelf(QuadList quads)
    {
        var (place, paint) = (Frame.OnCanvas, Paint.Plain.Fade(Frame.Alpha));
        var scale = place.Height / _frame.Bounds.Height;
        quads.AddSlices(_frame, place, paint, scale);
        var inside = place.Grow(-Border * scale);
        if (_trailing > _shown) Draw(_trail, _trailing);
        Draw(_fill, _shown);

        // A part that is narrower than its own round ends is cut, not squeezed.
        void Draw(in Sprite sprite, float share)
        {
            if (share <= 0) return;
            var width = inside.Width * MathF.Min(share, 1);
            quads.PushClip(inside with { Width = width });
            quads.AddSlices(sprite, inside with { Width = MathF.Max(width, inside.Height) }, paint, inside.Height / sprite.Bounds.Height);
            quads.PopClip();
        }
    }

    private static float Near(float from, float to, float most) => from + Math.Clamp(to - from, -most, most);
}
