using System.Numerics;
using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;

namespace Brevane.Engine.Interface;

/// <summary>A painted scene that covers its place. Clouds drift in it, fires burn, figures breathe, and what is near follows the pointer a little.</summary>
public sealed class LivingScene(ElementKit kit) : Element
{
    internal const float Width = 2400, Height = 1200;

    /// <summary>How far the ground follows the pointer, and how much larger the scene is so that no edge shows.</summary>
    private const float Reach = 14, Spare = 1.02f;
    private const float Haste = .04f;

    [Inject] private readonly InputDevices _devices = null!;

    private Canvas _canvas = null!;
    private LivingPiece[] _pieces = [];
    private float _gaze;   // where the pointer is, from -1 to 1

    /// <summary>Its name in scenery.json.</summary>
    public string? Backdrop
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            _pieces = value is null ? [] : [.. kit.Art.Scene(value).Select(piece => new LivingPiece(piece, kit.Art))];
        }
    }

    protected override void OnCreated() => _canvas = SceneObject.GetAbove<Canvas>();

    protected internal override void Take(string property, object? value)
    {
        if (property == "scene") Backdrop = value as string;
        else base.Take(property, value);
    }

    protected override void ArrangeContent(in Frame inner)
    {
        var pointer = _canvas.ToCanvas(_devices.Mouse.Position).X / _canvas.Size.X * 2 - 1;
        _gaze += (Math.Clamp(pointer, -1, 1) - _gaze) * Haste;
        foreach (var piece in _pieces) piece.Update(Canvas.Step);
        base.ArrangeContent(inner);
    }

    protected override void DrawSelf(QuadList quads)
    {
        var place = Frame.OnCanvas;
        var zoom = MathF.Max(place.Width / Width, place.Height / Height) * Spare;
        foreach (var piece in _pieces)
        {
            var corner = place.Centre - new Vector2(Width / 2 + _gaze * Reach * piece.Near, Height / 2) * zoom;
            piece.Draw(quads, Sprite.OnCanvas(corner, zoom), Frame.Alpha);
        }
    }
}
