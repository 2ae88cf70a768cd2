namespace Brevane.Tarnwick.Heroes;

/// <summary>Turns the hero to where it aims, or with a lowered weapon to where it goes.</summary>
[SuspendableSystem]
internal sealed class AttackArmsRotationSystem : EntitySystem
{
    private readonly Query _heroes = Query.All<MainPlayerTag, HeroFigure, CharacterAttackDirection, CharacterScaledDirection, MoveDirection>()
        .None<DeadTag>();

    protected override void Update()
    {
        foreach (var hero in _heroes)
        {
            if (hero.Object<HeroFigure>() is not { } figure) continue;
            var isAiming = figure.IsArmed && !hero.Has<AttackBlockTag>();
            figure.AimAt(isAiming ? hero.Read<CharacterAttackDirection>().Value : hero.Read<MoveDirection>().Value);
            hero.Change(new CharacterScaledDirection(figure.Forward));
        }
    }
}
