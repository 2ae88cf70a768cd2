namespace Brevane.Tarnwick.Data.ECS;

/// <summary>The one rule of all time stamps: a cooldown of zero never runs and has always ended.</summary>
internal static class Cooldowns
{
    public static bool IsActive(float cooldown, float stamp, double time) => cooldown != 0 && time < stamp + cooldown;

    public static bool IsEnded(float cooldown, float stamp, double time) => cooldown == 0 || time >= stamp + cooldown;
}

/// <summary>Seconds from one attack to the next.</summary>
/// <param name="MovementBoostPercentage">Added to the speed of walking as long as it runs, as a share.</param>
public record struct AttackCooldown(float Cooldown, float MovementBoostPercentage, float LastAttackTimeStamp) : IComponent
{
    public AttackCooldown(float cooldown, float movementBoostPercentage = 0) : this(cooldown, movementBoostPercentage, -cooldown)
    {
    }

    public readonly bool IsActive(double time) => Cooldowns.IsActive(Cooldown, LastAttackTimeStamp, time);

    public readonly bool IsEnded(double time) => Cooldowns.IsEnded(Cooldown, LastAttackTimeStamp, time);
}

public record struct SimpleCooldown(float Cooldown, float LastTimeStamp) : IComponent
{
    public SimpleCooldown(float cooldown) : this(cooldown, -cooldown)
    {
    }

    public void SetLastTimeStamp(float time) => LastTimeStamp = time;

    public readonly bool IsActive(double time) => Cooldowns.IsActive(Cooldown, LastTimeStamp, time);

    public readonly bool IsEnded(double time) => Cooldowns.IsEnded(Cooldown, LastTimeStamp, time);
}

/// <summary>The period of an effect that acts again and again.</summary>
public record struct EffectCooldown(float Cooldown, float LastAttackTimeStamp) : IComponent
{
    public EffectCooldown(float cooldown) : this(cooldown, -cooldown)
    {
    }

    public readonly bool IsActive(double time) => Cooldowns.IsActive(Cooldown, LastAttackTimeStamp, time);

    public readonly bool IsEnded(double time) => Cooldowns.IsEnded(Cooldown, LastAttackTimeStamp, time);
}

/// <summary>A timer that a unit gets while it plays.</summary>
public record struct RuntimeCooldown(float Cooldown, float LastAttackTimeStamp) : IComponent
{
    public readonly bool IsEnded(double time) => Cooldowns.IsEnded(Cooldown, LastAttackTimeStamp, time);
}

/// <summary>Seconds from one search for a path to the next.</summary>
public record struct NeedFindPathCooldown(float Cooldown, float LastTimeStamp) : IComponent
{
    public void Reset(float time) => LastTimeStamp = time;

    public readonly bool IsActive(double time) => Cooldowns.IsActive(Cooldown, LastTimeStamp, time);

    public readonly bool IsEnded(double time) => Cooldowns.IsEnded(Cooldown, LastTimeStamp, time);
}

/// <summary>The pause of an orbiting shot from one change of its distance to the next.</summary>
public record struct RadiusChangeCooldown(float Cooldown, float LastAttackTimeStamp, float Attempt) : IComponent
{
    public RadiusChangeCooldown(float cooldown) : this(cooldown, -cooldown, 0)
    {
    }

    public readonly bool IsEnded(double time) => Cooldowns.IsEnded(Cooldown, LastAttackTimeStamp, time);
}

/// <summary>The pause of a level item from one use to the next.</summary>
public record struct ActivationItemCooldown(float Cooldown, float LastAttackTimeStamp) : IComponent
{
    public readonly bool IsActive(double time) => Cooldowns.IsActive(Cooldown, LastAttackTimeStamp, time);

    public readonly bool IsEnded(double time) => Cooldowns.IsEnded(Cooldown, LastAttackTimeStamp, time);
}

/// <summary>How long a level item lies there, and since when.</summary>
public record struct LifeTimeValue(float Cooldown, float LastAttackTimeStamp) : IComponent
{
    public readonly bool IsActive(double time) => Cooldowns.IsActive(Cooldown, LastAttackTimeStamp, time);

    public readonly bool IsEnded(double time) => Cooldowns.IsEnded(Cooldown, LastAttackTimeStamp, time);
}

/// <summary>How long an enemy stays angry after it has lost its target.</summary>
public record struct AggressiveCooldown(float Cooldown) : IComponent
{
    private float _lastAggressiveTimeStamp = -Cooldown;
    private bool _isStarted;

    public void SetLastTime(float time) => (_lastAggressiveTimeStamp, _isStarted) = (time, true);

    /// <summary>True once after each start. One of zero never ends.</summary>
    public bool IsEnded(float time)
    {
        if (Cooldown == 0 || !_isStarted || time < _lastAggressiveTimeStamp + Cooldown) return false;
        _isStarted = false;
        return true;
    }
}

/// <summary>The pause between two walks of an idle enemy, drawn anew after each.</summary>
public record struct IdleStateCooldown(float MinCooldown, float MaxCooldown) : IComponent
{
    private float _lastTimeStamp = -MinCooldown, _cooldown = MinCooldown;

    /// <param name="chance">From 0 to 1: where the next pause lies between the shortest and the longest.</param>
    public void SetLastTime(float time, float chance) =>
        (_lastTimeStamp, _cooldown) = (time, MinCooldown + (MaxCooldown - MinCooldown) * chance);

    /// <summary>One of zero never ends.</summary>
    public readonly bool IsEnded(float time) => _cooldown != 0 && time >= _lastTimeStamp + _cooldown;
}

/// <summary>A pause that counts steps instead of seconds.</summary>
public record struct StepsCooldown(float Cooldown) : IComponent
{
    public float CurrentValue { get; private set; } = Cooldown;

    public readonly bool IsActive => CurrentValue > 0;

    public readonly bool IsEnded => CurrentValue <= 0;

    public void ResetCooldown() => CurrentValue = Cooldown;

    public void Decrease()
    {
        if (CurrentValue > 0) CurrentValue--;
    }
}

/// <summary>How long a new unit neither moves nor attacks. Until its end is set, it never ends.</summary>
public record struct StartMovementDelay(float Value) : IComponent
{
    public double? EndTime { get; set; }

    public readonly bool Initialized => EndTime is not null;

    public readonly bool IsEnded(double time) => EndTime <= time;
}

public record struct FirstAttackDelay(float MinDelay, float MaxDelay) : IComponent
{
    public double? EndTime { get; set; }

    public readonly bool Initialized => EndTime is not null;
}
