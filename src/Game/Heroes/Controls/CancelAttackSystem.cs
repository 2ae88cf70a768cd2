using Brevane.Engine.Ecs;
using Brevane.Tarnwick.Data.ECS;

namespace Brevane.Tarnwick.Heroes;

/// <summary>A dash takes the aim of the power attack away.</summary>
public sealed class CancelAttackSystem(IAttackJoystickComponent attack) : EntitySystem
{
    private readonly Query _dashing = Query.All<MainPlayerTag, AttackBlockTag, PlayerAutoAttackBlockTag>();

    protected override void Update()
    {
        foreach (var _ in _dashing) attack.StopAttack();
    }
}
