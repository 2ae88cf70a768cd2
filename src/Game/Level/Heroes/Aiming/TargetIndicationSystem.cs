/*
 * Passes the target that PlayerNearestTargetCalculationSystem chose on to the hero's mark, for
 * heroes whose NearestTarget was written.
 */
namespace Brevane.Tarnwick.Heroes;

/// <summary>Puts the mark on the enemy that the hero would shoot.</summary>
[SuspendableSystem]
internal sealed class TargetIndicationSystem : EntitySystem
{
    private readonly Query _heroes = Query.All<MainPlayerTag, HeroController>().Written<NearestTarget>();

    protected override void Update()
    {
        foreach (var hero in _heroes)
        {
            var target = hero.Read<NearestTarget>().Value;
            // A target can be something other than an enemy, or die while it is still held; the
            // mark is then given null.
            var isMarked = target.Has<EnemyTag>() && !target.Has<DeadTag>();
            hero.Object<HeroController>()?.TargetMark.Follow(isMarked ? target.Object<SceneObject>() : null);
        }
    }
}
