using System.Numerics;
using Brevane.Engine.Animation;
using Brevane.Engine.Scenes;

namespace Brevane.Toolkit;

public static class SceneObjectExtensions
{
    private const float ShakeDuration = .25f, ShakeStrength = 35, ShakeVibrato = 30;

    public static void SetActiveSafe(this SceneObject? sceneObject, bool isActive)
    {
        if (sceneObject.Exists) sceneObject.IsActive = isActive;
    }

    /// <summary>Hides the object by a scale of zero. It stays active and keeps running.</summary>
    public static void SetActiveByScale(this SceneObject? sceneObject, bool isActive)
    {
        if (sceneObject.Exists) sceneObject.LocalScale = isActive ? Vector2.One : Vector2.Zero;
    }

    public static IReadOnlyList<SceneObject> GetChildren(this SceneObject sceneObject) => sceneObject.Children;

    public static void DestroyAllChildren(this SceneObject sceneObject) => sceneObject.Children.ForEach(static child => child.Destroy());

    /// <summary>How much all that is above the object scales it.</summary>
    public static Vector2 GetGlobalToLocalScaleFactor(this SceneObject sceneObject) => sceneObject.Parent?.Scale ?? Vector2.One;

    public static Vector2 GetLocalToGlobalScaleFactor(this SceneObject sceneObject) =>
        Vector2.One / sceneObject.GetGlobalToLocalScaleFactor();

    /// <summary>Shakes it to and fro, less and less, and puts it back. What else moves it ends.</summary>
    public static void ShakeTransformHorizontally(
        this SceneObject sceneObject, Tweens tweens, Vector2 initialLocalPosition, Action? onCompleteCallback = null)
    {
        tweens.Kill(sceneObject);
        tweens.Start(sceneObject, ShakeDuration, Shake, Ease.Linear).OnEnd(() => onCompleteCallback?.Invoke()).OnEnd(PutBack);

        void Shake(float share)
        {
            var swing = MathF.Sin(share * ShakeDuration * ShakeVibrato * MathF.PI);
            sceneObject.LocalPosition = initialLocalPosition + new Vector2(ShakeStrength * (1 - share) * swing, 0);
        }

        void PutBack() => sceneObject.LocalPosition = initialLocalPosition;
    }
}
