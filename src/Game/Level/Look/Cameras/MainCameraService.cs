using Brevane.Engine.Animation;

namespace Brevane.Tarnwick.Cameras;

internal sealed class MainCameraService(WorldCamera camera, Tweens tweens) : IMainCameraService
{
    private const float ShakeDuration = .3f, ShakeHeight = 1.2f, Swings = 3;

    private readonly float _defaultOrthographicSize = camera.Size;
    private readonly object _shake = new();

    private bool _isActiveShake;

    public void ZoomCamera(float orthographicSize, float duration = .5f)
    {
        Follower.IsNear = orthographicSize < _defaultOrthographicSize;
        tweens.Kill(camera);
        tweens.Start(camera, duration, () => camera.Size, orthographicSize, size => camera.Size = size);
    }

    public void RestoreCamera(float duration = .5f) => ZoomCamera(_defaultOrthographicSize, duration);

    public void BindTarget(SceneObject target, Vector2? forcePosition = null)
    {
        if (forcePosition is { } position) camera.SceneObject.Position = position + TargetFollower.Height;
        Follower.Target = target;
    }

    public void StopTargetFollowing() => Follower.Target = null;

    public void LeanTowards(Sight sight) => Follower.Sight = sight;

    public void Shake()
    {
        if (_isActiveShake) return;
        _isActiveShake = true;
        tweens.Start(_shake, ShakeDuration, Swing, Ease.Linear).OnEnd(() => _isActiveShake = false);
    }

    private TargetFollower Follower => camera.SceneObject.Get<TargetFollower>();

    // Up and down by the whole height at first, and then less and less.
    private void Swing(float share) =>
        camera.Offset = new(0, ShakeHeight / 2 * (1 - share) * (1 - share) * MathF.Sin(share * Swings * MathF.Tau));
}
