using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using R3;

namespace Brevane.Tarnwick.Ui;

/// <summary>The head of a full screen. It tells the keys while the player chooses by them.</summary>
internal sealed class TopBar : SceneComponent
{
    [Required] private readonly SceneObject _hints = null!;
    [Required] private readonly Piece _choose = null!, _back = null!, _tab = null!;

    [Inject] private readonly InputDevices _devices = null!;

    private Canvas _canvas = null!;

    protected override void OnCreated()
    {
        _canvas = SceneObject.GetAbove<Canvas>();
        _devices.LastUsed.Subscribe(ShowKeys).AddTo(this);
    }

    protected override void OnStarted() =>
        _tab.SceneObject.IsActive = SceneObject.Parent!.FindAllBelow<Button>().Exists(button => button.Role.HasFlag(ButtonRole.Tab));

    protected override void Update() => _hints.IsActive = _canvas.IsFocusShown;

    [Template("Prefabs/UI/General/TopBar")]
    private static void Build(SceneObject bar) => bar.BuildAs("Pieces/topBar").AddView<TopBar>();

    private void ShowKeys(DeviceKind kind)
    {
        var hasKeys = kind == DeviceKind.MouseAndKeys;
        _choose.Set("key", hasKeys ? "Enter" : null);
        _back.Set("key", hasKeys ? "Esc" : null);
        _tab.Set("key", hasKeys ? "Tab" : null);
    }
}
