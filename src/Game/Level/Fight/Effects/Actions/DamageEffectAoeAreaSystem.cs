using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Shots;

namespace Brevane.Tarnwick.Effects.Actions;

/// <summary>Lets the areas that enemies strike hurt the hero who stands in them.</summary>
internal sealed class DamageEffectAoeAreaSystem : EntitySystem
{
    private readonly Query _hero =
        Query.All<CanReceiveDamage, MainPlayerTag, Position, CharacterLocalCenterOffset, Damage>().None<DeadTag, DisposeTag, InActiveTag>();
    private readonly Query _circles = Query.All<DamageEffectAoeTag, EffectCaster, AoeEffectCircleArea, Damage>()
        .Added<EffectActionTag>().None<DeadTag, DisposeTag, EffectDestroyTag>();
    private readonly Query _rectangles = Query.All<DamageEffectAoeTag, EffectTag, AoeEffectRectangleArea, Damage, EffectCaster>()
        .Reshaped().None<DeadTag, DisposeTag>();

    protected override void Update()
    {
        foreach (var effect in _circles)
        {
            if (effect.Buffer<Damage>().IsEmpty) continue;
            Strike(effect, effect.Read<AoeEffectCircleArea>());
            AtFrameEnd.Remove<EffectActionTag>(effect);
        }
        foreach (var effect in _rectangles)
        {
            if (effect.Buffer<Damage>().IsEmpty || FindStriker(effect) is not { IsNull: false } striker) continue;
            Sweep(effect, striker);
            effect.Buffer<Damage>().Clear();   // a pause lets it last, but nobody is struck twice
        }
    }

    /// <summary>Tells whether the hero stood there.</summary>
    /// <param name="direction">Of a blow, which is aimed at the middle of his body. Everything else lies on the ground.</param>
    private bool Strike<T>(Entity effect, T area, Vector2? direction = null) where T : IAoeEffectArea
    {
        foreach (var hero in _hero)
        {
            var place = hero.WorldPosition();
            if (direction is not null) place += hero.Read<CharacterLocalCenterOffset>().Value;
            if (!area.IsPointWithinArea(place, effect.Read<EffectCaster>().CastPosition, direction)) continue;
            effect.Buffer<Damage>().CopyTo(hero);
            return true;
        }
        return false;
    }

    private void Sweep(Entity effect, Entity striker)
    {
        var area = effect.Read<AoeEffectRectangleArea>();
        var direction = (striker.Read<ComplexAttackParameters>().AttackTargetPosition - effect.Read<EffectCaster>().CastPosition).Normalized();
        if (Strike(effect, area, direction))
            effect.Read<EffectCaster>().Caster.Object<SceneObject>()?.Find<IAmmoSoundEventHandler>()?.TryPlaySoundForEvent(AmmoFxEvent.OnHit);
        striker.Object<SceneObject>()?.Find<EnemyVfxPresenter>()?.OnAoeAreaAttackHit(direction, area.Width);
    }

    /// <summary>The enemy whose shot has cast the effect. Without either the effect strikes nobody.</summary>
    private static Entity FindStriker(Entity effect)
    {
        var caster = effect.Read<EffectCaster>().Caster;
        var striker = caster.Has<AmmoParentEntity>() ? caster.Read<AmmoParentEntity>().Parent : default;
        return striker.Has<ComplexAttackParameters>() ? striker : default;
    }
}
