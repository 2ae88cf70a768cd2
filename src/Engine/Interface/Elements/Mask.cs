using System.Numerics;
using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>Shows of its children only what lies within it.</summary>
public class Mask : Element
{
    /// <summary>How far its children may reach beyond it.</summary>
    public float Margin { get; set; } = 8;

    protected virtual bool Cuts => true;

    internal override Element? Hit(Vector2 point) => Hides(point) ? null : base.Hit(point);

    /// <summary>Whether what its children have there is cut off.</summary>
    internal bool Hides(Vector2 point) => Cuts && !Frame.OnCanvas.Contains(point);

    protected override void ShowContent(QuadList quads)
    {
        if (Cuts) quads.PushClip(Frame.OnCanvas.Grow(Margin));
        base.ShowContent(quads);
        if (Cuts) quads.PopClip();
    }
}
