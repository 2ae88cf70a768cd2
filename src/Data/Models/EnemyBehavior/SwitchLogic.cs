namespace Brevane.Tarnwick.Data.Models.EnemyBehavior.Switch;

/// <summary>After so many seconds.</summary>
public sealed record CooldownSwitchLogic : IStateSwitchLogic
{
    public float Min { get; init; }
    public float Max { get; init; }
}

/// <summary>At once. As the pattern of a preparation it leads straight to the attack.</summary>
public sealed record EmptySwitchLogic : IStateSwitchLogic, IBehaviorStateLogic;
