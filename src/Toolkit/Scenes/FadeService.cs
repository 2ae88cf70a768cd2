/*
 * FadeTo hands a routine to a component of the target object, which changes the renderers' alpha
 * frame by frame. The fades in and out only choose its target, while ShowSceneObject sets full
 * alpha at once. Nothing here stops a fade that is already running.
 */
using System.Collections;
using Brevane.Engine.Scenes;

namespace Brevane.Toolkit;

/// <summary>Lets the pictures of an object fade, in game time.</summary>
public static class FadeService
{
    public const float TransparentAlpha = 0, NotTransparentAlpha = 1;

    /// <summary>An object without components or without pictures stays as it is.</summary>
    public static void FadeTo(SceneObject targetObject, float targetAlpha, float duration, IEnumerable<Renderer> sprites)
    {
        // The routine reads these over many frames, so it gets an array that later changes to the
        // sequence can't touch.
        Renderer[] fading = [.. sprites];
        if (fading.Length > 0 && targetObject.Find<SceneComponent>() is { } owner) owner.StartRoutine(Fade(fading, targetAlpha, duration, owner.Scene));
    }

    public static void FadeOutSceneObject(SceneObject targetObject, float fadeOutTime, IEnumerable<Renderer> sprites) =>
        FadeTo(targetObject, TransparentAlpha, fadeOutTime, sprites);

    public static void FadeInSceneObject(SceneObject targetObject, float fadeInTime, IEnumerable<Renderer> sprites) =>
        FadeTo(targetObject, NotTransparentAlpha, fadeInTime, sprites);

    public static void ShowSceneObject(SceneObject targetObject) =>
        targetObject.FindAllBelow<Renderer>(inactive: true).ForEach(static sprite => sprite.SetAlpha(NotTransparentAlpha));

    public static void SetAlpha(this Renderer render, float aValue) =>
        render.Paint = render.Paint with { Tint = render.Paint.Tint.WithAlpha(aValue) };

    private static IEnumerator Fade(Renderer[] sprites, float target, float duration, Scene scene)
    {
        // The first renderer's alpha is the start for all of them. It is stored as 0 to 255, so 51
        // becomes 0.2.
        var start = sprites[0].Paint.Tint.Alpha / 255f;
        // From 1 to 0 in 2 seconds, the alpha at 0.5 seconds is 0.75. A duration of zero skips the
        // loop, and so the division.
        for (var time = 0f; time < duration; time += scene.Time.Delta)
        {
            sprites.ForEach(sprite => sprite.SetAlpha(float.Lerp(start, target, time / duration)));
            yield return null;
        }
        // The loop ends before a share of 1 is drawn, so the exact target is set here.
        sprites.ForEach(sprite => sprite.SetAlpha(target));
    }
}
