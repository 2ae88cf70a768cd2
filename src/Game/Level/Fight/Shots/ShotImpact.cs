using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Shots;

/// <summary>Lets it be seen where a shot strikes.</summary>
internal sealed class ShotImpact : SceneComponent
{
    [Inject] private readonly ISpawnVfxService _vfx = null!;

    /// <summary>Its name in the art.</summary>
    public required string Effect { get; init; }

    /// <param name="place">On the ground below.</param>
    public void Show(Vector2 place) => _vfx.ShowBurst(Effect, place + ShotFigure.Height, isAboveAll: true);
}
