using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Shots;

/// <summary>
/// Loads new shots with what their shooter is good for, and draws whether they are critical. Without a shooter they keep what their row says.
/// </summary>
internal sealed class AmmoDamageInitSystem(Random random) : EntitySystem
{
    private readonly Query _shots = Query.All<Ammo, Damage, AmmoParentEntity>().None<DamageScaleApplied, DisposeTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
        {
            var shooter = shot.Read<AmmoParentEntity>().Parent;
            if (shooter.Object<UnitCharacteristicManager>() is { } characteristics) Load(shot, shooter, characteristics);
            shot.Set(new DamageScaleApplied(1, 0));
        }
    }

    private void Load(Entity shot, Entity shooter, UnitCharacteristicManager characteristics)
    {
        var isCrit = random.NextSingle() < ValueOf(CharacteristicsType.CritChance);
        var multiplier = isCrit ? ValueOf(CharacteristicsType.CritMultiplier) : 1;
        var parts = shooter.Object<HeroServiceModel>()?.AmmoAmount ?? 1;
        var hits = shot.Buffer<Damage>();
        hits.Clear();
        if (shot.Read<Ammo>().IsPower)
            DamageConverter.SetupSpecialDamage(hits, shooter, ValueOf(CharacteristicsType.SpecialDamage), isCrit, parts, multiplier);
        else DamageConverter.SetupBaseAttackDamage(hits, shooter, characteristics.AllDamageStats(), parts, isCrit, multiplier);

        float ValueOf(CharacteristicsType type) => characteristics.GetStatRx(type).CurrentValue;
    }
}
