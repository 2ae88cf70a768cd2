/*
 * Driven by the clip events of the figure's animator and not by a timer, so the effects keep to
 * the animation. Names other than the two it knows are passed over.
 */
using Brevane.Tarnwick.Cameras;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Shakes the ground on which a boss falls, and leaves smoke where it was.</summary>
internal sealed class BossFall : SceneComponent
{
    [Inject] private readonly IMainCameraService _camera = null!;
    [Inject] private readonly ISpawnVfxService _vfx = null!;

    private UnitFigure _figure = null!;

    protected override void OnCreated()
    {
        // Has to be set before the handler is added, since Show reads the figure's size.
        _figure = SceneObject.Get<UnitFigure>();
        _figure.Animator.Reached += Hear;
    }

    private void Hear(string clipEvent)
    {
        if (clipEvent == "OnFallen")
        {
            _camera.Shake();
            Show("boss.fall");
        }
        else if (clipEvent == "OnGone") Show("boss.gone");
    }

    private void Show(string effect) => _vfx.ShowBurst(effect, SceneObject.Position, scale: _figure.Size / 2);
}
