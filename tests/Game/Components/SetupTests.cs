using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;

namespace Brevane.Tarnwick.Tests.Components;

public class SetupTests
{
    private readonly EntityManager _entities = new World().Entities;
    private readonly ArchetypeProvider _archetypes = new();
    private readonly SetupActionsProvider _setups = new();

    [Fact]
    public void Every_kind_can_be_made_and_every_row_applied_to_it()
    {
        foreach (var id in ArchetypeProvider.Ids)
            foreach (var row in SetupActionsProvider.Ids) Make(id, row).Destroy();
    }

    [Theory]
    [InlineData("enemy.rat", 9)]
    [InlineData("enemy.knight.boss", 17)]
    [InlineData("enemy.golem.boss", 13)]
    [InlineData("enemy.skeleton.stormtrooper.miniboss", 15)]
    [InlineData("enemy.rat.ammo", 9)]
    [InlineData("enemy.cultist.ammo", 3)]
    public void A_row_is_complete(string id, int actions) => Assert.Equal(actions, _setups.TryGetSetupActions(id)!.Count);

    [Fact]
    public void A_kind_decides_what_it_has_and_its_row_how_much()
    {
        var skeleton = Make("archetype.enemy.skeleton", "enemy.skeleton");
        Assert.Equal(3.3333f, skeleton.Read<AttackSpeedMultiplier>().Value);
        Assert.Equal(default, skeleton.Read<AttackCooldown>());
        Assert.False(Make("archetype.enemy.cultist.mage.miniboss", "enemy.cultist.mage.miniboss").Has<AggressiveCooldown>());
    }

    [Fact]
    public void A_ricochet_keeps_its_damage()
    {
        var arrow = Make("archetype.ammo.arrow", "player.crossbowman.ammo", "archetype.ammo.ricochet.extenstion");
        foreach (var action in _setups.TryGetSetupActions("ammo.ricochet.extension")!) action(arrow);
        Assert.Equal(3, arrow.Read<AmmoRicochetParameters>().Quantity);
        Assert.False(arrow.Read<AmmoDamageParameters>().IsSingleApplyDamageAmmo);
        Assert.False(arrow.Has<AmmoBlankDestroyTag>());
    }

    private Entity Make(string archetype, string row, params string[] extensions)
    {
        var entity = _entities.Create(_archetypes.GetArchetype(archetype, extensions));
        foreach (var action in _setups.TryGetSetupActions(row)!) action(entity);
        return entity;
    }
}
