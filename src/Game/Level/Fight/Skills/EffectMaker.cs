/*
 * Turns an effect model and its caster into one entity that carries what later steps need:
 * identity, caster, action chance, targets, duration and whatever the setup actions add. Make runs
 * these steps in order, then sets the trigger parameters and creates an instant trigger that
 * points at the effect. ActsOnAnybody asks beforehand whether a cast would reach somebody, using
 * the same enemy query and the same immunity test as the real cast. Converted setup actions are
 * kept and shared between casts of equal strength.
 */
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Skills;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.LevelItems;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Skills;

/// <summary>Makes the entity of an effect: what it is, who casts it on whom, when it acts and how long it lasts.</summary>
internal sealed class EffectMaker(
    EntityManager entities, IArchetypeProvider archetypes, ISetupActionsConverter converter, IEffectTriggerService triggers)
{
    /// <summary>
    /// A list in the key compares by its own equality, which for ordinary lists is identity: a hit
    /// needs the same list instance, not just equal contents. A null strength is a key of its own.
    /// </summary>
    private readonly Dictionary<(IReadOnlyList<IComponentDataModel> Components, float? Damage), IReadOnlyList<SetupAction>> _actions = [];
    private readonly Query _enemies = Query.All<EnemyTag, PlayerTargetTag>().None<InActiveTag, DeadTag, DisposeTag>().In(entities);

    public void Make(IEffectModel model, Entity caster)
    {
        var (kind, parameters) = (model.EffectBaseModel, model.EffectParameters);
        // EffectData has to be set before AddTargets, which reads the effect's id from it. A
        // caster without a Position is recorded at the default position, but an InstanceId is
        // required.
        var effect = entities.Create(archetypes.GetArchetype(kind.ArchetypeId, []))
            .Set(new EffectData(kind.Id, kind.ShowIcon, kind.SelfDestroyVfx))
            .Set(new EffectCaster(caster, caster.Has<Position>() ? caster.WorldPosition() : default, caster.Read<InstanceId>()))
            .Set(new EffectActionChance(parameters.ActionChance));
        AddTargets(effect, parameters.Targets, caster);
        SetDuration(effect, kind.Duration);
        var actions = ActionsOf(kind.Components, DamageOfCaster(caster));
        for (var index = 0; index < actions.Count; index++) actions[index](effect);
        triggers.SetupTriggerParameters(effect, kind.Trigger);
        // Made for every effect, whatever its trigger model, and last, so that the trigger refers
        // to an effect that is already complete.
        triggers.CreateInstantTrigger(caster, effect);
    }

    /// <summary>False for an effect on all enemies while there are none, or only such that shrug it off.</summary>
    public bool ActsOnAnybody(IEffectModel model, Entity caster)
    {
        // Only an all-target effect of the main player depends on who is there, so the enemies are
        // searched for that case alone.
        if (model.EffectParameters.Targets != EffectTargets.AllTargets || !caster.Has<MainPlayerTag>()) return true;
        foreach (var enemy in _enemies)
            if (!Ignores(enemy, model.EffectBaseModel.Id)) return true;
        return false;
    }

    private void AddTargets(Entity effect, EffectTargets targets, Entity caster)
    {
        // AllTargets depends on the side: the main player's reaches each enemy of the query,
        // anybody else's reaches the main player. The guarded case must stay above the plain one.
        // CurrentTarget without a NearestTarget matches no case, and the effect is made without
        // targets.
        switch (targets)
        {
            case EffectTargets.Caster: AddTarget(effect, caster); break;
            case EffectTargets.CurrentTarget when caster.Has<NearestTarget>(): AddTarget(effect, caster.Read<NearestTarget>().Value); break;
            case EffectTargets.AllTargets when caster.Has<MainPlayerTag>():
                foreach (var enemy in _enemies) AddTarget(effect, enemy);
                break;
            case EffectTargets.AllTargets: AddTarget(effect, entities.GetMainPlayerEntityOrDefault()); break;
        }
    }

    private static void AddTarget(Entity effect, Entity target)
    {
        if (!Ignores(target, effect.Read<EffectData>().Id)) effect.Append(new EffectTarget(target));
    }

    private static bool Ignores(Entity target, string effectId)
    {
        if (target.Has<IgnoredEffect>())
            foreach (var ignored in target.Buffer<IgnoredEffect>())
                if (ignored.EffectId == effectId) return true;
        return false;
    }

    /// <summary>
    /// Time keeps its fraction, while the other two types take a whole count. MathF.Round sends
    /// halves to the even number, so 2.5 becomes 2 and 3.5 becomes 4.
    /// </summary>
    private static void SetDuration(Entity effect, IEffectDurationModel duration)
    {
        var count = (int)MathF.Round(duration.Value);
        if (duration.Type == DurationType.Time) effect.Set(new EffectTimeDuration(duration.Value));
        if (duration.Type == DurationType.Ticks) effect.Set(new EffectTickDuration(count));
        if (duration.Type == DurationType.CasterDie) effect.Set(new EffectCasterDieDuration(count));
    }

    // An enemy's shot casts with the strength of the enemy, and so does what he has left behind.
    private static float? DamageOfCaster(Entity caster) =>
        caster.Object<LevelLootObject>()?.Strength ??
        (caster.Has<AmmoParentEntity>() ? caster.Read<AmmoParentEntity>().Parent : caster).Object<Enemy>()?.EnemyModel.BaseDamage;

    /// <summary>Made once for each strength, since in a fight the same shots cast the same effects again and again.</summary>
    private IReadOnlyList<SetupAction> ActionsOf(IReadOnlyList<IComponentDataModel> components, float? strength) =>
        _actions.TryGetValue((components, strength), out var known) ? known : _actions[(components, strength)] = Convert(components, strength);

    /// <summary>
    /// Damage is a share of the caster's strength: strength 40 with a Share of 0.5 gives a Value of
    /// 20. The copy made by "with" keeps the shared model unchanged for other casters. Without a
    /// strength the model's own Value stands.
    /// </summary>
    private IReadOnlyList<SetupAction> Convert(IReadOnlyList<IComponentDataModel> components, float? strength) =>
        converter.Convert(components.Select(component =>
            strength is { } value && component is DamageTableModel damage ? damage with { Value = value * damage.Share } : component));
}
