namespace Brevane.Tarnwick.Enemies.Minds;

public enum EnemyAIState { None, Patrol, Pursuit, AttackPrepare, Attack, PostAttack }

public enum EnemyAITrigger { None, Patrol, EnemyInAggressionRadius, EnemyInAttackRadius, AttackPrepareEnd, AttackEnd, PostAttackEnd }
