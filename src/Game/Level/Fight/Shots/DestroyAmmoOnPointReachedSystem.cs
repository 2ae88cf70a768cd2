namespace Brevane.Tarnwick.Shots;

internal sealed class DestroyAmmoOnPointReachedSystem : EntitySystem
{
    private readonly Query _shots = Query.All<Ammo, Position, DestroyOnPointReached>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
        {
            var end = shot.Read<DestroyOnPointReached>();
            var place = shot.Read<Position>().Value;
            if (IsReached(end.Point.X, place.X, end.Precision) && IsReached(end.Point.Y, place.Y, end.Precision))
                AtFrameEnd.Add<DisposeTag>(shot);
        }
    }

    // An axis without a number does not count.
    private static bool IsReached(float end, float place, float precision) => float.IsNaN(end) || MathF.Abs(end - place) < precision;
}
