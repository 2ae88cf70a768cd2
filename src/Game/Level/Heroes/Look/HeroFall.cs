using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Brings the eye near to a hero who falls, and takes it back when he is on his feet again, in a burst of light.</summary>
internal sealed class HeroFall : SceneComponent
{
    private const float Near = 4, SlowSeconds = 1.1f, ZoomSeconds = 1.4f;

    [Inject] private readonly IMainCameraService _camera = null!;
    [Inject] private readonly SlowMotion _slowMotion = null!;
    [Inject] private readonly ISpawnVfxService _vfx = null!;

    private HeroController _hero = null!;
    private bool _isDown;

    protected override void OnCreated() => _hero = SceneObject.Get<HeroController>();

    protected override void Update()
    {
        if (_hero.Entity.Has<DeadTag>() == _isDown) return;
        _isDown = !_isDown;
        if (_isDown)
        {
            _slowMotion.Begin(SlowSeconds);
            _camera.ZoomCamera(Near, ZoomSeconds);
        }
        else
        {
            _camera.RestoreCamera();
            _vfx.ShowBurst("hero.rises", SceneObject.Position);
        }
    }
}
