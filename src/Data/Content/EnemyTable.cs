/*
 * Turns each entry of EnemyKinds into a model with its loot, skills and companion. The skills must
 * be built first, because a kind names them only by id.
 */
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Skills;

namespace Brevane.Tarnwick.Data.Content;

/// <summary>What enemies have beside their numbers.</summary>
internal static class EnemyTable
{
    public static IReadOnlyList<IEnemyServiceModel> Make(IReadOnlyList<ISkillModel> skills)
    {
        // Chance 0: only what the hero carries makes a heart drop.
        var heart = new LootModel("loot.heal", 0, [new QuantityRewardLootModel(1, 1, new InteractiveItemModel("level.item.heal", "Heal"))]);
        // The list is filled at once, so a skill id that is not in the table throws here. The
        // enemies share the one heart model.
        return [.. EnemyKinds.All.Select(Model)];

        EnemyServiceModel Model(EnemyKind kind) => new(
            kind.Id, heart, kind.AttackSkills is [] ? [] : [new SkillsModel(kind.AttackSkills)],
            [.. kind.Skills.Select(id => skills.First(skill => skill.Id == id))], kind.Companion, IsSkillOnSelfAnimation: kind.Clip == AttackClip.Bless);
    }
}
