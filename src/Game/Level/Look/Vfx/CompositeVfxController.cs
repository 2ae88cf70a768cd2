namespace Brevane.Tarnwick.Vfx;

/// <summary>Plays the effects below it together.</summary>
internal sealed class CompositeVfxController : BaseVfxController
{
    private List<BaseVfxController> _vfxControllers = [];

    public override bool IsLooping => _vfxControllers.TrueForAll(vfx => vfx.IsLooping);

    public override void Play()
    {
        foreach (var vfx in _vfxControllers)
            if (!vfx.IsDestroyed) vfx.Play();
    }

    public override void Stop()
    {
        foreach (var vfx in _vfxControllers)
            if (!vfx.IsDestroyed) vfx.Stop();
    }

    // Those on its own children only, since a composite among them has effects of its own.
    protected override void OnCreated() => _vfxControllers = [.. SceneObject.Children.SelectMany(child => child.FindAll<BaseVfxController>())];
}
