using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Makes the hero an entity, with one more for the legs and one for the arms: each shows something of its own.</summary>
internal sealed class HeroToEcsConverter : SceneComponent, IEntityConverter
{
    private const string Archetype = "archetype.player.crossbowman";

    [Inject] private readonly ISetupActionsConverter _setups = null!;
    [Inject] private readonly IArchetypeProvider _archetypes = null!;
    [Inject] private readonly IAllHeroesCharacteristicsProvider _heroes = null!;

    public void Convert(Entity entity)
    {
        var hero = SceneObject.Get<HeroController>();
        var actions = _setups.Convert(hero.HeroServiceModel.Components);
        SetUp(entity, Archetype, actions);
        var body = Part(".body", actions).Add<AnimatedDeathTag>().Attach(hero.Figure.Body);
        var arms = Part(".arms", actions).Attach(hero.Figure.Arms);
        entity.Append<LinkedEntity>(body, arms);
        entity.Set(new InstanceId(hero.Id)).Set(new CharacterLocalCenterOffset(hero.CharacterCenter - hero.Position));
        entity.Attach(hero.HeroServiceModel);
        SetCharacteristics(entity, _heroes.GetHeroCharacteristics(hero.DbId)!);
    }

    private static void SetCharacteristics(Entity entity, IUnitCharacteristicManager characteristics)
    {
        entity.Attach(characteristics);
        entity.SetupResists(characteristics.AllResistStats());
        entity.SetupHealth(characteristics.GetStatRx(CharacteristicsType.Health).CurrentValue);
        entity.SetupMoveSpeed(characteristics.GetStatRx(CharacteristicsType.MoveSpeed).CurrentValue);
        entity.SetupAttackRange(characteristics.GetStatRx(CharacteristicsType.AttackRange).CurrentValue);
    }

    private Entity Part(string name, IReadOnlyList<SetupAction> actions)
    {
        var part = Scene.World.Entities.Create();
        SetUp(part, Archetype + name, actions);
        part.Remove<LootChanceModifierComponent>();   // luck is the hero's alone, and counts once
        return part;
    }

    private void SetUp(Entity entity, string archetype, IReadOnlyList<SetupAction> actions)
    {
        entity.Reshape(_archetypes.GetArchetype(archetype, []));
        foreach (var action in actions) action(entity);
    }
}
