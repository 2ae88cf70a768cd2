namespace Brevane.Tarnwick.Shots;

/// <summary>Asks for whom a shot has hit to be pushed back. Bosses stand firm.</summary>
internal sealed class CheckKickBackTargetSystem : EntitySystem
{
    private readonly Query _shots = Query.All<Ammo, KickBackOnAttackParameters, MoveDirection, NearestTarget>().None<DisposeTag>();

    protected override void Update()
    {
        foreach (var shot in _shots)
        {
            var target = shot.Read<NearestTarget>().Value;
            if (!target.Exists || target.Has<BossTag>()) continue;
            target.Set(new KickBackOnAttack(shot.Read<KickBackOnAttackParameters>().Value, shot.Read<MoveDirection>()));
            shot.Remove<KickBackOnAttackParameters>();
        }
    }
}
