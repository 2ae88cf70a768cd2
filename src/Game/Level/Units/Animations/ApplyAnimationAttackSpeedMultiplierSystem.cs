using Brevane.Engine.Animation;

namespace Brevane.Tarnwick.Animations;

/// <summary>Lets the hero's attacks be seen at the pace at which they come. Enemies keep their own.</summary>
internal sealed class ApplyAnimationAttackSpeedMultiplierSystem : EntitySystem
{
    private readonly Query _changed = Query.All<AttackSpeedMultiplierChangedTag, Animator, AttackSpeedMultiplier>().None<EnemyTag>();

    protected override void Update()
    {
        foreach (var unit in _changed)
        {
            unit.Object<Animator>()!["AttackSpeedMultiplier"] = unit.Read<AttackSpeedMultiplier>().Value;
            unit.Remove<AttackSpeedMultiplierChangedTag>();
        }
    }
}
