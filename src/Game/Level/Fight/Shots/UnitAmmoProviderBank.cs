using Brevane.Tarnwick.Data.Models;

namespace Brevane.Tarnwick.Shots;

/// <summary>What a unit shoots with: its own shot, until an artifact puts another one in its place.</summary>
/// <param name="powerAttackAmmo">None for a hero whose power attack is no shot.</param>
internal sealed class UnitAmmoConfigProvider(int unitId, IAmmoModel baseAttack, IAmmoModel? powerAttackAmmo)
{
    public int UnitId => unitId;

    public IAmmoModel StandartBaseAttackAmmo { get; } = baseAttack;

    public IAmmoModel? PowerAttackAmmo => powerAttackAmmo;

    public IAmmoModel CurrentBaseAttackAmmo { get; private set; } = baseAttack;

    public void ReplaceBaseAttack(IAmmoModel ammo) => CurrentBaseAttackAmmo = ammo;

    public void SetDefaultBaseAttackAmmo() => CurrentBaseAttackAmmo = StandartBaseAttackAmmo;
}

/// <summary>The shots of all units by their instance ids.</summary>
internal sealed class UnitAmmoProviderBank
{
    private readonly Dictionary<int, UnitAmmoConfigProvider> _units = [];

    public void AddUnitAmmoConfigs(UnitAmmoConfigProvider unit) => _units[unit.UnitId] = unit;

    public UnitAmmoConfigProvider? GetUnitAmmoProvider(int unitId) => _units.GetValueOrDefault(unitId);
}
