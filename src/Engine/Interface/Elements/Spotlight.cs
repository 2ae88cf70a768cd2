using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>Darkens everything but some places. Pointer, keys and pads reach only what lies there, and what stands on it.</summary>
public sealed class Spotlight(ElementKit kit) : Element
{
    private const float Beyond = 100;

    private readonly List<float> _edges = [];
    private readonly List<Rect> _light = [];
    private Sprite? _rim, _litRim;
    private float _border = 1;
    private Colour _dark;

    /// <summary>What stays light, in places of the canvas that do not touch each other.</summary>
    public List<Rect> Holes { get; } = [];

    /// <summary>What stays light beside them or around them, though nothing there can be pressed.</summary>
    public List<Rect> Lit { get; } = [];

    /// <summary>Whether a pointer can press what lies in the dark, too.</summary>
    public bool IsOpen { get; set; }

    /// <summary>How much wider the light is than its places: from 0 to 1, where nothing is dark.</summary>
    public float Spread { get; set; }

    internal override Element? Hit(Vector2 point) =>
        base.Hit(point) ?? (Frame.IsVisible && !IsOpen && !Holes.Exists(hole => hole.Contains(point)) ? this : null);

    /// <summary>Whether keys and pads may choose a control.</summary>
    internal bool Lets(Control control) => control.SceneObject.FindAbove<Spotlight>() == this || Shows(control);

    internal bool Shows(Control control) => Holes.Exists(hole => hole.Contains(control.Element.Frame.OnCanvas.Centre));

    protected internal override void Take(string property, object? value)
    {
        switch (property)
        {
            case "color" when value is string colour: _dark = Colour.Parse(colour); break;
            case "sprite": _rim = SpriteOf(value); break;
            case "litSprite": _litRim = SpriteOf(value); break;
            case "border": _border = value as float? ?? 1; break;
            default: base.Take(property, value); break;
        }
    }

    /// <summary>In bands from one edge of the light to the next, so that nothing is darkened twice.</summary>
    protected override void DrawSelf(QuadList quads)
    {
        var (place, dark) = (Frame.OnCanvas, _dark.Fade(Frame.Alpha));
        _light.Clear();
        _edges.Clear();
        _edges.Add(place.Y);
        foreach (var hole in Holes) AddLight(hole, place);
        foreach (var lit in Lit) AddLight(lit, place);
        _edges.Add(place.Bottom);
        _edges.Sort();
        for (var band = 0; band < _edges.Count - 1; band++)
            if (_edges[band] < _edges[band + 1]) FillBand(quads, Rect.Between(place.X, _edges[band], place.Right, _edges[band + 1]), dark);
        for (var hole = 0; hole < Holes.Count; hole++)
            if (RimOf(_light[hole].Centre) is { } rim) quads.AddSlices(rim, _light[hole], Paint.Plain.Fade(Frame.Alpha), _border);
    }

    private Sprite? SpriteOf(object? name) => name is string text ? kit.Art.Sprite(text) : null;

    /// <summary>The usual one has dark corners, which would be seen where all around is light.</summary>
    private Sprite? RimOf(Vector2 hole)
    {
        for (var lit = Holes.Count; lit < _light.Count; lit++)
            if (_light[lit].Contains(hole)) return _litRim ?? _rim;
        return _rim;
    }

    private void AddLight(Rect lit, Rect place)
    {
        var light = Widen(lit, place.Grow(Beyond));
        _light.Add(light);
        _edges.Add(Math.Clamp(light.Y, place.Y, place.Bottom));
        _edges.Add(Math.Clamp(light.Bottom, place.Y, place.Bottom));
    }

    private Rect Widen(Rect hole, Rect most) => Rect.Between(
        float.Lerp(hole.X, most.X, Spread), float.Lerp(hole.Y, most.Y, Spread),
        float.Lerp(hole.Right, most.Right, Spread), float.Lerp(hole.Bottom, most.Bottom, Spread));

    private void FillBand(QuadList quads, Rect band, Colour dark)
    {
        for (var left = band.X; left < band.Right;)
        {
            Rect? next = null;
            foreach (var light in _light)
                if (light.Y < band.Centre.Y && light.Bottom > band.Centre.Y && light.Right > left && (next is null || light.X < next.Value.X)) next = light;
            var right = Math.Clamp(next?.X ?? band.Right, left, band.Right);
            if (right > left) quads.Fill(Rect.Between(left, band.Y, right, band.Bottom), dark);
            left = next?.Right ?? band.Right;
        }
    }
}
