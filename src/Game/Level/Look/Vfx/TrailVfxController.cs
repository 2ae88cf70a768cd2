/*
 * Runs tails as an effect by enabling and disabling renderers gathered once, at creation, inactive
 * ones included.
 */
namespace Brevane.Tarnwick.Vfx;

/// <summary>Switches the tails on its object and below it.</summary>
internal sealed class TrailVfxController : BaseVfxController
{
    private List<TrailRenderer> _trailRenderers = [];

    public override bool IsLooping => true;

    public override void Play() => Switch(true);

    public override void Stop() => Switch(false);

    protected override void OnCreated() => _trailRenderers = SceneObject.FindAllBelow<TrailRenderer>(inactive: true);

    private void Switch(bool on)
    {
        // A tail can be destroyed before this controller, and the list would still hold it.
        foreach (var trail in _trailRenderers)
            if (!trail.IsDestroyed) trail.IsEnabled = on;
    }
}
