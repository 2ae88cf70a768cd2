namespace Brevane.Tarnwick.Movement;

/// <summary>Lets items and some shots fly after the hero.</summary>
internal sealed class MoveToPlayerDirectionSystem : EntitySystem
{
    private readonly Query _movers = Query.All<MoveToPlayerDirectionTag, MoveDirection, Position>().None<AttackGlobalStateTag>();

    protected override void Update()
    {
        if (Entities.GetMainPlayerEntityOrDefault() is not { IsNull: false } hero) return;
        foreach (var mover in _movers) mover.MoveTowards(hero);
    }
}
