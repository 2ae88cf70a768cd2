namespace Brevane.Tarnwick.Shots;

/// <summary>Lets the enemies' shots find whom they hit: someone whose middle is near enough.</summary>
internal sealed class AmmoFindEnemyTargetSystem : EntitySystem
{
    private readonly Query _shots = Query.All<Ammo, EnemyTargetTag, Position, DamageDistance>().None<DisposeTag, NearestTarget>();
    private readonly Query _targets =
        Query.All<EnemyTargetTag, CanReceiveDamage, Position, CharacterLocalCenterOffset>().None<DeadTag, DisposeTag>();

    // There are few targets and many shots.
    protected override void Update()
    {
        var distances = Entities.ValuesOf<DamageDistance>();
        foreach (var target in _targets)
        {
            var centre = target.WorldPosition() + target.Read<CharacterLocalCenterOffset>().Value;
            foreach (var shot in _shots)
                if (Vector2.Distance(shot.WorldPosition(), centre) <= distances[shot].Value) shot.Set(new NearestTarget { Value = target });
        }
    }
}
