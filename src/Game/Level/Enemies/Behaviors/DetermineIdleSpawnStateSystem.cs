namespace Brevane.Tarnwick.Enemies.Behaviors;

/// <summary>Marks the enemies that are near the place where they appeared. The others go back once they are calm.</summary>
internal sealed class DetermineIdleSpawnStateSystem : EntitySystem
{
    private const float Margin = 1;

    private readonly Query _enemies = Query.All<RestWalkTag, EnemyTag, SpawnPointContainer, RestWalkParameters, Position>()
        .None<MovementBlockTag, InActiveTag, DisposeTag, SpurtAttackTag>();

    protected override void Update()
    {
        foreach (var enemy in _enemies)
        {
            var distance = Vector2.Distance(enemy.Read<SpawnPointContainer>().SpawnPosition, enemy.WorldPosition());
            if (distance <= enemy.Read<RestWalkParameters>().RestStateDistance + Margin) enemy.Add<IdleSpawnPointStateTag>();
            else if (enemy.Has<IdleSpawnPointStateTag>()) enemy.Remove<IdleSpawnPointStateTag>().Add<NeedFindPathToSpawnPointTag>();
        }
    }
}
