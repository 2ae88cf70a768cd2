using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Ui;

/// <summary>
/// Makes the pointer a dot in a fight, where it also stays in the window, and an arrow over controls. A pad needs none. It is a sight only
/// while it leads a shot: others find the nearest enemy by themselves.
/// </summary>
internal sealed class PointerLead : SceneComponent
{
    [Inject] private readonly InputDevices _devices = null!;

    private Canvas _canvas = null!;

    /// <summary>Whether the player aims with it.</summary>
    public bool IsAiming { get; set; }

    [PutInto(GameScenes.Start, GameScenes.Hub, GameScenes.Level)]
    private static void Put(SceneObject scene) => scene.AddChild("Pointer").Add<PointerLead>();

    protected override void OnCreated() => _canvas = Scene.Get<Canvas>();

    protected override void LateUpdate()
    {
        var (mouse, isFight) = (_devices.Mouse, Scene.Name == GameScenes.Level && Time.Delta > 0);
        mouse.IsHeld = isFight && _devices.LastUsed.Value == DeviceKind.MouseAndKeys;
        mouse.Look = _devices.LastUsed.Value == DeviceKind.Pad ? PointerLook.Hidden
            : isFight && !_canvas.Covers(_canvas.ToCanvas(mouse.Position)) ? IsAiming ? PointerLook.Sight : PointerLook.Dot
            : PointerLook.Arrow;
    }
}
