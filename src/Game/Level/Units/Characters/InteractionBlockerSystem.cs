namespace Brevane.Tarnwick.Characters;

/// <summary>Tags units that have a reason not to move or not to attack. Tags that came about otherwise are left alone.</summary>
internal sealed class InteractionBlockerSystem : EntitySystem
{
    private readonly Query _changed = Query.All<LinkedEntity>().Written<InteractionBlocker>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var unit in _changed)
        {
            Switch<MovementBlockTag>(unit, Has(unit, InteractionBlockType.MovementBlock));
            Switch<AttackBlockTag>(unit, Has(unit, InteractionBlockType.AttackBlock));
        }
    }

    private static bool Has(Entity unit, InteractionBlockType type)
    {
        foreach (var blocker in unit.Buffer<InteractionBlocker>())
            if (blocker.BlockType == type) return true;
        return false;
    }

    private void Switch<T>(Entity unit, bool isBlocked)
    {
        foreach (Entity part in unit.Linked)
            if (isBlocked) AtFrameEnd.Add<T>(part);
            else AtFrameEnd.Remove<T>(part);
    }
}
