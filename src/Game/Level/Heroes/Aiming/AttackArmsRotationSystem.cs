using Brevane.Tarnwick.Characters;

namespace Brevane.Tarnwick.Heroes;

/// <summary>Turns the hero to where it aims, or with a lowered weapon to where it goes, and the arms of those enemies that reach for their target.</summary>
[SuspendableSystem]
internal sealed class AttackArmsRotationSystem : EntitySystem
{
    private readonly Query _heroes = Query.All<MainPlayerTag, HeroFigure, CharacterAttackDirection, CharacterScaledDirection, MoveDirection>()
        .None<DeadTag>();

    private readonly Query _enemies = Query.All<EnemyTag, CanAttackTag, UnitFigure, CharacterAttackDirection, NearestTarget>()
        .None<DashAttackTag, DeadTag>();

    protected override void Update()
    {
        foreach (var enemy in _enemies)
            if (!enemy.Read<NearestTarget>().Value.IsNull && enemy.Object<UnitFigure>() is { IsReaching: true } reaching)
                reaching.ArmsTurn = AngleOver(enemy.Read<CharacterAttackDirection>().Value);
        foreach (var hero in _heroes)
        {
            if (hero.Object<HeroFigure>() is not { } figure) continue;
            var isAiming = figure.IsArmed && !hero.Has<AttackBlockTag>();
            figure.AimAt(isAiming ? hero.Read<CharacterAttackDirection>().Value : hero.Read<MoveDirection>().Value);
            hero.Change(new CharacterScaledDirection(figure.Forward));
        }
    }

    /// <summary>From the horizontal of the same side, in degrees.</summary>
    private static float AngleOver(Vector2 direction) => float.RadiansToDegrees(MathF.Atan2(direction.Y, MathF.Abs(direction.X)));
}
