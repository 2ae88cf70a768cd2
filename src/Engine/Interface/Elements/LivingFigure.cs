using System.Numerics;
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>A living figure on a ring of light.</summary>
public sealed class LivingFigure(ElementKit kit) : Element
{
    private const float RingShare = .7f, ShadowShare = 1.6f;

    private readonly Sprite _ring = kit.Art.Sprite("fx/aura-ring"), _shadow = kit.Art.Sprite("fx/shadow");
    private Rig? _rig;
    private Vector2 _feet;
    private float _zoom = 1;

    public RigPlayer? Player { get; private set; }

    /// <summary>How high it is above its ring, as in a jump.</summary>
    public float Lift { get; set; }

    /// <summary>The name of the figure that is shown.</summary>
    public string? Rig
    {
        get => _rig?.Name;
        set
        {
            if (value == Rig) return;
            _rig = value is null ? null : kit.Art.Rig(value);
            Player = _rig is null ? null : new(_rig);
            Player?.Play("idle");
        }
    }

    protected internal override void Take(string property, object? value)
    {
        switch (property)
        {
            case "rig": Rig = value as string; break;
            case "feet" when value is float[] pair: _feet = new(pair[0], pair[1]); break;
            case "zoom": _zoom = value as float? ?? 1; break;
            default: base.Take(property, value); break;
        }
    }

    protected override void ArrangeContent(in Frame inner)
    {
        Player?.Update(Canvas.Step);
        base.ArrangeContent(inner);
    }

    protected override void DrawSelf(QuadList quads)
    {
        if (_rig is null || Player is null) return;
        var (place, zoom) = (Frame.ToCanvas(_feet), _zoom * Frame.Scale.X);
        var paint = Paint.Plain.Fade(Frame.Alpha);
        quads.Add(_shadow, Sprite.OnCanvas(place, zoom * RingShare * ShadowShare), paint);
        quads.Add(_ring, Sprite.OnCanvas(place, zoom * RingShare), paint);
        _rig.Draw(quads, Player.Pose, Sprite.OnCanvas(place - new Vector2(0, Lift * Frame.Scale.Y), zoom), paint);
    }
}
