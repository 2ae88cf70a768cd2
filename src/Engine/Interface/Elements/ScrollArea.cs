using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>Shows a part of what is too large for it. The wheel, a drag or the focus brings the rest into view.</summary>
public class ScrollArea(ElementKit kit) : Mask
{
    private const float Least = 8, WheelWay = 90, Glide = .25f, BarWidth = 6, BarTime = 1;

    private Vector2 _wanted;
    private float _barTime;

    /// <summary>What was scrolled out at the left and at the top.</summary>
    public Vector2 Scrolled { get; private set; }

    public bool CanScroll { get; set; } = true;

    /// <summary>How much more there is than it can show.</summary>
    public Vector2 Rest => new(RestOf(Extent.X - Room.X), RestOf(Extent.Y - Room.Y));

    /// <summary>The size of all that is in it. Lists find it by themselves.</summary>
    public Vector2 Extent { get; set; }

    protected override bool Cuts => Rest != Vector2.Zero;

    private Vector2 Room { get; set; }

    public void ScrollTo(Vector2 place, bool atOnce = false)
    {
        _wanted = Vector2.Clamp(place, Vector2.Zero, Rest);
        if (atOnce) Scrolled = _wanted;
        _barTime = BarTime;
    }

    /// <summary>Whether a drag is long enough, and goes the way that there is more.</summary>
    internal bool CanPull(Vector2 way, float least) => Rest.X > 0 && MathF.Abs(way.X) > least || Rest.Y > 0 && MathF.Abs(way.Y) > least;

    /// <param name="way">On the canvas.</param>
    internal void Pull(Vector2 way, bool atOnce) => ScrollBy(-way / Frame.Scale, atOnce);

    internal override Element? Hit(Vector2 point) =>
        base.Hit(point) ?? (CanScroll && Rest != Vector2.Zero && Frame.IsVisible && Frame.OnCanvas.Contains(point) ? this : null);

    /// <returns>Whether there was more that way.</returns>
    internal bool TryScroll(Vector2 way)
    {
        var before = _wanted;
        ScrollBy(way, false);
        return _wanted != before;
    }

    private void ScrollBy(Vector2 way, bool atOnce) => ScrollTo(_wanted + way, atOnce);

    internal void Turn(Vector2 notches) =>
        ScrollBy((Rest.Y > 0 ? new Vector2(notches.X, notches.Y) : new Vector2(notches.X + notches.Y, 0)) * -WheelWay, false);

    /// <summary>Scrolls until an element in it can be seen whole.</summary>
    internal void Reveal(in Frame inside)
    {
        var (place, window) = (inside.OnCanvas, Frame.OnCanvas);
        var way = new Vector2(Over(place.X, place.Right, window.X, window.Right), Over(place.Y, place.Bottom, window.Y, window.Bottom));
        if (way != Vector2.Zero) ScrollBy(way / Frame.Scale, false);
    }

    protected override void ArrangeContent(in Frame inner)
    {
        Room = inner.Size;
        _wanted = Vector2.Clamp(_wanted, Vector2.Zero, Rest);
        Scrolled = Vector2.DistanceSquared(Scrolled, _wanted) < .25f ? _wanted : Vector2.Lerp(Scrolled, _wanted, Glide);
        _barTime = MathF.Max(0, _barTime - Canvas.Step);
        ArrangeScrolled(inner with { Corner = inner.Corner - Scrolled * inner.Scale });
    }

    protected virtual void ArrangeScrolled(in Frame inner) => base.ArrangeContent(inner);

    protected override void ShowContent(QuadList quads)
    {
        base.ShowContent(quads);
        if (_barTime > 0 && Rest.Y > 0) ShowBar(quads);
    }

    private void ShowBar(QuadList quads)
    {
        var place = Frame.OnCanvas;
        var length = place.Height * Room.Y / Extent.Y;
        var bar = new Rect(place.Right + 2, place.Y + (place.Height - length) * Scrolled.Y / Rest.Y, BarWidth, length);
        quads.AddRounded(kit.Heavy, bar, Colour.White.Fade(.5f * MathF.Min(1, _barTime * 3)), BarWidth / 2);
    }

    private static float RestOf(float length) => length > Least ? length : 0;

    private static float Over(float from, float to, float least, float most) => from < least ? from - least : to > most ? to - most : 0;
}
