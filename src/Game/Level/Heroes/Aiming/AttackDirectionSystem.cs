namespace Brevane.Tarnwick.Heroes;

/// <summary>Aims at what a unit has in mind, or else to where it goes. The player's own aim comes before both.</summary>
internal sealed class AttackDirectionSystem : EntitySystem
{
    private readonly Query _heroes = Query.All<MainPlayerTag, CharacterAttackDirection, JoystickAttackDirection, Position, NearestTarget>()
        .None<AttackBlockTag>();

    private readonly Query _enemies = Query.All<EnemyTag, CharacterAttackDirection, Position, NearestTarget>();

    protected override void Update()
    {
        foreach (var hero in _heroes)
        {
            var aim = hero.Read<JoystickAttackDirection>().Direction;
            if (aim != default) hero.Change(new CharacterAttackDirection(aim));
            // The hero looks on to where it looked when the player began to aim, and to where the power attack goes until its end.
            else if (!hero.Has<BlockHeroRotationInCastDurationTag>() && !hero.Has<PlayerSkillAttackTag>()) Aim(hero);
        }
        foreach (var enemy in _enemies) Aim(enemy);
    }

    private static void Aim(Entity unit)
    {
        var target = unit.Read<NearestTarget>();
        var way = target.Value.IsNull
            ? unit.Has<MoveDirection>() ? unit.Read<MoveDirection>().Value : default
            : target.CurrentPosition - unit.WorldPosition();
        if (way != default) unit.Change(new CharacterAttackDirection(Vector2.Normalize(way)));
    }
}
