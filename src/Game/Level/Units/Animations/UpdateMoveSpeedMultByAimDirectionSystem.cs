using Brevane.Engine.Animation;

namespace Brevane.Tarnwick.Animations;

/// <summary>Lets the hero step backwards when it goes away from where it looks.</summary>
internal sealed class UpdateMoveSpeedMultByAimDirectionSystem : EntitySystem
{
    private readonly Query _heroes = Query.All<MainPlayerTag, CharacterScaledDirection>().None<DisposeTag>();
    private readonly Query _bodies = Query.All<PlayerTag, BodyTag, Animator, MoveSpeedMultiplier, MoveDirection>();

    protected override void Update()
    {
        // Not where it would shoot: with a lowered weapon the hero looks where it goes.
        var look = Vector2.Zero;
        foreach (var hero in _heroes) look = hero.Read<CharacterScaledDirection>().Value;
        foreach (var body in _bodies)
        {
            var speed = body.Read<MoveSpeedMultiplier>().Value;
            body.Object<Animator>()!["SpeedMultiplier"] = Vector2.Dot(body.Read<MoveDirection>().Value, look) < 0 ? -speed : speed;
        }
    }
}
