namespace Brevane.Tarnwick.Movement;

/// <summary>Brings all changes of a unit's speed together in one factor.</summary>
internal sealed class MoveSpeedMultiplierUpdateSystem : EntitySystem
{
    private readonly Query _units = Query.All<MoveSpeedMultiplier, MoveSpeedMultiplierModifier>();

    protected override void Update()
    {
        foreach (var unit in _units)
        {
            ref readonly var multiplier = ref unit.Read<MoveSpeedMultiplier>();
            var boost = 1f;
            foreach (var modifier in unit.Buffer<MoveSpeedMultiplierModifier>()) boost += modifier.BoostPercentage;
            // The lower bound comes last, since some units have one that is above the upper bound.
            boost = MathF.Max(MathF.Min(boost, multiplier.MaxBoost), multiplier.MinBoost);
            if (boost == multiplier.Boost) continue;
            unit.Write<MoveSpeedMultiplier>().Boost = boost;
            unit.Add<MoveSpeedMultiplierChangedTag>();
        }
    }
}
