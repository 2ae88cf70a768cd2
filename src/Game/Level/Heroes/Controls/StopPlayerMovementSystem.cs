using Brevane.Tarnwick.Data.Content;

namespace Brevane.Tarnwick.Heroes;

internal interface IPlayerMovementDataContainer
{
    bool IsPlayerStoppingDuringAttack { get; set; }

    /// <summary>Seconds after the last attack.</summary>
    float StopDuration { get; set; }
}

/// <summary>The hero walks and shoots, unless somebody decides otherwise.</summary>
internal sealed class PlayerMovementDataContainer(GlobalConfigurationProvider configuration) : IPlayerMovementDataContainer
{
    public bool IsPlayerStoppingDuringAttack { get; set; }

    public float StopDuration { get; set; } = configuration.Configuration.StopOnAttackDuration;
}

/// <summary>Lets the hero stand while it attacks and for a moment afterwards, if it has to.</summary>
[SuspendableSystem]
internal sealed class StopPlayerMovementSystem(IPlayerMovementDataContainer settings) : EntitySystem
{
    private readonly Query _attacking = Query.All<PlayerTag, MoveDirection>().Any<ManualAttackTriggerTag, PlayerSkillAttackTag>()
        .None<Ammo, DisposeTag, DeadTag, InActiveTag>();

    private readonly Query _standing = Query.All<PlayerTag, StopMovementDuringAttackTag>();

    private double _end;

    protected override void Update()
    {
        if (!settings.IsPlayerStoppingDuringAttack) return;
        foreach (var part in _attacking)
        {
            part.Set(new MoveDirection(default));
            AtFrameEnd.Add<StopMovementDuringAttackTag>(part);
            _end = Time.Elapsed + settings.StopDuration;
        }
        if (Time.Elapsed < _end) return;
        foreach (var part in _standing) AtFrameEnd.Remove<StopMovementDuringAttackTag>(part);
    }
}
