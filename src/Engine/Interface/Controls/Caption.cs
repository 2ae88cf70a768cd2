namespace Brevane.Engine.Interface;

/// <summary>Lets keys and pads come to something that only tells what it is. A press there is for what lies behind it.</summary>
public sealed class Caption : Control
{
    internal override bool TakesPointer => false;

    protected internal override void Choose() => SceneObject.GetAbove<Canvas>().ControlAt(Element.Frame.OnCanvas.Centre)?.Choose();
}
