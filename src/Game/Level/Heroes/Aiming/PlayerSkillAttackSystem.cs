namespace Brevane.Tarnwick.Heroes;

/// <summary>Leads the hero through its power attack: aiming stops the shots, letting go begins it, and its animation ends it.</summary>
internal sealed class PlayerSkillAttackSystem : EntitySystem
{
    private readonly Query _aiming = Query.All<MainPlayerTag, CanAttackTag, LinkedEntity>().Added<PlayerAutoAttackBlockTag>()
        .None<DeadTag, DisposeTag, PlayerSkillAttackTag>();

    private readonly Query _requests = Query.All<PlayerPowerfulAttackTag>().None<DisposeTag>();
    private readonly Query _heroes = Query.All<MainPlayerTag, CanAttackTag, LinkedEntity>();
    private readonly Query _done = Query.All<MainPlayerTag, PlayerAttackEndTag, PlayerSkillAttackTag, LinkedEntity>();

    protected override void Update()
    {
        foreach (var hero in _aiming)
        {
            hero.RemoveInParentAndChildren<AttackTag>();
            hero.Remove<PlayerAttackEndTag>();
        }
        foreach (var request in _requests)
        {
            foreach (var hero in _heroes) Begin(hero);
            request.Add<DisposeTag>();
        }
        foreach (var hero in _done)
        {
            hero.Remove<PlayerAutoAttackBlockTag>().Remove<PlayerAttackEndTag>();
            hero.RemoveInParentAndChildren<PlayerSkillAttackTag>();
            hero.RemoveInParentAndChildren<AttackTag>();
        }
    }

    private static void Begin(Entity hero)
    {
        hero.Remove<PlayerAttackEndTag>();   // a dash that cuts a power attack short leaves its end behind
        foreach (Entity part in hero.Linked)
        {
            part.Set(new AttackTag(IsReset: true)).Add<PlayerSkillAttackTag>();
            if (part.Has<CanAttackTag>()) part.Set(new AttackTargetAnimation("Attack2"));
        }
    }
}
