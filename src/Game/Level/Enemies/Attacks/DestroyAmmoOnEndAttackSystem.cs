namespace Brevane.Tarnwick.Enemies.Attacks;

/// <summary>Ends the shots of enemies whose shots last as long as their attack: when it is over, when they walk on, and when they die.</summary>
internal sealed class DestroyAmmoOnEndAttackSystem : EntitySystem
{
    private const double Delay = .15;

    private readonly Query _ended = Query.All<EnemyTag, DestroyAmmoOnEndAttackTag, WaitEndAttackTag, AttackEndTag>();

    private readonly Query _leaving = Query.All<EnemyTag, DestroyAmmoOnEndAttackTag>().Written<PathfinderHelper>();

    private readonly Query _dead = Query.All<EnemyTag, DestroyAmmoOnEndAttackTag, DeadTag>();

    private readonly Query _shots = Query.All<Ammo, AmmoParentEntity>().None<DisposeTag, AutoDispose>();

    protected override void Update()
    {
        foreach (var enemy in _ended) EndShotsOf(enemy);
        foreach (var enemy in _leaving) EndShotsOf(enemy);
        foreach (var enemy in _dead) EndShotsOf(enemy);
    }

    private void EndShotsOf(Entity enemy)
    {
        foreach (var shot in _shots)
            if (shot.Read<AmmoParentEntity>().Parent == enemy) shot.Set(new AutoDispose(Delay));
    }
}
