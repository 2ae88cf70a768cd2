using Brevane.Tarnwick.LevelGeneration;

namespace Brevane.Tarnwick.Enemies.Attacks;

/// <summary>Gives enemies the hero as their target while it is in their room.</summary>
[SuspendableSystem]
internal sealed class EnemySelectTargetSystem(ILevelGridsContainer grids) : EntitySystem
{
    private readonly Query _heroes = Query.All<MainPlayerTag, EnemyTargetTag, Position>().None<DisposeTag, DeadTag, InActiveTag>();

    private readonly Query _enemies = Query.All<EnemyTag, CanAttackTag, NearestTarget, RoomInstanceId>().None<DisposeTag, DeadTag, InActiveTag>();

    protected override void Update()
    {
        if (_heroes.Single is not { Exists: true } hero) return;
        var place = hero.WorldPosition();
        if (hero.Has<CharacterLocalCenterOffset>()) place += hero.Read<CharacterLocalCenterOffset>().Value;
        var targets = Entities.ValuesOf<NearestTarget>();
        foreach (var enemy in _enemies)
        {
            if (!grids.TryGetGrid(enemy, out var grid)) continue;
            var target = targets[enemy];
            enemy.Change(grid.Contains(place) ? target with { Value = hero, CurrentPosition = place } : target with { Value = default });
        }
    }
}
