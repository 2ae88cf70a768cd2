using Brevane.Engine.Audio;
using Brevane.Tarnwick.Cameras;

namespace Brevane.Tarnwick.Abilities;

internal sealed class PlaySoundEffectActionController(ISoundPlayer sounds) : BaseEffectLogicActionController<PlaySoundEffectActionModel>
{
    protected override void Do()
    {
        if (LogicModel.SoundEvent != "") sounds.Play(LogicModel.SoundEvent, Target.Center);
    }
}

internal sealed class CameraShakeEffectActionController(IMainCameraService camera) : BaseEffectLogicActionController<CameraShakeEffectActionModel>
{
    protected override void Do() => camera.Shake();
}
