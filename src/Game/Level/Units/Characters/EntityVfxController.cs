using System.Diagnostics.CodeAnalysis;
using Brevane.Tarnwick.Abilities;

namespace Brevane.Tarnwick.Characters;

/// <summary>Where effects on a unit belong, and those that it always has with it.</summary>
internal sealed class EntityVfxController : SceneComponent, IEntityVfxManager
{
    /// <summary>The child with all that comes and goes on the unit, as large as the unit needs it.</summary>
    public const string Container = "Effects";

    private readonly Dictionary<VfxUsingEvent, IReadOnlyList<IVfxController>> _embedded = [];

    public SceneObject RootVfxContainer => field ??= SceneObject.FindChild(Container) ?? SceneObject;

    public bool TryGetVfxContainerFor(VfxPoint point, [NotNullWhen(true)] out SceneObject? container)
    {
        container = point is VfxPoint.Default or VfxPoint.Body ? RootVfxContainer : null;
        return container is not null;
    }

    public IReadOnlyList<IVfxController> SwitchEmbeddedVfx(bool state, params ReadOnlySpan<VfxUsingEvent> usingEvents)
    {
        var switched = new List<IVfxController>();
        foreach (var usingEvent in usingEvents)
            if (_embedded.TryGetValue(usingEvent, out var vfxs)) switched.AddRange(vfxs);
        foreach (var vfx in switched)
            if (state) vfx.Play();
            else vfx.Stop();
        return switched;
    }

    public void SetSkillEmbeddedVfxs(IReadOnlyDictionary<VfxUsingEvent, IReadOnlyList<IVfxController>> vfxs)
    {
        foreach (var (usingEvent, embedded) in vfxs) _embedded[usingEvent] = embedded;
    }

    /// <summary>Nothing is seen on the dead. A hero who gets up again may still be on fire.</summary>
    protected override void LateUpdate()
    {
        if (RootVfxContainer == SceneObject) return;
        RootVfxContainer.IsActive = SceneObject.Entity is { Exists: true } unit && !unit.Has<DeadTag>() && !unit.Has<DisposeTag>();
    }
}
