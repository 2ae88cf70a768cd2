using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Depth;

/// <summary>Sorts the effects below it by its own place, also when they belong to a unit.</summary>
internal sealed class ParticlePositionRenderSorter : PositionRendererSorterBase<ParticleRenderer>
{
    protected override void OnStarted()
    {
        if (Renderers.Count > 0) return;   // it lives again
        if (SceneObject.FindAbove<EnemyVfxContainer>() is { } container) ParentRenderOffset = container.RenderOffset;
        Collect(SceneObject.FindAllBelow<ParticleRenderer>(), null);
    }
}
