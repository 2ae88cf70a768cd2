using Brevane.Tarnwick.Skills;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.LevelItems;

/// <summary>Active items cast their skill on the hero, unless he has gone away again.</summary>
internal sealed class LevelItemSkillSystem(ISkillCastSystem skills, ISoundEffectPlayer sounds) : EntitySystem
{
    private const string HealSound = "HealSkill";

    private readonly Query _active = Query.All<LevelItemSkill, LevelItem, Position, ActiveTag>().None<DisposeTag>();

    protected override void Update()
    {
        if (Entities.GetMainPlayerEntityOrDefault() is not { IsNull: false } hero) return;
        foreach (var item in _active)
        {
            var rule = item.Read<LevelItem>();
            item.Remove<ActiveTag>();
            if (Vector2.Distance(item.WorldPosition(), hero.WorldPosition()) > rule.ActivationDistance)
            {
                item.Remove<ActivationItemCooldown>();
                continue;
            }
            if (!item.Has<NearestTarget>()) continue;
            item.Set(new NearestTarget { Value = hero });
            skills.CastSkill(item.Read<LevelItemSkill>().SkillId, item);
            if (!rule.DestroyAfterActivation) continue;
            sounds.PlayEvent(HealSound);   // only hearts are used up
            item.Add<DisposeTag>();
        }
    }
}
