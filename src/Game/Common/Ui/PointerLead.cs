using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Ui;

/// <summary>Makes the pointer a sight in a fight, where it also stays in the window, and an arrow over controls. A pad needs none.</summary>
internal sealed class PointerLead : SceneComponent
{
    [Inject] private readonly InputDevices _devices = null!;

    private Canvas _canvas = null!;

    [PutInto(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
    private static void Put(SceneObject scene) => scene.AddChild("Pointer").Add<PointerLead>();

    protected override void OnCreated() => _canvas = Scene.Get<Canvas>();

    protected override void LateUpdate()
    {
        var (mouse, isFight) = (_devices.Mouse, Scene.Name == GameScenes.Level && Time.Delta > 0);
        mouse.IsHeld = isFight && _devices.LastUsed.Value == DeviceKind.MouseAndKeys;
        mouse.Look = _devices.LastUsed.Value == DeviceKind.Pad ? PointerLook.Hidden
            : isFight && !_canvas.Covers(_canvas.ToCanvas(mouse.Position)) ? PointerLook.Sight
            : PointerLook.Arrow;
    }
}
