using Brevane.Engine.Audio;

namespace Brevane.Tarnwick.Cameras;

/// <summary>Lets the world be heard from where it is seen.</summary>
internal sealed class Listener : SceneComponent
{
    [Inject] private readonly ISoundPlayer _sounds = null!;

    protected override void LateUpdate() => _sounds.ListenAt(SceneObject.Position);
}
