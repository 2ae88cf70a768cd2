/*
 * Prepares the hero's entity for a dash and sets it right afterwards. At the start of a cast,
 * Begin clears the tags of an attack, blocks new ones and has FindEnd foretell the landing place;
 * when the first effect completes, End lets the hero attack again. The speed itself comes from the
 * ability's effects.
 */
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Abilities;

/// <summary>The hero's dash: it takes the hero where it goes, or where it looks, and during it nobody attacks.</summary>
internal sealed class HeroShiftAbilityUseCase(
    IAbilityUsePredicatesService predicates, IAbilityCooldownService cooldowns, ILevelGridsContainer grids, IGridHelperService places)
    : CommonAbilityUseCase(predicates, cooldowns)
{
    /// <summary>
    /// Set at the first completed effect, so that the second one does not run End again.
    /// </summary>
    private bool _hasAttackBack;

    protected override void OnStartCasting()
    {
        foreach (var target in CastContext.Targets)
            if (target is IHeroController { Entity.Exists: true } hero) Begin(hero);
    }

    protected override void OnEffectCompleted(IEffectController effect)
    {
        if (_hasAttackBack) return;   // the trail is to be seen a little longer than the dash takes
        _hasAttackBack = true;
        foreach (var target in CastContext.Targets)
            if (target.Entity.Exists) End(target.Entity);
    }

    private void Begin(IHeroController hero)
    {
        var entity = hero.Entity;
        entity.Remove<PlayerAutoAttackBlockTag>().Remove<PlayerAttackEndTag>().Remove<BlockHeroRotationInCastDurationTag>();
        entity.RemoveInParentAndChildren<PlayerSkillAttackTag>();
        entity.RemoveInParentAndChildren<AttackTag>();
        entity.RemoveInParentAndChildren<ManualAttackTriggerTag>();
        entity.RemoveInParentAndChildren<PlayerInAttackAnimationTag>();
        // End has to take back this tag, the next one and the loss of CanAttackTag; whoever adds a
        // block here must lift it there.
        entity.AddInParentAndChildren<AttackBlockTag>();
        entity.AddInParentAndChildren<BlockWalkOrIdleAnimationTag>();
        entity.Remove<CanAttackTag>();
        // A hero that stands still has no direction and would dash nowhere, so it takes the one it
        // faces. FindEnd reads this value, so it must be set first.
        if (entity.Read<MoveDirection>().Value == default) entity.Set(new MoveDirection(hero.Forward));
        FindEnd(hero);
    }

    private static void End(Entity hero)
    {
        hero.RemoveInParentAndChildren<AttackBlockTag>();
        hero.RemoveInParentAndChildren<BlockWalkOrIdleAnimationTag>();
        hero.Add<CanAttackTag>();
    }

    /// <summary>Where the dash will end decides whether pits on the way are jumped over.</summary>
    private void FindEnd(IHeroController hero)
    {
        // The dash is known by the type of its model; without one, the end position from before
        // stays.
        var dash = Ability.Effects.SelectMany(effect => effect.LogicModels).OfType<ModifyStatByCurveActionModel>().FirstOrDefault();
        if (dash is null) return;
        var (direction, speed) = (hero.Entity.Read<MoveDirection>().Value, hero.Entity.Read<MoveSpeed>().Value);
        // Speed 3, multiplier 1 and modifier 2 for .3 seconds give 3 * (1 + 2) * .3 = 2.7 along
        // the direction.
        var factor = hero.Entity.Read<MoveSpeedMultiplier>().Value + dash.StatModifier.Value;
        var way = direction * speed * factor * dash.TotalTime;
        var end = hero.Position + way;
        // Physics works out the end with the hero's collider; a hero without a body gets the plain
        // end of the way.
        hero.EndShiftPosition = hero.Entity.Object<Body>() is { } body ? body.Scene.Physics.FindEnd(body.Collider, hero.Position, way) : end;
        hero.IsWalkableEndShiftPosition = places.CanUseShift(hero.Position, end, GridAt(hero.Position), GridAt(end));
    }

    private ILevelGrid? GridAt(Vector2 place) => places.GetNearestGrid(grids.LevelGrids.Values, place);
}
