namespace Brevane.Tarnwick.Shots;

/// <summary>The spheres around a golem destroy the hero's shots that touch them.</summary>
internal sealed class DestroyAmmoOnCollisionAmmoSystem : EntitySystem
{
    private const float Radius = .5f;

    private readonly Query _shots = Query.All<Ammo, PlayerTargetTag, Position>().None<DisposeTag, NearestTarget>();
    private readonly Query _destroyers = Query.All<AmmoDestroyerTag, Position>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
            if (IsTouched(shot.WorldPosition())) shot.Add<DisposeTag>();
    }

    private bool IsTouched(Vector2 place)
    {
        foreach (var destroyer in _destroyers)
            if (Vector2.DistanceSquared(place, destroyer.Read<Position>().Value) < Radius * Radius) return true;
        return false;
    }
}
