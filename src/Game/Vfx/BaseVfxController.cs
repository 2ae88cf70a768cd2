using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Abilities;

namespace Brevane.Tarnwick.Vfx;

public abstract class BaseVfxController : SceneComponent, IVfxController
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
