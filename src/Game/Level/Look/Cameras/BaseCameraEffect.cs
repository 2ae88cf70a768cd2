namespace Brevane.Tarnwick.Cameras;

/// <summary>An effect over the whole screen that answers one kind of trigger.</summary>
internal abstract class BaseCameraEffect : SceneComponent
{
    public virtual ICameraEffectTrigger Trigger => CameraEffectTriggers.Unset;

    public void RunIfPossible(ICameraEffectTrigger trigger)
    {
        if (CanTrigger(trigger)) RunInternal(trigger);
    }

    public bool CanTrigger(ICameraEffectTrigger trigger) => trigger.GetType() == Trigger.GetType();

    public abstract void StopAndReset();

    protected abstract void RunInternal(ICameraEffectTrigger trigger);
}
