using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>Shows of its children only what lies within it.</summary>
public class Mask : Element
{
    /// <summary>How far its children may reach beyond it.</summary>
    public float Margin { get; set; } = 8;

    protected virtual bool Cuts => true;

    internal override Element? Hit(System.Numerics.Vector2 point) => !Cuts || Frame.OnCanvas.Contains(point) ? base.Hit(point) : null;

    protected override void ShowContent(QuadList quads)
    {
        if (Cuts) quads.PushClip(Frame.OnCanvas.Grow(Margin));
        base.ShowContent(quads);
        if (Cuts) quads.PopClip();
    }
}
