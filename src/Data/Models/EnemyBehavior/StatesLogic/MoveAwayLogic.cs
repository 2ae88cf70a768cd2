/*
 * Bounds a retreat in cells and its cooldown; unlike its neighbours it needs the PostAttack
 * namespace.
 */
namespace Brevane.Tarnwick.Data.Models.EnemyBehavior.StatesLogic.PostAttack;

public sealed record MoveAwayLogic : IBehaviorStateLogic
{
    public float MinCells { get; init; }
    public float MaxCells { get; init; }
    public float MinCooldown { get; init; }
    public float MaxCooldown { get; init; }
}
