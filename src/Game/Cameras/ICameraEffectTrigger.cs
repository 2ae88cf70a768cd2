namespace Brevane.Tarnwick.Cameras;

/// <summary>Something that happened and that effects of the camera may answer.</summary>
public interface ICameraEffectTrigger;

public sealed record UnsetCameraEffectTrigger : ICameraEffectTrigger;

/// <summary>The hero was hurt.</summary>
public sealed record DamageCameraEffectTrigger : ICameraEffectTrigger;

public static class CameraEffectTriggers
{
    public static readonly ICameraEffectTrigger Unset = new UnsetCameraEffectTrigger(), Damage = new DamageCameraEffectTrigger();
}
