/*
 * Names the states of an enemy's mind in cycle order, which EnemyAIFSMController relies on when it
 * takes state + 1 as the next.
 */
namespace Brevane.Tarnwick.Enemies.Minds;

internal enum EnemyAIState { None, Patrol, Pursuit, AttackPrepare, Attack, PostAttack }

internal enum EnemyAITrigger { None, Patrol, EnemyInAggressionRadius, EnemyInAttackRadius, AttackPrepareEnd, AttackEnd, PostAttackEnd }
