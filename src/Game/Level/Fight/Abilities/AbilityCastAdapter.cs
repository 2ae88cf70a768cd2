using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Lets the systems cast abilities: those of shots by name, and those that a unit always has.</summary>
internal sealed class AbilityCastAdapter(AbilityModelProvider abilities, ICharactersContainer characters, IAbilityCastService casting)
{
    /// <param name="targetIds">Enemies that were hit. Who is none of them is left out.</param>
    public void TryToCast(string abilityId, IReadOnlyCollection<int> targetIds)
    {
        if (characters.HeroRx.CurrentValue is not { } hero || abilities.Find(abilityId) is not { } interactor) return;
        casting.CastAbility(interactor, new(hero, [.. Enemies.Where(enemy => targetIds.Contains(enemy.Id))]));
    }

    /// <summary>Lets whoever it is cast on the hero.</summary>
    public void TryToCastFromEnemy(string abilityId, ICastEntity source)
    {
        if (characters.HeroRx.CurrentValue is { } hero && abilities.Find(abilityId) is { } interactor) casting.CastAbility(interactor, new(source, hero));
    }

    /// <summary>To be called in every frame: the ability's own conditions decide when it is cast.</summary>
    public void TryToCast(IAbilityInteractor interactor, int casterInstanceId)
    {
        if (interactor.CanUse.CurrentValue && characters.HeroRx.CurrentValue is { } hero) Cast(interactor, casterInstanceId, hero);
    }

    private void Cast(IAbilityInteractor interactor, int casterInstanceId, ICastEntity hero)
    {
        if (hero.Id == casterInstanceId) casting.CastAbility(interactor, new(hero, [.. Enemies]));
        else if (Enemies.FirstOrDefault(enemy => enemy.Id == casterInstanceId) is { } caster) casting.CastAbility(interactor, new(caster, hero));
    }

    private IEnumerable<ICastEntity> Enemies => characters.EnemiesRx.SelectMany(room => room.Value);
}
