/*
 * Asks for the "Death" state as a unit gains its DeadTag, if its death is animated.
 */
namespace Brevane.Tarnwick.Animations;

internal sealed class DetermineDeathAnimationSystem : EntitySystem
{
    private readonly Query _dying = Query.All<AnimatedDeathTag, AnimationState>().Added<DeadTag>();

    protected override void Update()
    {
        foreach (var unit in _dying) unit.ShowAnew("Death");
    }
}
