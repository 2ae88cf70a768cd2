using Brevane.Engine.Animation;

namespace Brevane.Tarnwick.Animations;

/// <summary>Lets steps be seen at the pace at which a unit moves.</summary>
internal sealed class ApplyAnimationMoveSpeedMultiplierSystem : EntitySystem
{
    private readonly Query _changed = Query.All<MoveSpeedMultiplierChangedTag, Animator, MoveSpeedMultiplier>();

    protected override void Update()
    {
        foreach (var unit in _changed)
        {
            unit.Object<Animator>()!["SpeedMultiplier"] = unit.Read<MoveSpeedMultiplier>().Value;
            unit.Remove<MoveSpeedMultiplierChangedTag>();
        }
    }
}
