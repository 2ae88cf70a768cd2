using Brevane.Engine.Animation;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>
/// Announces an attack that is aimed: it starts the animation at the pace that makes it last as long as it should, and takes the target's
/// place when the announcement begins or, if the enemy's model says so, when it ends.
/// </summary>
/// <typeparam name="TState">The kind of preparation.</typeparam>
/// <typeparam name="TParameters">Where the attack is kept.</typeparam>
internal abstract class AttackPrepareSystem<TState, TParameters> : EntitySystem
    where TParameters : struct, IComponent, IComplexAttackParameters
{
    private readonly Query _beginning = Query.All<TState, AttackPrepareGlobalStateTag, EnemyTag, NearestTarget, UnitAnimationClipsInfo>()
        .None<InActiveTag, AnnouncedTag>();

    private readonly Query _announced = Query.All<TState, AttackPrepareGlobalStateTag, TParameters, AttackPrepareStartTag>().None<InActiveTag>();

    private readonly Query _ready = Query.All<TState, AttackPrepareGlobalStateTag, TParameters, AttackPrepareEndTag>().None<InActiveTag>();

    protected override void Update()
    {
        foreach (var enemy in _beginning)
            if (!enemy.Read<NearestTarget>().Value.IsNull && enemy.Object<Animator>() is { } animator) Begin(enemy, animator);
        foreach (var enemy in _announced) Aim<AttackPrepareStartTag>(enemy, atEnd: false);
        foreach (var enemy in _ready) Aim<AttackPrepareEndTag>(enemy, atEnd: true);
    }

    protected virtual void Begin(Entity enemy, Animator animator) => enemy.AnnounceAttack(animator);

    /// <summary>Where an attack on that place goes.</summary>
    protected virtual Vector2 ChooseTarget(Entity enemy, Vector2 target) => target;

    private void Aim<TMoment>(Entity enemy, bool atEnd)
    {
        if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target) return;
        enemy.Remove<TMoment>();
        ref var attack = ref enemy.Write<TParameters>();
        if (attack.RememberTargetPositionAfterPrepare != atEnd) return;
        enemy.LookAt(target.CurrentPosition);
        attack.AttackStartPosition = enemy.WorldPosition();
        attack.AttackTargetPosition = ChooseTarget(enemy, target.CurrentPosition);
    }
}

internal sealed class ComplexAttackPrepareSystem : AttackPrepareSystem<ComplexAttackPrepareStateTag, ComplexAttackParameters>;

/// <summary>Lets a jump end on a free place beside the target.</summary>
internal sealed class JumpAttackPrepareSystem(ILevelGridsContainer grids, IGridHelperService places)
    : AttackPrepareSystem<JumpAttackPrepareStateTag, JumpAttackParameters>
{
    /// <summary>Seconds until the enemy's mind has noticed that it is in the air.</summary>
    private const float Notice = .05f;

    /// <summary>In the clip the flight lasts a second: it is played so that the enemy comes down where its jump ends.</summary>
    protected override void Begin(Entity enemy, Animator animator)
    {
        animator["AttackSpeedMultiplier"] = 1 / (1 / enemy.Read<AttackSpeedMultiplier>().Value + Notice);
        base.Begin(enemy, animator);
    }

    protected override Vector2 ChooseTarget(Entity enemy, Vector2 target) =>
        grids.TryGetGrid(enemy, out var grid)
            ? places.GetStandingPlace(grid, WorldPositionOf(grid, grids.ChoosePlaceAround(places, grid, enemy, target, distance: 1)))
            : target;

    private static Vector2 WorldPositionOf(ILevelGrid grid, Cell cell) => grid.GetWorldPosition(cell.X, cell.Y);
}
