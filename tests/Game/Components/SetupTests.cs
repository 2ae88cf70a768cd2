/*
 * Builds entities in two stages, first from an archetype that gives them their components, then by
 * the setup actions of a row that fill in values. The tests hold these two apart and cross them
 * freely.
 */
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
        // Rows are also applied to kinds they were not written for, so a setup action must cope
        // with components that are absent.
        foreach (var id in ArchetypeProvider.Ids)
            foreach (var row in SetupActionsProvider.Ids) Make(id, row).Destroy();
    }

    [Fact]
    public void A_kind_decides_what_it_has_and_its_row_how_much()
    {
        Assert.Equal(1.25f, Make("archetype.enemy.skeleton", "enemy.skeleton").Read<StartMovementDelay>().Value);
        // The same row as above, but it must not add the delay to a kind that lacks it.
        Assert.False(Make("archetype.enemy.cultist", "enemy.skeleton").Has<StartMovementDelay>());
    }

    [Fact]
    public void A_ricochet_keeps_its_damage()
    {
        var arrow = Make("archetype.ammo.arrow", "player.crossbowman.ammo", "archetype.ammo.ricochet.extenstion");
        // Applied after the row of the ammo itself, so the checks see what is left once both have
        // run.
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
