namespace Brevane.Tarnwick.Data.ECS;

/// <summary>What a unit is seen to do, and the trigger that starts it. Texts are null until something is set.</summary>
public record struct AnimationState(string Value) : IComponent
{
    public string? PreviousTrigger { get; private set; }

    public string? Trigger { get; private set; }

    public void SetTrigger(string trigger) => (PreviousTrigger, Trigger) = (Trigger, trigger);
}

public record struct AttackSpeedMultiplier(float BaseValue) : IComponent
{
    public float Value { get; set; } = BaseValue;
}

public struct AnimationStateChangedTag : IComponent;

public struct AttackSpeedMultiplierChangedTag : IComponent;

public struct MoveSpeedMultiplierChangedTag : IComponent;

/// <summary>The hero dashes: neither walking nor standing is shown.</summary>
public struct BlockWalkOrIdleAnimationTag : IComponent;
