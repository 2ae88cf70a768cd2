using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Enemies.Bosses;

/// <summary>Lets the knight's companion attack.</summary>
public sealed class KnightGirlAttackSystem : EntitySystem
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
