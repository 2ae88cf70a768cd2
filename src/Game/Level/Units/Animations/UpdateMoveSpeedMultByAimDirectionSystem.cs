using Brevane.Engine.Animation;

namespace Brevane.Tarnwick.Animations;

/// <summary>Lets the hero's legs keep pace, and step backwards when he goes away from where he looks.</summary>
internal sealed class UpdateMoveSpeedMultByAimDirectionSystem : EntitySystem
{
    private readonly Query _heroes = Query.All<MainPlayerTag, CharacterScaledDirection, MoveSpeedMultiplier>().None<DisposeTag>();
    private readonly Query _bodies = Query.All<PlayerTag, BodyTag, Animator, MoveDirection>();

    protected override void Update()
    {
        // Not where it would shoot: with a lowered weapon the hero looks where it goes.
        var (look, speed) = (Vector2.Zero, 1f);
        foreach (var hero in _heroes) (look, speed) = (hero.Read<CharacterScaledDirection>().Value, hero.Read<MoveSpeedMultiplier>().Value);
        foreach (var body in _bodies)
            body.Object<Animator>()!["SpeedMultiplier"] = Vector2.Dot(body.Read<MoveDirection>().Value, look) < 0 ? -speed : speed;
    }
}
