namespace Brevane.Tarnwick.Movement;

/// <summary>Leads shots in a circle, from one point to the next.</summary>
[SuspendableSystem]
internal sealed class RadialDirectionCalculationSystem : EntitySystem
{
    private const float MinDistance = .2f;

    private readonly Query _circling = Query.All<MoveDirection, RadialMovementParameters, Position>().None<AttackGlobalStateTag>();

    protected override void Update()
    {
        foreach (var shot in _circling)
        {
            ref var circle = ref shot.Write<RadialMovementParameters>();
            var next = (circle.PrevAngel + circle.Step) % 360;
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(next));
            var way = circle.CornerPosition + circle.Radius * new Vector2(cos, sin) - shot.WorldPosition();
            shot.Set(new MoveDirection(way.Normalized()));
            if (way.Length() < MinDistance) circle.PrevAngel = next;
        }
    }
}
