using Brevane.Engine.Input;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui;

/// <summary>Lets Space press what takes a tap anywhere: "press to open" means any key to most.</summary>
internal sealed class SpaceTap : SceneComponent
{
    [Inject] private readonly InputDevices _devices = null!;

    protected override void Update()
    {
        if (_devices.Keyboard[Key.Space].WasPressed) SceneObject.Get<Button>().Click();
    }
}
