namespace Brevane.Tarnwick.Movement;

internal sealed class MoveToTargetDirectionSystem : EntitySystem
{
    private readonly Query _movers = Query.All<MoveDirection, MoveToTargetDirection, Position>().None<AttackGlobalStateTag>();

    protected override void Update()
    {
        foreach (var mover in _movers) mover.MoveTowards(mover.Read<MoveToTargetDirection>().Value);
    }
}
