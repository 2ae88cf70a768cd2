using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Skills;
using Brevane.Tarnwick.Enemies;

namespace Brevane.Tarnwick.Skills;

/// <summary>Makes the entity of an effect: what it is, who casts it on whom, when it acts and how long it lasts.</summary>
internal sealed class EffectMaker(
    EntityManager entities, IArchetypeProvider archetypes, ISetupActionsConverter converter, IEffectTriggerService triggers)
{
    private readonly Query _enemies = Query.All<EnemyTag, PlayerTargetTag>().None<InActiveTag, DeadTag, DisposeTag>().In(entities);

    public void Make(IEffectModel model, Entity caster)
    {
        var (kind, parameters) = (model.EffectBaseModel, model.EffectParameters);
        var effect = entities.Create(archetypes.GetArchetype(kind.ArchetypeId, []))
            .Set(new EffectData(kind.Id, kind.ShowIcon, kind.SelfDestroyVfx))
            .Set(new EffectCaster(caster, caster.Has<Position>() ? caster.WorldPosition() : default, caster.Read<InstanceId>()))
            .Set(new EffectActionChance(parameters.ActionChance));
        foreach (var target in FindTargets(parameters.Targets, caster))
            if (!Ignores(target, kind.Id)) effect.Append(new EffectTarget(target));
        SetDuration(effect, kind.Duration);
        foreach (var action in converter.Convert(WithDamageOfShooter(kind.Components, caster))) action(effect);
        triggers.SetupTriggerParameters(effect, kind.Trigger);
        triggers.CreateInstantTrigger(caster, effect);
    }

    private IEnumerable<Entity> FindTargets(EffectTargets targets, Entity caster) => targets switch
    {
        EffectTargets.Caster => [caster],
        EffectTargets.CurrentTarget when caster.Has<NearestTarget>() => [caster.Read<NearestTarget>().Value],
        EffectTargets.AllTargets when caster.Has<MainPlayerTag>() => _enemies.ToArray(),
        EffectTargets.AllTargets => [entities.GetMainPlayerEntityOrDefault()],
        _ => [],
    };

    private static bool Ignores(Entity target, string effectId) =>
        target.Has<IgnoredEffect>() && target.Buffer<IgnoredEffect>().FindIndex(ignored => ignored.EffectId == effectId) >= 0;

    private static void SetDuration(Entity effect, IEffectDurationModel duration)
    {
        var count = (int)MathF.Round(duration.Value);
        if (duration.Type == DurationType.Time) effect.Set(new EffectTimeDuration(duration.Value));
        if (duration.Type == DurationType.Ticks) effect.Set(new EffectTickDuration(count));
        if (duration.Type == DurationType.CasterDie) effect.Set(new EffectCasterDieDuration(count));
    }

    // An enemy's shot casts with the strength of the enemy.
    private static IEnumerable<IComponentDataModel> WithDamageOfShooter(IReadOnlyList<IComponentDataModel> components, Entity caster)
    {
        if (!caster.Has<AmmoParentEntity>() || caster.Read<AmmoParentEntity>().Parent.Object<Enemy>() is not { } enemy) return components;
        return components.Select(component => component is DamageTableModel damage ? damage with { Value = enemy.EnemyModel.BaseDamage } : component);
    }
}
