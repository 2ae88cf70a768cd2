using Brevane.Tarnwick.Shots;

namespace Brevane.Tarnwick.Movement;

/// <summary>Leads a thrown rock to its place, lets it lie there for a while, and brings it back to who threw it.</summary>
[SuspendableSystem]
internal sealed class AmmoStopSystem : EntitySystem
{
    private const float Cooldown = 4.5f;

    private readonly Query _flyingOut =
        Query.All<AmmoCanStopTag, AmmoGolemBossRockTag, MoveDirection, Position, AmmoStopState, AmmoStopPosition>()
            .None<DisposeTag, AmmoStopAndDestroyTag>();

    private readonly Query _flyingBack =
        Query.All<AmmoCanStopTag, AmmoStopAndDestroyTag, AmmoGolemBossRockTag, MoveDirection, Position, MoveToTargetDirection>().None<DisposeTag>();

    private readonly Query _lying = Query.All<AmmoCanStopTag, AmmoGolemBossRockTag, AmmoStopState, RuntimeCooldown, AmmoParentEntity>()
        .None<DisposeTag>();

    private readonly Query _changed = Query.All<AmmoCanStopTag, AmmoGolemBossRockTag, Damage>().Written<AmmoStopState>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var rock in _flyingOut)
        {
            if (rock.Read<AmmoStopState>().IsStopped || !HasReached(rock, rock.Read<AmmoStopPosition>().Value)) continue;
            AtFrameEnd.Set(rock, new RuntimeCooldown(Cooldown, Time.Now));
            AtFrameEnd.Set(rock, new AmmoStopState(IsStopped: true));
        }
        foreach (var rock in _flyingBack)
            if (PlaceOf(rock.Read<MoveToTargetDirection>().Value) is not { } place || HasReached(rock, place)) AtFrameEnd.Add<DisposeTag>(rock);
        foreach (var rock in _lying)
            if (rock.Read<RuntimeCooldown>().IsEnded(Time.Now)) Return(rock, rock.Read<AmmoParentEntity>().Parent);
        foreach (var rock in _changed) Show(rock, rock.Read<AmmoStopState>().IsStopped);
    }

    /// <summary>A rock that lies there hurts nobody.</summary>
    private static void Show(Entity rock, bool isLying)
    {
        var look = rock.Object<SceneObject>()?.Find<AmmoStopController>();
        if (isLying) rock.Buffer<Damage>().Clear();
        if (isLying) look?.Stop();
        else look?.Move();
    }

    private void Return(Entity rock, Entity thrower)
    {
        AtFrameEnd.Remove<RuntimeCooldown>(rock);
        AtFrameEnd.Add<AmmoStopAndDestroyTag>(rock);
        if (PlaceOf(thrower) is not { } place)
        {
            AtFrameEnd.Add<DisposeTag>(rock);
            return;
        }
        AtFrameEnd.Set(rock, new AmmoStopPosition(place));
        AtFrameEnd.Set(rock, new MoveToTargetDirection(thrower));
        AtFrameEnd.Set(rock, new AmmoStopState(IsStopped: false));
    }

    /// <summary>Stops a rock that has come to its goal or gone past it.</summary>
    private static bool HasReached(Entity rock, Vector2 goal)
    {
        var direction = rock.Read<MoveDirection>().Value;
        if (goal == default || direction == default) return false;
        var way = goal - rock.WorldPosition();
        if (Vector2.Dot(way, direction) > 0) return false;
        rock.Set(new MoveDirection(default));
        return true;
    }

    private static Vector2? PlaceOf(Entity unit) => unit.Has<Position>() ? unit.WorldPosition() : null;
}
