using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Disposal;

namespace Brevane.Tarnwick.Shots;

/// <summary>Shows a shot that comes down either in flight or on the ground.</summary>
internal sealed class AmmoStopController : SceneComponent
{
    private ShotFigure _figure = null!;
    private SceneObject _shadow = null!;

    internal static void AddTo(SceneObject shot, ShotFigure figure)
    {
        var shadow = shot.AddChild("Shadow");
        shadow.Add(new SpriteRenderer { Picture = "fx/shadow", Plane = Plane.Ground, Layer = Layers.UnitShadows });
        shadow.Add(new DeactivateBeforeDestroy());
        shot.Add(new AmmoStopController { _figure = figure, _shadow = shadow });
    }

    public void Stop() => (_figure.Lift, _shadow.IsActive) = (ShotFigure.Height / 2, true);

    public void Move() => (_figure.Lift, _shadow.IsActive) = (ShotFigure.Height, false);

    protected override void OnEnabled() => Move();
}
