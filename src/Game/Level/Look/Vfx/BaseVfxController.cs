/*
 * Gives all its subclasses one play and stop contract; destroying through the interface stops the
 * effect first.
 */
using Brevane.Tarnwick.Abilities;

namespace Brevane.Tarnwick.Vfx;

internal abstract class BaseVfxController : SceneComponent, IVfxController
{
    public abstract bool IsLooping { get; }

    public abstract void Play();

    public abstract void Stop();

    void IVfxController.Destroy()
    {
        Stop();
        SceneObject.Destroy();
    }
}
