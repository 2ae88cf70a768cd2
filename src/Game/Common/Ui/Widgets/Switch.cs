using Brevane.Engine.Animation;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Ui;

/// <summary>Turns something on and off. Both looks are there, and one fades over the other.</summary>
internal sealed class Switch : SceneComponent
{
    private const float TapTime = .15f;

    [Inject] private readonly Tweens _tweens = null!;

    private Picture _imageBgOn = null!;

    public event Action<bool>? ChangeAction;

    public bool IsOn { get; private set; }

    public void SetOn(float time) => Set(true, time);

    public void SetOff(float time) => Set(false, time);

    public void Set(bool isOn, float time)
    {
        IsOn = isOn;
        _tweens.Kill(_imageBgOn);
        _tweens.Start(_imageBgOn, time, () => _imageBgOn.Alpha, isOn ? 1 : 0, alpha => _imageBgOn.Alpha = alpha);
    }

    protected override void OnCreated()
    {
        _imageBgOn = SceneObject.FindChild("imageBgOn")!.Get<Picture>();
        SceneObject.Get<Piece>().SetState("off", false);   // from now on it fades
        SceneObject.Get<Button>().Clicked += Toggle;
    }

    [Template("Prefabs/UI/General/Switch")]
    private static void Build(SceneObject made) => made.BuildAs("Pieces/switch").Add<Switch>();

    private void Toggle()
    {
        Set(!IsOn, TapTime);
        ChangeAction?.Invoke(IsOn);
    }
}
