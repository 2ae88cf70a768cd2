using System.Numerics;
using Brevane.Engine.Ecs;
using Brevane.Engine.Loop;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Entities;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Sounds;
using Brevane.Toolkit;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Attacks;

internal sealed class AttackService(
    Scene scene, GameLoop loop, ISetupActionsProvider setups, ISetupActionsConverter converter, UnitAmmoProviderBank bank, IRandomProvider chance, ISoundEffectPlayer sounds)
    : IAttackService
{
    private const int SphereStep = 15;

    public event Action<bool>? HeroAttackCreated;

    public void AttackOfHero(
        Entity hero, bool isPower, IReadOnlyList<string> setupActionIds, IReadOnlyList<Vector2> startPositions,
        IReadOnlyCollection<string> archetypeExtensionsIds)
    {
        if (bank.GetUnitAmmoProvider(hero.Read<InstanceId>()) is not { } unit) return;
        if ((isPower ? unit.PowerAttackAmmo : unit.CurrentBaseAttackAmmo) is not { } ammo) return;
        var actions = new List<SetupAction>();
        foreach (var id in setupActionIds)
        {
            if (setups.TryGetSetupActions(id) is not { } row) return;
            actions.AddRange(row);
        }
        actions.AddRange(converter.ConvertAmmo(ammo, isPower));
        actions.Add(new DamageDistance(.5f).ToAddComponentAction());
        var direction = isPower ? hero.Read<CharacterAttackDirection>().Value : DirectionOf(hero, startPositions);
        var shots = ShotPattern.Of(AttackMode.Single, startPositions, direction, null, 1, 0, chance.SystemRandom);
        Fire(new(hero, ammo.PrefabName, actions, archetypeExtensionsIds, ammo.Sounds), shots);
        HeroAttackCreated?.Invoke(isPower);
    }

    public void AttackOfEnemy(
        Entity enemy, AttackMode mode, string ammoPrefabName, string ammoSetupId, IReadOnlyList<Vector2> startPositions,
        IReadOnlyDictionary<AmmoFxEvent, string> ammoSounds, int amount = 1, float delay = 0)
    {
        if (!enemy.Exists) return;
        enemy.Remove<BlockWalkOrIdleAnimationTag>();
        if (setups.TryGetSetupActions(ammoSetupId) is { } row)
        {
            var target = enemy.Read<NearestTarget>();
            var shots = ShotPattern.Of(
                mode, startPositions, DirectionOf(enemy, startPositions), target.Value.IsNull ? null : target.CurrentPosition, amount, delay,
                chance.SystemRandom);
            if (mode == AttackMode.Radial) Surround(enemy, ammoPrefabName, row, startPositions[0], ammoSounds);
            else Fire(new(enemy, ammoPrefabName, mode == AttackMode.Random ? [.. row, StopAt(target)] : row, [], ammoSounds), shots);
        }
        if (enemy.Has<OptimalDistanceBehaviorTag>() || enemy.Has<SpurtBehaviorTag>() || enemy.Has<StaticEnemyBehaviorTag>()) return;
        if (enemy.Has<HauntEnemyBehaviorTag>()) return;   // or it would bite again before this bite is over
        enemy.Remove<AttackTag>().Add<AttackEndTag>();
    }

    public void SpawnAmmoOnPosition(
        string ammoPrefabName, Vector2 position, Vector2 direction, string ammoSetupId, IReadOnlyDictionary<AmmoFxEvent, string> ammoSounds,
        params SetupAction[] setupActions)
    {
        if (setups.TryGetSetupActions(ammoSetupId) is { } row)
            Spawn(new(default, ammoPrefabName, setupActions is [] ? row : [.. row, .. setupActions], [], ammoSounds), new(position, direction));
    }

    private static SetupAction StopAt(NearestTarget target) => new AmmoStopPosition(target.CurrentPosition).ToAddComponentAction();

    /// <summary>At the target, or else where the unit faces.</summary>
    private static Vector2 DirectionOf(Entity unit, IReadOnlyList<Vector2> starts)
    {
        if (unit.Read<NearestTarget>() is { Value.IsNull: false } target && target.CurrentPosition - ShotPattern.Centre(starts) is var way
            && way != default) return Vector2.Normalize(way);
        return unit.Has<CharacterScaledDirection>() ? unit.Read<CharacterScaledDirection>().Value : default;
    }

    private void Surround(
        Entity enemy, string prefab, IReadOnlyList<SetupAction> row, Vector2 centre, IReadOnlyDictionary<AmmoFxEvent, string> ammoSounds)
    {
        enemy.Set(new SphereContainer(ShotPattern.Spheres));
        foreach (var (place, angle) in ShotPattern.RingAround(centre))
        {
            var orbit = new RadialMovementParameters(centre, angle, SphereStep, ShotPattern.SphereRadius);
            Spawn(new(enemy, prefab, [.. row, orbit.ToAddComponentAction()], [], ammoSounds), new(place, default));
        }
    }

    private void Fire(Volley volley, IEnumerable<Shot> shots)
    {
        foreach (var shot in shots)
            if (shot.Delay == 0) Spawn(volley, shot);
            else loop.Forget(SpawnLater(volley, shot));
    }

    private async Task SpawnLater(Volley volley, Shot shot)
    {
        await loop.Delay(shot.Delay, scene.Life);
        if (volley.Parent is { Exists: true } parent && !parent.Has<DeadTag>()) Spawn(volley, shot);
    }

    private void Spawn(Volley volley, Shot shot)
    {
        var made = scene.Root.CreateAt(shot.Place, volley.Setup.Template, volley.Setup);
        made.Get<AmmoToEntityConverter>().Origin = (volley.Parent, shot);
        if (shot.Turns && shot.Direction != default)
            made.Rotation = MathHelper.Vector2ToDegrees(shot.Direction);
        made.ConvertToEntity();
        if (volley.Sounds.Count > 0) LetHear(made, volley.Sounds);
    }

    private void LetHear(SceneObject shot, IReadOnlyDictionary<AmmoFxEvent, string> ammoSounds)
    {
        var handler = shot.Add(new AmmoSoundEventHandler());
        handler.Init(sounds, ammoSounds);
        handler.TryPlaySoundForEvent(AmmoFxEvent.OnSpawn);
    }

    /// <summary>What all shots of an attack have in common.</summary>
    private sealed class Volley(
        Entity parent, string prefab, IReadOnlyList<SetupAction> actions, IReadOnlyCollection<string> extensions,
        IReadOnlyDictionary<AmmoFxEvent, string> sounds)
    {
        public Entity Parent => parent;

        public AmmoSetup Setup { get; } = new(AmmoKind.Folder + prefab, actions, extensions);

        public IReadOnlyDictionary<AmmoFxEvent, string> Sounds => sounds;
    }
}
