using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Raises dust under whoever is so large that the ground should feel it.</summary>
internal sealed class HeavySteps : SceneComponent
{
    /// <summary>Beside the figures for which the effects on units are drawn.</summary>
    public const float LeastSize = 1.6f;

    /// <summary>Of one step, for a figure of size 1.</summary>
    private const float Stride = .45f;

    [Inject] private readonly ISpawnVfxService _vfx = null!;

    private UnitFigure _figure = null!;
    private Vector2 _last;

    protected override void OnCreated()
    {
        _figure = SceneObject.Get<UnitFigure>();
        _last = SceneObject.Position;
    }

    protected override void Animate()
    {
        if (Vector2.Distance(SceneObject.Position, _last) < Stride * _figure.Size) return;
        _last = SceneObject.Position;
        _vfx.ShowBurst("step.heavy", _last, scale: _figure.Size);
    }
}
