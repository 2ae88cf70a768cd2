using System.Numerics;
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;

namespace Brevane.Engine.Interface;

/// <summary>
/// A rectangle of the interface. It keeps its distance to the sides of its parent. The object's own position, in pixels with y down, moves
/// it from there, and the object's scale grows it from its middle.
/// </summary>
public class Element : SceneComponent
{
    private const float HopEvery = 1.2f, HopTime = .3f, HopHeight = 6;

    private static readonly Curve Landing = new(new(0, 1.9f), new(.6f, .93f), new(1, 1));

    private const float LandingTime = .32f;

    private (float Depth, float Scale) _press = (0, 1);
    private float _hop, _landing;
    private Frame _unpressed;   // a button that gives way under a press is still the one that was pressed

    /// <summary>Its place in a parent that is as large as <see cref="Space"/>.</summary>
    public Rect Place { get; set; }

    /// <summary>Size of the parent for which the place was meant.</summary>
    public Vector2 Space { get; set; }

    public Anchor Anchor { get; set; }

    /// <summary>If set, its content was drawn for this size and grows with its width.</summary>
    public Vector2? Drawn { get; set; }

    /// <summary>
    /// If set, what stands in it keeps to the middle of a place that is wider than this. Only what covers its whole width covers all of it, and
    /// passes this on to what stands in that.
    /// </summary>
    public float? MostWidth { get; set; }

    public float Alpha { get; set; } = 1;

    /// <summary>Whether it keeps the pointer from what lies behind it.</summary>
    public bool Blocks { get; set; }

    /// <summary>Whether it hops now and then, as what is ready does.</summary>
    public bool Hops { get; set; }

    /// <summary>Whether it comes down on its place when it is first seen, as the title of a great moment does.</summary>
    public bool Lands { get; set; }

    /// <summary>Whether a <see cref="Stack"/> leaves it where its anchor puts it.</summary>
    public bool IsFree { get; set; }

    /// <summary>How much lighter it is shown, with all that is in it: from 0 to 1, which is white.</summary>
    internal float Light { get; set; }

    /// <summary>The screen to which a press on it leads. To open it is up to the game.</summary>
    public string? Opens { get; private set; }

    /// <summary>Where it was in the last frame.</summary>
    public Frame Frame { get; private set; }

    /// <summary>The least size that it asks of a <see cref="Stack"/>; below 0 it has no wish.</summary>
    public Vector2 Wish { get; set; } = new(-1);

    /// <summary>Covers its whole parent.</summary>
    public void Fill() => (Place, Space, Anchor) = (default, default, Anchor.Fill);

    /// <summary>The element under a point of the canvas that can be pressed or keeps others from it, the uppermost first.</summary>
    internal virtual Element? Hit(Vector2 point)
    {
        if (!Frame.IsVisible) return null;
        for (var index = SceneObject.Children.Count - 1; index >= 0; index--)
            if (Find(SceneObject.Children[index]) is { } child && child.Hit(point) is { } hit) return hit;
        if (SceneObject.Find<Control>() is { IsEnabled: true, TakesPointer: true } control) return control.Reach(_unpressed).Contains(point) ? this : null;
        return Blocks && Frame.OnCanvas.Contains(point) ? this : null;
    }

    /// <summary>Shows it pressed: a little lower and smaller.</summary>
    internal void Press(float depth, float scale) => _press = (depth, scale);

    /// <summary>Gives it a place in its parent's units, and its children theirs.</summary>
    internal void Arrange(Rect place, in Frame parent)
    {
        if (Lands) _landing = MathF.Min(1, _landing + Canvas.Step / LandingTime);
        var scale = parent.Scale * SceneObject.LocalScale * (Lands ? Landing.At(_landing) : 1);
        var middle = parent.ToCanvas(place.Centre + SceneObject.LocalPosition - new Vector2(0, Hops ? Hop() : 0));
        var size = new Vector2(place.Width, place.Height);
        _unpressed = new(middle - size * scale / 2, size, scale, parent.Alpha * Alpha);
        var shown = scale * _press.Scale;
        Frame = _unpressed with { Corner = middle + new Vector2(0, _press.Depth * parent.Scale.Y) - size * shown / 2, Scale = shown };
        if (Frame.IsVisible) ArrangeContent(Drawn is { X: > 0 } drawn ? Frame.InUnitsOf(size.X / drawn.X) : Frame);
    }

    internal void Show(QuadList quads)
    {
        if (!Frame.IsVisible) return;
        var first = quads.Count;
        DrawSelf(quads);
        ShowContent(quads);
        if (Light > 0) quads.Lighten(first, Light);
    }

    /// <summary>Its size in a column that is so wide.</summary>
    internal virtual Vector2 Measure(float width) => new(
        Wish.X >= 0 ? MathF.Min(Wish.X, width) : Place.Width > 0 ? MathF.Min(Place.Width, width) : width,
        Wish.Y >= 0 ? Wish.Y : Place.Height);

    /// <summary>The element of an object that is to be seen.</summary>
    internal static Element? Find(SceneObject sceneObject) => sceneObject.IsActive ? sceneObject.Find<Element>() : null;

    internal virtual Rect PlaceIn(Vector2 room)
    {
        var (x, width) = Along(Anchor.Across, Place.X, Place.Width, room.X - Space.X);
        var (y, height) = Along(Anchor.Down, Place.Y, Place.Height, room.Y - Space.Y);
        return new(x, y, width, height);
    }

    /// <summary>Takes a value as screens.json gives it; none is the default.</summary>
    protected internal virtual void Take(string property, object? value)
    {
        switch (property)
        {
            case "anchor": Anchor = Anchor.Parse(value as string); break;
            case "alpha": Alpha = value as float? ?? 1; break;
            case "hops": Hops = value is not null; break;
            case "lands": Lands = value is not null; break;
            case "free": IsFree = value is not null; break;
            case "blocks": Blocks = value is not null; break;
            case "opens": Opens = value as string; break;
        }
    }

    protected virtual void ArrangeContent(in Frame inner)
    {
        var middle = MostWidth < inner.Size.X ? Middle(inner, MostWidth.Value) : inner;
        for (var index = 0; index < SceneObject.Children.Count; index++)
        {
            if (Find(SceneObject.Children[index]) is not { } child) continue;
            var isWide = child.IsAsWideAsItsParent;
            if (isWide) child.MostWidth ??= MostWidth;
            ref readonly var frame = ref isWide ? ref inner : ref middle;
            child.Arrange(child.PlaceIn(frame.Size), frame);
        }
    }

    protected virtual void DrawSelf(QuadList quads)
    {
    }

    protected virtual void ShowContent(QuadList quads)
    {
        for (var index = 0; index < SceneObject.Children.Count; index++)
            if (Find(SceneObject.Children[index]) is { } child) child.Show(quads);
    }

    private float Hop()
    {
        _hop = (_hop + Canvas.Step) % HopEvery;
        return _hop < HopTime ? HopHeight * MathF.Sin(_hop / HopTime * MathF.PI) : 0;
    }

    private bool IsAsWideAsItsParent => Anchor.Across == Side.Both && Place.X <= 0 && Place.Right >= Space.X;

    private static Frame Middle(in Frame frame, float width) => frame with
    {
        Corner = frame.Corner + new Vector2((frame.Size.X - width) / 2 * frame.Scale.X, 0),
        Size = frame.Size with { X = width },
    };

    private static (float Start, float Length) Along(Side side, float start, float length, float gain) => side switch
    {
        Side.Middle => (start + gain / 2, length),
        Side.Far => (start + gain, length),
        Side.Both => (start, length + gain),
        _ => (start, length),
    };
}
