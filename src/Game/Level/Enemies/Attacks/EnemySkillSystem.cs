using Brevane.Tarnwick.Skills;

namespace Brevane.Tarnwick.Enemies.Attacks;

/// <summary>Lets an enemy cast one of its skills when its clip has come so far.</summary>
[SuspendableSystem]
internal sealed class EnemySkillSystem(ISkillCastSystem skills, Random random) : EntitySystem
{
    private readonly Query _casters = Query.All<CanAttackTag, EnemyTag, InstanceId, SkillElement>().Added<EnemyCastSkillTag>();

    protected override void Update()
    {
        foreach (var caster in _casters)
        {
            var known = caster.Buffer<SkillElement>();
            if (!known.IsEmpty) skills.CastSkill(known[random.Next(known.Count)].Id, caster);
            caster.Remove<EnemyCastSkillTag>();
        }
    }
}
