using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Skills;

namespace Brevane.Tarnwick.Data.Content;

/// <summary>What enemies have beside their numbers.</summary>
internal static class EnemyTable
{
    private static readonly string[] Ids =
    [
        "enemy.imp.up.miniboss", "enemy.dog.miniboss", "enemy.skeleton.stormtrooper.miniboss", "enemy.cultist.mage.miniboss",
        "enemy.golem.miniboss", "enemy.golem.red.miniboss", "enemy.rat", "enemy.alpha.rat", "enemy.shaggy.rat", "enemy.shaggy.rat.warrior",
        "enemy.rat.tutorial", "enemy.shaggy.rat.tutorial", "enemy.shaggy.rat.warrior.tutorial", "enemy.slime", "enemy.slime.red",
        "enemy.slime.boss.red", "enemy.slimesmall", "enemy.slime.big", "enemy.slime.small.red", "enemy.slime.big.red", "enemy.dog",
        "enemy.cultist.assassin", "enemy.cultist", "enemy.cultist.healer", "enemy.cultist.mage", "enemy.cultist.high.mage",
        "enemy.cultist.elder.mage", "enemy.cultist.avatar", "enemy.cultist.boss.avatar", "enemy.imp", "enemy.imp.black",
        "enemy.imp.black.boss", "enemy.imp.up", "enemy.imp.sublime", "enemy.skeleton", "enemy.skeleton.warrior",
        "enemy.skeleton.ancient.warrior", "enemy.skeleton.titan", "enemy.skeleton.god.bones", "enemy.skeleton.stormtrooper", "enemy.golem",
        "enemy.golem.red", "enemy.golem.boss", "enemy.knight.boss", "enemy.knight", "enemy.knight.lord",
    ];

    public static IReadOnlyList<IEnemyServiceModel> Make(IReadOnlyList<ISkillModel> skills)
    {
        // Chance 0: only what the hero carries makes a heart drop.
        var heart = new LootModel("loot.heal", 0, [new QuantityRewardLootModel(1, 1, new InteractiveItemModel("level.item.heal", "Heal"))]);
        return [.. Ids.Select(Enemy)];

        IEnemyServiceModel Enemy(string id)
        {
            var plain = new EnemyServiceModel(id, heart, [], []);
            return id switch
            {
                "enemy.cultist.mage.miniboss" => plain with { Skills = Skill("skill.teleport.random.position") },
                "enemy.slime.red" or "enemy.slime.boss.red" => plain with { Skills = Skill("skill.death.damage") },
                "enemy.cultist" => plain with { Skills = Skill("skill.teleport.random.position"), Components = Casts("skill.skeleton.spawn") },
                "enemy.cultist.healer" => plain with
                {
                    Skills = Skill("skill.teleport.random.position"),
                    Components = Casts("skill.cultist.heal.allies"),
                    IsSkillOnSelfAnimation = true,
                },
                "enemy.knight.boss" => plain with { ChildModel = KnightGirl() },
                _ => plain,
            };
        }

        ISkillModel[] Skill(string id) => [skills.First(skill => skill.Id == id)];
    }

    private static IComponentDataModel[] Casts(string skill) => [new SkillsModel([skill])];

    private static EnemyChildModel KnightGirl() =>
        new("enemy.knight.girl", "GirlFireAmmo", AttackMode.Single, [], new Dictionary<AmmoFxEvent, string> { [AmmoFxEvent.OnSpawn] = "FireBall" });
}
