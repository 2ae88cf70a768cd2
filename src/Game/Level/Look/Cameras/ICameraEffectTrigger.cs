namespace Brevane.Tarnwick.Cameras;

/// <summary>Something that happened and that effects of the camera may answer.</summary>
internal interface ICameraEffectTrigger;

internal sealed record UnsetCameraEffectTrigger : ICameraEffectTrigger;

/// <summary>The hero was hurt.</summary>
/// <param name="Loss">The share of all his health that is gone.</param>
internal sealed record DamageCameraEffectTrigger(float Loss) : ICameraEffectTrigger;

internal static class CameraEffectTriggers
{
    public static readonly ICameraEffectTrigger Unset = new UnsetCameraEffectTrigger(), Damage = new DamageCameraEffectTrigger(Loss: 1);
}
