using Brevane.Engine.Drawing;

namespace Brevane.Engine.Interface;

/// <summary>Lets what has gone fade away. It is no more than a picture: nothing in it can be pressed any longer.</summary>
public sealed class Afterimage : Element
{
    private const float Seconds = .13f;

    private QuadList? _picture;
    private float _left;

    /// <summary>Keeps what an element shows. What goes in the same moment fades together.</summary>
    public void Keep(Element gone)
    {
        if (!gone.SceneObject.IsActiveInScene) return;
        _picture ??= new();
        if (_left < Seconds) _picture.Clear();
        _left = Seconds;
        gone.Show(_picture);
    }

    protected override void ArrangeContent(in Frame inner)
    {
        _left = MathF.Max(0, _left - Canvas.Step);
        base.ArrangeContent(inner);
    }

    protected override void DrawSelf(QuadList quads)
    {
        if (_left > 0) quads.Add(_picture!, _left / Seconds);
    }
}
