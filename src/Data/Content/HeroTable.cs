/*
 * Describes the playable heroes: their shots, how many they fire and the components they start
 * with. The shots are looked up by id, so the ammo has to be built first and a missing id throws.
 */
using System.Numerics;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Skills;

namespace Brevane.Tarnwick.Data.Content;

internal static class HeroTable
{
    public static IReadOnlyList<IHeroServiceModel> Make(IReadOnlyDictionary<string, IAmmoModel> ammo)
    {
        // Health and speed are those of the hero's level once the entity is built.
        IComponentDataModel[] components =
        [
            new HealthModel(0),
            new NearestTargetChangeDelayModel(0),
            new MoveSpeedModel(4.9f),
            new SlowdownOnAttackModel(-.3f),
            new AttackSpeedMultiplierModel(1.5f),
            new CharacterAttackDirectionModel(Vector2.UnitX),
            new MoveSpeedMultiplierModel(1, .2f, 8.5f),
            new AttackAnimationsModel([new(UnitAnimationStates.Attack, 1), new(UnitAnimationStates.Attack2, 1)]),
            new LootChanceModifierModel("loot.heal", 15),
        ];
        // Both heroes share one components array, so a change to a value there applies to both.
        // Selma has no power shot, hence the null.
        return
        [
            new HeroServiceModel(HeroIdProvider.CrossbowmanBram, ammo["arrow.physical"], ammo["arrow.skill.power"], components, AmmoAmount: 2),
            new HeroServiceModel(HeroIdProvider.Selma, ammo["projectile.fireball"], null, components, AmmoAmount: 1),
        ];
    }
}
