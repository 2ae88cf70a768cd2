using System.Diagnostics.CodeAnalysis;
using Brevane.Engine.Scenes;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Knows where on a unit something is to be seen, and switches what it always has with it.</summary>
public interface IEntityVfxManager
{
    SceneObject RootVfxContainer { get; }

    bool TryGetVfxContainerFor(VfxPoint point, [NotNullWhen(true)] out SceneObject? container);

    /// <summary>Switches all that belong to the events, and gives them.</summary>
    IReadOnlyList<IVfxController> SwitchEmbeddedVfx(bool state, params ReadOnlySpan<VfxUsingEvent> usingEvents);

    void SetSkillEmbeddedVfxs(IReadOnlyDictionary<VfxUsingEvent, IReadOnlyList<IVfxController>> vfxs);
}
