using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Hud;

/// <summary>Shows around a held button to where it has been dragged.</summary>
internal sealed class AimRing : Element
{
    private const float Radius = 100, ThumbRadius = 30;

    private Sprite _ring, _thumb;

    /// <summary>From the middle of the button.</summary>
    public Vector2 Drag { get; set; }

    protected override void DrawSelf(QuadList quads)
    {
        var middle = Frame.OnCanvas.Centre;
        var thumb = middle + Drag * MathF.Min(1, Radius / MathF.Max(Drag.Length(), 1));
        quads.Add(_ring, Rect.Around(middle, 2 * Radius, 2 * Radius), Paint.Plain);
        quads.Add(_thumb, Rect.Around(thumb, 2 * ThumbRadius, 2 * ThumbRadius), Paint.Plain);
    }

    [Inject]
    private void Dress(ArtLibrary art) => (_ring, _thumb) = (art.Sprite("ui/joystick-base"), art.Sprite("ui/joystick-knob"));
}
