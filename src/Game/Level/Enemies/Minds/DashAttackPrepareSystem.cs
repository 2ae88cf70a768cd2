using Brevane.Engine.Animation;
using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Minds;

/// <summary>Aims a dash at the target and beyond it, as far as the way is free, and announces it.</summary>
internal sealed class DashAttackPrepareSystem(ILevelGridsContainer grids, IGridHelperService places) : EntitySystem
{
    private readonly Query _enemies = Query.All<AttackPrepareGlobalStateTag, DashAttackPrepareTag, EnemyTag, DashAttackParameters, NearestTarget>()
        .None<InActiveTag, AnnouncedTag>();

    protected override void Update()
    {
        foreach (var enemy in _enemies)
        {
            if (enemy.Read<NearestTarget>() is not { Value.IsNull: false } target || enemy.Object<Animator>() is not { } animator) continue;
            Aim(enemy, target.CurrentPosition);
            enemy.LookAt(target.CurrentPosition);
            enemy.AnnounceAttack(animator);
        }
    }

    private void Aim(Entity enemy, Vector2 target)
    {
        ref var dash = ref enemy.Write<DashAttackParameters>();
        var start = enemy.WorldPosition();
        var way = target - start;
        dash.AttackStartPosition = start;
        // Without a free place to stop, the enemy strikes from where it stands.
        dash.AttackTargetPosition = way != default && grids.TryGetGrid(enemy, out var grid)
            ? places.GetDashAttackStopPoint(start, start + Vector2.Normalize(way) * dash.DashDistance, grid, isIgnoreTraps: true)
            : default;
    }
}
