namespace Brevane.Tarnwick.Cameras;

/// <summary>Something that happened and that effects of the camera may answer.</summary>
internal interface ICameraEffectTrigger;

internal sealed record UnsetCameraEffectTrigger : ICameraEffectTrigger;

/// <summary>The hero was hurt.</summary>
internal sealed record DamageCameraEffectTrigger : ICameraEffectTrigger;

internal static class CameraEffectTriggers
{
    public static readonly ICameraEffectTrigger Unset = new UnsetCameraEffectTrigger(), Damage = new DamageCameraEffectTrigger();
}
