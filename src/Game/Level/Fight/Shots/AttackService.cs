using Brevane.Engine.Loop;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Sounds;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Shots;

internal sealed class AttackService(
    Scene scene, ILevelContainer level, GameLoop loop, ISetupActionsProvider setups, ISetupActionsConverter converter, UnitAmmoProviderBank bank, IRandomProvider chance,
    ISoundEffectPlayer sounds) : IAttackService
{
    private readonly List<Shot> _shots = [];

    public event Action<bool>? HeroAttackCreated;

    public void AttackOfHero(
        Entity hero, IReadOnlyList<string> setupActionIds, ReadOnlySpan<Vector2> startPositions,
        IReadOnlyCollection<string> archetypeExtensionsIds)
    {
        if (bank.GetUnitAmmoProvider(hero.Read<InstanceId>())?.CurrentBaseAttackAmmo is not { } ammo) return;
        var actions = new List<SetupAction>();
        foreach (var id in setupActionIds)
        {
            if (setups.TryGetSetupActions(id) is not { } row) return;
            actions.AddRange(row);
        }
        actions.AddRange(converter.ConvertAmmo(ammo, isPower: false));
        ShotPattern.Fill(_shots, AttackMode.Single, startPositions, DirectionOf(hero, startPositions), null, 1, 0, chance.SystemRandom);
        Fire(new(hero, ammo.PrefabName, new(actions, archetypeExtensionsIds), ammo.Sounds));
        HeroAttackCreated?.Invoke(false);
    }

    public void AttackOfEnemy(
        Entity enemy, AttackMode mode, string ammoPrefabName, string ammoSetupId, ReadOnlySpan<Vector2> startPositions,
        IReadOnlyDictionary<AmmoFxEvent, string> ammoSounds, int amount = 1, float delay = 0)
    {
        if (!enemy.Exists) return;
        enemy.Remove<BlockWalkOrIdleAnimationTag>();
        Shoot(enemy, mode, ammoPrefabName, ammoSetupId, startPositions, ammoSounds, amount, delay);
        if (enemy.Has<OptimalDistanceBehaviorTag>() || enemy.Has<SpurtBehaviorTag>() || enemy.Has<StaticEnemyBehaviorTag>()) return;
        if (enemy.Has<HauntEnemyBehaviorTag>()) return;   // or it would bite again before this bite is over
        enemy.Remove<AttackTag>().Add<AttackEndTag>();
    }

    public void AttackOfCompanion(Entity enemy, IEnemyChildModel companion, Vector2 startPosition) =>
        Shoot(enemy, companion.AttackMode, companion.AmmoPrefabName, companion.Id + ".ammo", [startPosition], companion.AmmoSounds, amount: 1, delay: 0);

    public void SpawnAmmoOnPosition(
        Entity parent, string ammoPrefabName, Vector2 position, Vector2 direction, string ammoSetupId,
        IReadOnlyDictionary<AmmoFxEvent, string> ammoSounds, params SetupAction[] setupActions)
    {
        if (setups.TryGetSetupActions(ammoSetupId) is { } row)
            Spawn(new(parent, ammoPrefabName, new(setupActions is [] ? row : [.. row, .. setupActions], []), ammoSounds), new(position, direction));
    }

    private void Shoot(
        Entity enemy, AttackMode mode, string ammoPrefabName, string ammoSetupId, ReadOnlySpan<Vector2> startPositions,
        IReadOnlyDictionary<AmmoFxEvent, string> ammoSounds, int amount, float delay)
    {
        if (setups.TryGetSetupActions(ammoSetupId) is not { } row) return;
        var target = enemy.Read<NearestTarget>();
        ShotPattern.Fill(
            _shots, mode, startPositions, DirectionOf(enemy, startPositions), target.Value.IsNull ? null : target.CurrentPosition, amount, delay,
            chance.SystemRandom);
        if (mode == AttackMode.Radial) enemy.Set(new SphereContainer(ShotPattern.Spheres));
        Fire(new(enemy, ammoPrefabName, new(row, []), ammoSounds));
    }

    /// <summary>At the target, or else where the unit faces.</summary>
    private static Vector2 DirectionOf(Entity unit, ReadOnlySpan<Vector2> starts)
    {
        if (unit.Read<NearestTarget>() is { Value.IsNull: false } target && target.CurrentPosition - ShotPattern.Centre(starts) is var way
            && way != default) return Vector2.Normalize(way);
        return unit.Has<CharacterScaledDirection>() ? unit.Read<CharacterScaledDirection>().Value : default;
    }

    private void Fire(in Volley volley)
    {
        foreach (var shot in _shots)
            if (shot.Delay == 0) Spawn(volley, shot);
            else loop.Forget(SpawnLater(volley, shot));
    }

    private async Task SpawnLater(Volley volley, Shot shot)
    {
        await loop.Delay(shot.Delay, scene.Life);
        Spawn(volley, shot);   // even if who began it has fallen
    }

    private void Spawn(in Volley volley, in Shot shot)
    {
        var made = level.AmmoObjectsContainer.CreateAt(shot.Place, AmmoKind.All.TryGetValue(volley.Prefab, out var kind) ? kind.Path : volley.Prefab);
        if (shot.Turns && shot.Direction != default) made.Rotation = MathHelper.Vector2ToDegrees(shot.Direction);
        made.Get<AmmoToEntityConverter>().Begin(volley.Setup, new(volley.Shooter, volley.Strength, shot));
        var heard = made.Get<AmmoSoundEventHandler>();
        heard.Init(sounds, volley.Sounds);
        heard.TryPlaySoundForEvent(AmmoFxEvent.OnSpawn);
    }

    /// <summary>What all shots of an attack have in common.</summary>
    /// <param name="Parent">A unit, or a shot that sends out others.</param>
    private readonly record struct Volley(Entity Parent, string Prefab, AmmoSetup Setup, IReadOnlyDictionary<AmmoFxEvent, string> Sounds)
    {
        public Entity Shooter { get; } = Parent.Has<AmmoParentEntity>() ? Parent.Read<AmmoParentEntity>().Parent : Parent;

        /// <summary>Noted as the attack begins, since its last shots may come when the shooter has fallen.</summary>
        public UnitCharacteristicManager? Strength { get; } = Parent.Object<UnitCharacteristicManager>();
    }
}
