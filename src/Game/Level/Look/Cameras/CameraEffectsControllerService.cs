using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Cameras;

/// <summary>Hands what happens in the game to the effects of the camera below it.</summary>
internal sealed class CameraEffectsControllerService : SceneComponent
{
    [Inject] private readonly SignalBus _signalBus = null!;

    private List<BaseCameraEffect> _cameraEffects = [];

    public void SendTrigger(ICameraEffectTrigger trigger)
    {
        foreach (var effect in _cameraEffects) effect.RunIfPossible(trigger);
    }

    protected override void OnCreated() => _cameraEffects = SceneObject.FindAllBelow<BaseCameraEffect>();

    protected override void OnStarted() => _signalBus.SubscribeRx<EndSegmentSignal>(_ => Reset()).AddTo(this);

    private void Reset()
    {
        foreach (var effect in _cameraEffects) effect.StopAndReset();
    }
}
