/*
 * Gives DeadTag to units whose health is zero or less, but only at the end of the frame.
 */
namespace Brevane.Tarnwick.Deaths;

internal sealed class SetDeadStateOnZeroHealthSystem : EntitySystem
{
    private readonly Query _living = Query.All<Health, LinkedEntity>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var unit in _living)
            if (unit.Read<Health>().Value <= 0) AtFrameEnd.AddToAll<DeadTag>(unit);
    }
}
