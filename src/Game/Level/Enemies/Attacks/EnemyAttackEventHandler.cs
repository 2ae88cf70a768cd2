using Brevane.Engine.Animation;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Models.EnemyBehavior;
using Brevane.Tarnwick.Data.Models.EnemyBehavior.StatesLogic;
using Brevane.Tarnwick.Shots;
using Brevane.Tarnwick.Skills;

namespace Brevane.Tarnwick.Enemies;

/// <summary>Hears what happens in an enemy's clips, and lets it happen in the rules.</summary>
internal sealed class EnemyAttackEventHandler : BaseAnimationEventHandler
{
    public const string PrepareEnd = "OnAttackPrepareEndEvent";

    private const string Blow = "OnAttackEvent", End = "OnAttackEnd";

    [Inject] private readonly IAttackService _attacks = null!;
    [Inject] private readonly IRandomProvider _chance = null!;
    [Inject] private readonly IEffectTriggerService _effects = null!;

    private Enemy _enemy = null!;
    private Animator _animator = null!;
    private string _ammoId = "", _criticalAmmoId = "";
    private bool _isDisarmed;

    protected override void OnStarted()
    {
        _enemy = SceneObject.Get<Enemy>();
        _ammoId = _enemy.EnemyId + ".ammo";
        _criticalAmmoId = _ammoId + ".crit";
        _animator = SceneObject.Get<UnitFigure>().Animator;
        _animator.Reached += Hear;
        _animator.Reached += EventFired;
    }

    /// <summary>
    /// Takes an attack from the enemy that it has announced. One that is in the air already comes down where it would have, but hurts nobody.
    /// </summary>
    public void Interrupt()
    {
        if (_animator.State is not ("Attack" or "Attack2") || _enemy.Entity is not { Exists: true } entity || entity.Has<DeadTag>()) return;
        if (entity.Has<DashAttackParameters>()) entity.Write<DashAttackParameters>().DashDamage = 0;
        _isDisarmed = true;
        if (entity.Has<AttackStartTag>() && (entity.Has<DashAttackTag>() || entity.Has<JumpAttackStateTag>())) return;
        if (entity.Has<DashAttackParameters>()) entity.Write<DashAttackParameters>().Reset();
        entity.Remove<AttackPrepareStartTag>().Remove<AttackPrepareEndTag>().Remove<AttackTag>();
        _animator.SetTrigger(EnemyClips.Stunned);
        Hear(End);
    }

    private void Hear(string clipEvent)
    {
        if (_enemy.Entity is not { Exists: true } entity) return;
        if (clipEvent == "OnEndDeathEventHandler") entity.Add<DisposeTag>();   // a boss lies before it goes
        if (entity.Has<DeadTag>() || entity.Has<DisposeTag>()) return;
        switch (clipEvent)
        {
            case "OnAttackPrepareStartEvent":
                _isDisarmed = false;
                entity.Add<AttackPrepareStartTag>();
                if (_enemy.CurrentState is null) _enemy.Flash(_animator.TimeOf(_animator.State, Blow));   // all others announce it as they aim
                break;
            case PrepareEnd: entity.Add<AttackPrepareEndTag>(); break;
            case "OnAttackStartedEvent":
                entity.Remove<AttackPrepareStartTag>().Remove<AttackPrepareEndTag>().Add<AttackStartTag>();
                _enemy.AttackStatus = AttackStatus.AttackInProgress;
                break;
            case Blow:
                Strike(_ammoId, withSkill: _enemy.EnemyServiceModel is { IsSkillOnSelfAnimation: false });
                break;
            case "OnCritAttackEvent": Strike(_criticalAmmoId, withSkill: true); break;
            case "CastSkillEvent": entity.Add<EnemyCastSkillTag>(); break;
            case End:
                entity.Remove<AttackStartTag>().Add<AttackEndTag>();
                _enemy.AttackStatus = AttackStatus.AttackEnd;
                break;
        }
    }

    private void Strike(string ammoId, bool withSkill)
    {
        if (_isDisarmed) return;
        var look = _enemy.EnemyVisualModel;
        var (amount, delay) = _enemy.CurrentState is AttackStateModel { Logic: MinMaxProjectilesAmountLogic shots }
            ? (_chance.SystemRandom.Next(shots.MinValue, shots.MaxValue + 1), shots.SpawnDelayIntervalMs / 1000f)
            : (1, 0);
        var muzzles = _enemy.StartAttackPositions;
        _attacks.AttackOfEnemy(_enemy.Entity, look.AttackMode, look.AmmoPrefab, ammoId, muzzles, look.AmmoSounds, amount, delay);
        SceneObject.Get<EnemyVfxPresenter>().OnAttackHit(muzzles[0]);
        _effects.CreateDamageTrigger(_enemy.Id);
        if (withSkill) _enemy.Entity.Add<EnemyCastSkillTag>();
    }
}
