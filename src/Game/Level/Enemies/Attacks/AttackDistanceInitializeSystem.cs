namespace Brevane.Tarnwick.Enemies.Attacks;

/// <summary>Draws the reach of units that have a range of it, once for their life.</summary>
internal sealed class AttackDistanceInitializeSystem(IRandomProvider chance) : EntitySystem
{
    private readonly Query _new = Query.All<AttackDistance>().Written<AttackDistance>();

    private RandomState _random = chance.GetEcsRandom();

    protected override void Update()
    {
        foreach (var unit in _new)
            if (unit.Read<AttackDistance>() is { Initialized: false } range)
                unit.Write<AttackDistance>().Set(_random.NextFloat(range.MinDistance, range.MaxDistance));
    }
}
