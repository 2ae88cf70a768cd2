using System.Numerics;

namespace Brevane.Tarnwick.Data.ECS;

/// <summary>Something that acts when the hero comes near.</summary>
public readonly record struct LevelItem(
    float ActivationDistance,
    float CoolDown = 0,
    bool MoveToPlayerOnActivate = false,
    bool DestroyAfterActivation = false) : IComponent;

public record struct LevelItemSkill(string SkillId) : IComponent;

public readonly record struct LevelItemLifeTime(float Value) : IComponent;

public struct ActiveTag : IComponent;

public struct CultistBombLevelItemTag : IComponent;

public struct TrapTag : IComponent;

public struct DeepTrapTag : IComponent;

public struct TriggeredTrapTag : IComponent;

public struct CanBeBrokenTrapTag : IComponent;

public struct BrokenTrapTag : IComponent;

public record struct TrapTarget(Entity Value) : IComponent;

/// <summary>Damage as a share of the victim's greatest health.</summary>
public readonly record struct DamageMaxHealth(float PercentageValue) : IComponent;

/// <summary>What a pit does to whoever falls into it.</summary>
public record struct DeepTrapEffect(string SkillId, float StunDuration) : IComponent;

public struct PropsTag : IComponent;

public struct DestroyableProps : IComponent;

public readonly record struct PropsBounds(Vector2 Center, Vector2 Extents) : IComponent
{
    public bool IsInside(Vector2 point)
    {
        var way = Vector2.Abs(point - Center);
        return way.X < Extents.X && way.Y < Extents.Y;
    }
}

/// <summary>The growth of the floor is in the unit's health already.</summary>
public readonly record struct HealthScaleApplied(float Multiplier, float Additional) : IComponent;

/// <summary>The growth of the floor is in the damage already.</summary>
public readonly record struct DamageScaleApplied(float Multiplier, float Additional) : IComponent;

/// <summary>The hero enters a room.</summary>
public readonly record struct ActivateByRoomId(int RoomId) : IComponent;

/// <summary>The hero leaves a room.</summary>
public readonly record struct DeactivationByRoomId(int RoomId) : IComponent;

/// <summary>Goes after a while.</summary>
public record struct AutoDispose(double Delay) : IComponent
{
    public bool Initialized { get; private set; }

    public double StartTime { get; private set; }

    public readonly double DisposeTime => Initialized ? StartTime + Delay : double.PositiveInfinity;

    public void Start(double time) => (Initialized, StartTime) = (true, time);
}

public record struct DestroyOnImpact(bool DestroyOnWalls, bool DestroyOnProps) : IComponent;

public record struct DestroyOnPointReached(Vector2 Point, float Precision = .3f) : IComponent;
