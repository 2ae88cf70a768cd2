namespace Brevane.Tarnwick.Movement;

/// <summary>Brings all changes of a unit's speed together in one factor.</summary>
internal sealed class MoveSpeedMultiplierUpdateSystem : EntitySystem
{
    private readonly Query _units = Query.All<MoveSpeedMultiplier, MoveSpeedMultiplierModifier>();

    protected override void Update()
    {
        var multipliers = Entities.ValuesOf<MoveSpeedMultiplier>();
        foreach (var unit in _units)
        {
            ref readonly var multiplier = ref multipliers[unit];
            var boost = 1f;
            foreach (var modifier in unit.Buffer<MoveSpeedMultiplierModifier>()) boost += modifier.BoostPercentage;
            // The lower bound comes last, since some units have one that is above the upper bound.
            boost = MathF.Max(MathF.Min(boost, multiplier.MaxBoost), multiplier.MinBoost);
            if (boost == multiplier.Boost) continue;
            multipliers.Write(unit).Boost = boost;
            unit.Add<MoveSpeedMultiplierChangedTag>();
        }
    }
}
