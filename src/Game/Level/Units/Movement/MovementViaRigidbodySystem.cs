using Brevane.Engine.Physics;

namespace Brevane.Tarnwick.Movement;

/// <summary>Lets the physics move the hero, so that walls stop it. Whoever stands cannot be pushed.</summary>
[SuspendableSystem]
internal sealed class MovementViaRigidbodySystem : EntitySystem
{
    private readonly Query _heroes = Query.All<MainPlayerTag, Body, MoveDirection, MoveSpeed, MoveSpeedMultiplier>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var hero in _heroes) Drive(hero, hero.Has<MovementBlockTag>() || hero.Has<DeadTag>() ? Vector2.Zero : Velocity.Of(hero));
    }

    protected override void Stop()
    {
        foreach (var hero in _heroes) Drive(hero, Vector2.Zero);
    }

    private static void Drive(Entity hero, Vector2 velocity)
    {
        if (hero.Object<Body>() is not { } body) return;
        body.Collider.Velocity = velocity;
        body.Collider.Freeze = velocity == Vector2.Zero ? Freeze.All : Freeze.None;
    }
}
