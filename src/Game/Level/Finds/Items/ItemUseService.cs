using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Skills;
using Brevane.Tarnwick.Sounds;

namespace Brevane.Tarnwick.Items;

internal interface IItemUseService
{
    /// <summary>Uses one up. Where nobody would feel it, the item is kept, and the answer is false.</summary>
    bool TryUse(ItemInfo item);
}

internal sealed class ItemUseService(
    ICharactersContainer characters, ILevelGameEntitiesProvider content, ISkillCastSystem skills, IItemUsingCooldownService cooldowns,
    IPlayerActiveItemProvider items, ISoundEffectPlayer sounds, FloorAnalyticsLogger records) : IItemUseService
{
    public bool TryUse(ItemInfo item)
    {
        if (item.Id is not { } id || characters.HeroRx.CurrentValue is not { Entity.Exists: true } hero || hero.Entity.Has<DeadTag>()) return false;
        if (content.GetLevelGameEntities().SkillModels.FirstOrDefault(skill => skill.Id == item.SkillId) is not { } skill) return false;
        if (!skills.CastSkill(skill, hero.Id)) return false;
        cooldowns.RunCooldown(id);
        items.DecreaseItem(id);
        records.ItemUse(id);
        if (skill.CastSound.Length > 0) sounds.PlayEvent(skill.CastSound);
        return true;
    }
}
