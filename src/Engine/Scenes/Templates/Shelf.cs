using System.Numerics;

namespace Brevane.Engine.Scenes;

/// <summary>Where objects of reused templates wait for their next life.</summary>
internal sealed class Shelf(TemplateLibrary templates)
{
    private readonly Dictionary<string, Stack<SceneObject>> _waiting = new(StringComparer.OrdinalIgnoreCase);

    public SceneObject Take(string template, SceneObject asker)
    {
        if (!_waiting.TryGetValue(template, out var waiting)) _waiting[template] = waiting = new();
        if (waiting.TryPop(out var taken)) Renew(taken);
        else taken = templates.Build(template, asker);
        taken.ShelfPlace = waiting;
        return taken;
    }

    /// <summary>Takes what has ended, if it may live again. What has ended with its parent stays with it.</summary>
    public static void Keep(SceneObject ended)
    {
        ended.ShelfPlace?.Push(ended);
        ended.ShelfPlace = null;   // it may have been destroyed twice
    }

    private static void Renew(SceneObject taken)
    {
        (taken.LocalPosition, taken.LocalRotation, taken.LocalScale, taken.IsActive) = (default, 0, Vector2.One, true);
        taken.LiveAgain();
    }
}
