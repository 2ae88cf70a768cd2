namespace Brevane.Tarnwick.Heroes;

/// <summary>Begins an attack as soon as the player wants one and nothing is in the way.</summary>
[SuspendableSystem]
internal sealed class PlayerAutoAttackSystem : EntitySystem
{
    private readonly Query _wanting = Query.All<MainPlayerTag, ManualAttackTriggerTag, LinkedEntity, NearestTarget>()
        .None<DeadTag, DisposeTag, AutoAttackPauseTag, PlayerAutoAttackBlockTag, PlayerSkillAttackTag, AttackTag, PlayerInAttackAnimationTag>();

    private readonly Query _attacking = Query.All<MainPlayerTag, ManualAttackTriggerTag, LinkedEntity, NearestTarget>().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var hero in _wanting)
            foreach (Entity part in hero.Linked)
                if (part.Has<CanAttackTag>()) part.Set(new AttackTag(IsReset: true));
    }

    /// <summary>What was wanted before a pause is forgotten.</summary>
    protected override void Stop()
    {
        foreach (var hero in _attacking)
        {
            hero.RemoveInParentAndChildren<ManualAttackTriggerTag>();
            hero.RemoveInParentAndChildren<AttackTag>();
            hero.Remove<PlayerAttackEndTag>();
        }
    }
}
