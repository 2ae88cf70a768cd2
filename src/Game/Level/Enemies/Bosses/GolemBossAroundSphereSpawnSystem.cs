/*
 * Takes the golem's attack from GolemBossSphereSpawnTag to GolemAttackStatus. Call waits for the
 * raised arms and spawns the ring; Pulse switches each sphere's radius and at last gives it a turn
 * to leave; Release sends it at the hero; Count watches for the end. The state lies in components:
 * RadialMovementParameters marks a circling sphere, RuntimeCooldown a waiting one and AutoDispose
 * one in flight, while SphereContainer on the golem marks an attack under way.
 */
using Brevane.Tarnwick.Shots;
using Brevane.Toolkit.Entities;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>A ring of spheres that circles the standing golem, widens and narrows, and then flies at its target, one sphere after the other.</summary>
internal sealed class GolemBossAroundSphereSpawnSystem(IAttackService attacks) : EntitySystem
{
    /// <summary>
    /// The quantity has to divide 360: 8 gives steps of 45 degrees, but 7 would give 51 and an
    /// eighth sphere at 357.
    /// </summary>
    private const int SphereQuantity = 8, SphereCycles = 6, Step = 15;

    private const float StartSphereRadius = 1.5f, EndSphereRadius = 4, DelayStep = 1, FlightSeconds = 10, FlightSpeed = 10;

    private const string AmmoPrefab = "GolemBossSphereAmmo", AmmoPrefabSetupId = "enemy.golem.boss.sphere.ammo";

    private readonly Query _calling = Query.All<EnemyTag, GolemBossBehaviorTag, GolemBossSphereSpawnTag, Position>().None<InActiveTag, DeadTag>();

    private readonly Query _circling = Query.All<AmmoGolemBossSphereTag, RadialMovementParameters, RadiusChangeCooldown, AmmoParentEntity>()
        .None<DisposeTag>();

    /// <summary>
    /// Wider than the circling ones, since spheres in flight still belong to the attack.
    /// </summary>
    private readonly Query _spheres = Query.All<AmmoGolemBossSphereTag, AmmoParentEntity>().None<DisposeTag>();

    private readonly Query _leaving = Query.All<AmmoGolemBossSphereTag, RuntimeCooldown, MoveDirection, Position>().None<AutoDispose>();

    private readonly Query _attacking = Query.All<EnemyTag, GolemBossBehaviorTag, GolemAttackStatus, SphereContainer>();

    private readonly Query _hero = Query.All<MainPlayerTag, Position>();

    protected override void Update()
    {
        foreach (var sphere in _circling) StayWithGolem(sphere);
        Pulse();
        // Without a hero nothing is released, and the spheres go on circling.
        foreach (var hero in _hero) Release(hero.WorldPosition());
        foreach (var golem in _attacking) Count(golem);
        foreach (var golem in _calling) Call(golem);   // at last, since new spheres can be counted in the next frame only
    }

    private void Call(Entity golem)
    {
        // Set once, so the arms go up once and the ring appears when they come down. On the golem
        // this component times the warning, on a sphere its turn to leave.
        if (!golem.Has<RuntimeCooldown>()) golem.Set(new RuntimeCooldown(BossCommand.Warning, Time.Now)).RaiseArms();
        if (!golem.Read<RuntimeCooldown>().IsEnded(Time.Now)) return;
        golem.Remove<RuntimeCooldown>().Remove<GolemBossSphereSpawnTag>().Set(new SphereContainer(SphereQuantity));
        var centre = golem.WorldPosition();
        for (var angle = 0; angle < 360; angle += 360 / SphereQuantity)
        {
            attacks.SpawnAmmoOnPosition(
                golem, AmmoPrefab, centre + ((float)angle).GetVector2FromDegreesAngle() * StartSphereRadius, default, AmmoPrefabSetupId, NoSounds.All,
                new RadialMovementParameters(centre, angle, Step, StartSphereRadius).ToAddComponentAction());
        }
    }

    /// <summary>Spheres obey their golem as long as it lives.</summary>
    private void StayWithGolem(Entity sphere)
    {
        var golem = sphere.Read<AmmoParentEntity>().Parent;
        // Only circling spheres are looked at, so those already in flight outlast their golem.
        if (!golem.Exists || golem.Has<DeadTag>()) sphere.Add<DisposeTag>();
        else if (IsAboutToObey(sphere)) golem.RaiseArms();
    }

    private bool IsAboutToObey(Entity sphere)
    {
        var pulse = sphere.Read<RadiusChangeCooldown>();
        // A change due at 10 raises the arms in the frame in which the time reaches 9.55.
        if (IsNear(pulse.LastAttackTimeStamp + pulse.Cooldown)) return true;
        return sphere.Has<RuntimeCooldown>() && sphere.Read<RuntimeCooldown>() is var turn && IsNear(turn.LastAttackTimeStamp + turn.Cooldown);
    }

    /// <summary>Whether the arms have to go up in this frame, so that they come down at that time.</summary>
    private bool IsNear(float time) => time - BossCommand.Warning - Time.Elapsed is <= 0 and var passed && passed > -Time.Delta;

    private void Pulse()
    {
        // Shared by the spheres that finish in the same update: the first gets 0, the next 1, then
        // 2, so they leave a second apart.
        var delay = 0f;
        foreach (var sphere in _circling)
        {
            if (!sphere.Read<RadiusChangeCooldown>().IsEnded(Time.Now)) continue;
            ref var pulse = ref sphere.Write<RadiusChangeCooldown>();
            pulse.LastAttackTimeStamp = Time.Now;
            // Counted from 0, the seventh change is the first above 6. Seven switches from 1.5 end
            // at 4, so the spheres set out from the wide ring.
            var isOver = ++pulse.Attempt > SphereCycles;
            ref var circle = ref sphere.Write<RadialMovementParameters>();
            // The comparison can be exact because the code here assigns only these two constants.
            circle.Radius = circle.Radius == StartSphereRadius ? EndSphereRadius : StartSphereRadius;
            if (!isOver) continue;
            sphere.Set(new RuntimeCooldown(delay, Time.Now));
            delay += DelayStep;
        }
    }

    private void Release(Vector2 target)
    {
        foreach (var sphere in _leaving)
        {
            if (!sphere.Read<RuntimeCooldown>().IsEnded(Time.Now)) continue;
            // Without these components the sphere no longer circles or pulses. Its direction is
            // taken at this moment, so each sphere aims at where the hero is when its own turn
            // comes.
            sphere.Remove<RuntimeCooldown>().Remove<RadialMovementParameters>().Remove<RadiusChangeCooldown>()
                .Set(new AutoDispose(FlightSeconds)).Set(new DestroyOnImpact(DestroyOnWalls: true, DestroyOnProps: false))
                .Set(new MoveDirection((target - sphere.WorldPosition()).Normalized())).Set(new MoveSpeed(FlightSpeed));
        }
    }

    /// <summary>The attack is over when the last sphere is gone, whatever became of it.</summary>
    private void Count(Entity golem)
    {
        var left = 0;
        foreach (var sphere in _spheres)
            if (sphere.Read<AmmoParentEntity>().Parent == golem) left++;
        golem.Change(new SphereContainer(left));
        // Taking the container away ends the counting, so the status is set once for each ring.
        if (left == 0) golem.Remove<SphereContainer>().Set(new GolemAttackStatus(true));
    }
}
