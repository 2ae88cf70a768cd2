namespace Brevane.Tarnwick.Cameras;

/// <summary>Leads the camera that shows the world.</summary>
internal interface IMainCameraService
{
    /// <summary>Lets the height that is seen glide to twice this size.</summary>
    void ZoomCamera(float orthographicSize, float duration = .5f);

    /// <summary>Goes back to the size that the scene began with.</summary>
    void RestoreCamera(float duration = .5f);

    /// <summary>Follows an object from now on.</summary>
    /// <param name="forcePosition">Where to jump first. Without it the camera glides over.</param>
    void BindTarget(SceneObject target, Vector2? forcePosition = null);

    void StopTargetFollowing();

    /// <summary>Leans towards something beside the target, as long as it is there.</summary>
    void LeanTowards(Sight sight);

    /// <summary>Shakes for a moment. While it shakes, further calls change nothing.</summary>
    void Shake();
}
