/*
 * Names the patterns for preparing an attack. The records carry no settings, so their type alone
 * tells them apart.
 */
namespace Brevane.Tarnwick.Data.Models.EnemyBehavior.StatesLogic;

public sealed record SimpleAttackPrepareLogic : IBehaviorStateLogic;

public sealed record DashAttackPrepareLogic : IBehaviorStateLogic;

public sealed record JumpAttackPrepareLogic : IBehaviorStateLogic;

public sealed record ProjectileAttackPrepareLogic : IBehaviorStateLogic;

public sealed record ComplexAttackPrepareLogic : IBehaviorStateLogic;
