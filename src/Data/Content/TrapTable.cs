/*
 * Builds the models of the traps: spikes, which strike with a cooldown, and two deep traps that
 * share one effect of falling.
 */
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Data.Content;

internal static class TrapTable
{
    public static IReadOnlyList<ITrapModel> Make()
    {
        // The first argument must be the id of a skill in SkillTable. Both deep traps hold this
        // instance, and just one of them adds damage, .05 of the greatest health. Who may walk on
        // a trap is told by its flags and not by its id.
        var fall = new DeepTrapEffectParameters("skill.appearance", .7f);
        return
        [
            new TrapModel(
                "trap.spikes", [new AttackCooldownModel(1), new AttackDistanceModel(.65f), new DamageMaxHealthModel(.05f)], "SpikesTrap",
                new TrapAnimatorParametersModel(1.5f, .5f, 1.75f), IsWalkable: true, IsWalkableByPlayer: true, TrapType.SpikesTrap),
            new TrapModel(
                "trap.deep.unwalkable", [new DamageMaxHealthModel(.05f), fall], "DeepTrap", null, IsWalkable: true, IsWalkableByPlayer: true,
                TrapType.DeepTrap),
            new TrapModel(
                "trap.deep", [fall], "DeepTrapUnWalkable", null, IsWalkable: true, IsWalkableByPlayer: false, TrapType.DeepTrapUnWalkable),
        ];
    }
}
