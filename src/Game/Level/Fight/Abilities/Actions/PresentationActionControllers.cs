/*
 * Plays a sound at the target's center or shakes the main camera as an effect's action; neither
 * overrides Undo, so these controllers take nothing back themselves.
 */
using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Abilities;

internal sealed class PlaySoundEffectActionController(ISoundEffectPlayer sounds) : BaseEffectLogicActionController<PlaySoundEffectActionModel>
{
    protected override void Do()
    {
        if (LogicModel.SoundEvent != "") sounds.PlayEvent(LogicModel.SoundEvent, Target.Center);
    }
}

internal sealed class CameraShakeEffectActionController(IMainCameraService camera) : BaseEffectLogicActionController<CameraShakeEffectActionModel>
{
    protected override void Do() => camera.Shake();
}
