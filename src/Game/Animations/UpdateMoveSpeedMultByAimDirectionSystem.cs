using System.Numerics;
using Brevane.Engine.Animation;
using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Animations;

/// <summary>Lets the hero step backwards when it goes away from where it aims.</summary>
public sealed class UpdateMoveSpeedMultByAimDirectionSystem : EntitySystem
{
    private readonly Query _aims = Query.All<MainPlayerTag, CharacterAttackDirection>().None<DisposeTag>();
    private readonly Query _bodies = Query.All<PlayerTag, BodyTag, Animator, MoveSpeedMultiplier, MoveDirection>();

    protected override void Update()
    {
        var aim = Vector2.Zero;
        foreach (var hero in _aims) aim = hero.Read<CharacterAttackDirection>().Value;
        foreach (var body in _bodies)
        {
            var speed = body.Read<MoveSpeedMultiplier>().Value;
            body.Object<Animator>()!["SpeedMultiplier"] = Vector2.Dot(body.Read<MoveDirection>().Value, aim) < 0 ? -speed : speed;
        }
    }
}
