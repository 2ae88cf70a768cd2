using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;

namespace Brevane.Toolkit;

/// <summary>Shows a line for those who work on the game.</summary>
public sealed class DebugView : SceneComponent
{
    private Label _text = null!;

    public void SetText(string text) => _text.Write(text);

    protected override void OnCreated() => _text = SceneObject.Get<Label>();
}
