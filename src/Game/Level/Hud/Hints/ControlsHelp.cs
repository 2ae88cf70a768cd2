using Brevane.Engine.Input;
using R3;

namespace Brevane.Tarnwick.Hints;

/// <summary>Lists what to press, for the device in use. A touched screen shows that by itself.</summary>
internal sealed class ControlsHelp : SceneComponent
{
    [Inject] private readonly InputDevices _devices = null!;

    protected override void OnCreated() => _devices.LastUsed.Subscribe(Show).AddTo(this);

    private void Show(DeviceKind device)
    {
        SceneObject.FindChild(nameof(DeviceKind.MouseAndKeys))!.IsActive = device == DeviceKind.MouseAndKeys;
        SceneObject.FindChild(nameof(DeviceKind.Pad))!.IsActive = device == DeviceKind.Pad;
    }
}
