using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A frame with a filled part. What is lost stays pale for a moment and then follows.</summary>
public sealed class Bar(ElementKit kit) : Element
{
    private const float Border = 7;

    private readonly Sprite _frame = kit.Art.Sprite("ui/bar-frame"), _trail = kit.Art.Sprite("ui/bar-fill-trail");
    private readonly TrailingFill _filling = new(0);
    private Sprite _fill = kit.Art.Sprite("ui/bar-fill-red");

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get => _filling.Value;
        set => _filling.Value = value;
    }

    /// <summary>Shows the value at once.</summary>
    public void Jump(float value) => _filling.Jump(value);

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
        _filling.Update(Canvas.Step);
        base.ArrangeContent(inner);
    }

    protected override void DrawSelf(QuadList quads)
    {
        var (place, paint) = (Frame.OnCanvas, Paint.Plain.Fade(Frame.Alpha));
        var scale = place.Height / _frame.Bounds.Height;
        quads.AddSlices(_frame, place, paint, scale);
        var inside = place.Grow(-Border * scale);
        if (_filling.Trail > _filling.Front) Draw(_trail, _filling.Trail);
        Draw(_fill, _filling.Front);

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
}
