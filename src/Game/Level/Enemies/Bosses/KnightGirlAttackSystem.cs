namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Lets the knight's companion attack.</summary>
internal sealed class KnightGirlAttackSystem : EntitySystem
{
    private readonly Query _knights = Query.All<EnemyTag, KnightBossBehaviorTag, KnightBossGirlAttackTag>();

    protected override void Update()
    {
        foreach (var knight in _knights)
        {
            knight.Remove<KnightBossGirlAttackTag>();
            knight.Object<KnightGirl>()?.Attack();
        }
    }
}
