/*
 * Turns enemies in two steps: first it sets the direction each one faces, then it mirrors the
 * figures to match.
 */
namespace Brevane.Tarnwick.Characters;

/// <summary>Lets enemies look at what they attack, or else where they go.</summary>
internal sealed class AttackCharactersScaledSystem : EntitySystem
{
    private readonly Query _enemies = Query.All<EnemyTag, CharacterScaledDirection, CharacterAttackDirection>().None<DeadTag, InActiveTag>();
    private readonly Query _figures = Query.All<EnemyTag, CharacterScaledDirection, UnitFigure>().None<DeadTag, InActiveTag>();

    protected override void Update()
    {
        // With nothing to look at, the enemy keeps the direction it had.
        foreach (var enemy in _enemies)
            if (FacingOf(enemy) is var facing && facing != default) enemy.Change(new CharacterScaledDirection(facing));
        var directions = Entities.ValuesOf<CharacterScaledDirection>();
        // Only left and right matter. Looking straight up or down, with X at 0, leaves the figure
        // on its last side.
        foreach (var enemy in _figures)
            if (directions[enemy].Value.X is var side && side != 0) enemy.Object<UnitFigure>()!.Mirrored = side < 0;
    }

    private static Vector2 FacingOf(Entity enemy)
    {
        // A static enemy counts as attacking at all times, others only with both tags.
        var isAttacking = enemy.Has<StaticEnemyBehaviorTag>() || enemy.Has<AttackTag>() && enemy.Has<AggressiveStateTag>();
        // While BlockBulletDirection is set, the aim is passed over and only walking can turn the
        // enemy.
        if (isAttacking && !enemy.Has<BlockBulletDirection>()) return enemy.Read<CharacterAttackDirection>().Value;
        var isWalking = enemy.Has<MovementPositionContainer>() && enemy.Read<MovementPositionContainer>().IsNextPosExist;
        return isWalking ? enemy.Read<MoveDirection>().Value : default;
    }
}
