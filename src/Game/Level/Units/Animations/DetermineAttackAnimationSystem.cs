namespace Brevane.Tarnwick.Animations;

/// <summary>Lets each attack be seen once: the one asked for, or one that is drawn.</summary>
internal sealed class DetermineAttackAnimationSystem(Random random) : EntitySystem
{
    private readonly Query _heroes = Query.All<PlayerTag, CanAttackTag, AttackAnimationElement, AnimationState, AttackTag>()
        .Any<ManualAttackTriggerTag, PlayerSkillAttackTag>()
        .None<AnimationStateChangedTag, DeadTag, AttackBlockTag, PlayerInAttackAnimationTag>();

    private readonly Query _enemies = Query.All<EnemyTag, CanAttackTag, AttackAnimationElement, AnimationState, AttackTag>()
        .None<AnimationStateChangedTag, DeadTag, AttackBlockTag>();

    protected override void Update()
    {
        foreach (var hero in _heroes) Choose(hero);
        foreach (var enemy in _enemies) Choose(enemy);
    }

    private void Choose(Entity unit)
    {
        var isWanted = unit.Has<AttackTargetAnimation>();
        var shown = unit.Read<AnimationState>().Value;
        if (!unit.Read<AttackTag>().IsReset && !isWanted && shown?.StartsWith("Attack", StringComparison.Ordinal) == true) return;
        unit.ShowAnew(isWanted ? unit.Read<AttackTargetAnimation>().Animation : Draw(unit) ?? shown ?? "");
        unit.Remove<AttackTargetAnimation>();
        // One request, one attack: the next one asks anew.
        unit.Set(new AttackTag(IsReset: false));
    }

    /// <summary>The chances are upper limits that grow from one attack to the next.</summary>
    private string? Draw(Entity unit)
    {
        var roll = random.NextSingle();
        AttackAnimationElement? drawn = null;
        foreach (var attack in unit.Buffer<AttackAnimationElement>())
            if (attack.Chance >= roll && !(attack.Chance >= drawn?.Chance)) drawn = attack;
        return drawn?.Animation;
    }
}
