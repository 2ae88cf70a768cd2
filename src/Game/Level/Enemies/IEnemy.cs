using Brevane.Tarnwick.Abilities;
using Brevane.Tarnwick.Data.Models.EnemyBehavior;
using Brevane.Tarnwick.Loot;

namespace Brevane.Tarnwick.Enemies;

/// <summary>How far an enemy's attack has come.</summary>
internal enum AttackStatus { None, AttackInProgress, AttackEnd }

/// <summary>An enemy, as the other features of a level see it.</summary>
internal interface IEnemy : IDestroyable, ICastEntity
{
    /// <summary>Its kind, as "enemy.rat".</summary>
    string EnemyId { get; }

    Vector2 Position { get; }

    /// <summary>The step of its class that was chosen for its wave.</summary>
    int Strength { get; set; }

    /// <summary>The same, counted on over all rounds through the steps.</summary>
    int FinalLvl { get; set; }

    /// <summary>How strong its group was meant to be, as "Weak".</summary>
    string WaveConf { get; set; }

    float BaseDamage { get; }

    AttackStatus AttackStatus { get; set; }

    /// <summary>What its mind does now, and what follows.</summary>
    IBehaviorStateModel? CurrentState { get; set; }

    IBehaviorStateModel? NextState { get; set; }

    /// <summary>The game time at which it has rested from its last attack.</summary>
    double PostAttackEnd { get; set; }

    /// <summary>Seconds that its attack is announced for, at the clip's own pace.</summary>
    float AttackPrepareAnimClipLength { get; }

    /// <summary>Its share of what the run pays.</summary>
    IReadOnlyList<IRewardModelLootInfo> CarriedLoot { get; set; }

    void Flash(float seconds);
}
