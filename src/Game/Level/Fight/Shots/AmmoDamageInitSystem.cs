using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Shots;

/// <summary>Loads new shots with what their shooter is good for, and draws whether they are critical.</summary>
internal sealed class AmmoDamageInitSystem(Random random) : EntitySystem
{
    private readonly Query _shots = Query.All<Ammo, Damage, AmmoParentEntity>().None<DamageScaleApplied, DisposeTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
        {
            if (shot.Object<UnitCharacteristicManager>() is { } strength) Load(shot, shot.Read<AmmoParentEntity>().Parent, strength);
            shot.Set(new DamageScaleApplied(1, 0));
        }
    }

    private void Load(Entity shot, Entity shooter, UnitCharacteristicManager characteristics)
    {
        var isCrit = random.NextSingle() < ValueOf(CharacteristicsType.CritChance);
        var multiplier = isCrit ? ValueOf(CharacteristicsType.CritMultiplier) : 1;
        var parts = shooter.Object<HeroServiceModel>()?.AmmoAmount ?? 1;
        var hits = shot.Buffer<Damage>();
        if (shot.Read<Ammo>().IsPower)
            DamageConverter.SetupSpecialDamage(hits, shooter, ValueOf(CharacteristicsType.SpecialDamage), isCrit, parts, multiplier);
        else DamageConverter.SetupBaseAttackDamage(hits, shooter, characteristics.AllDamageStats(), parts, isCrit, multiplier);

        float ValueOf(CharacteristicsType type) => characteristics.GetStatRx(type).CurrentValue;
    }
}
