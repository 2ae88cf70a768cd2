namespace Brevane.Tarnwick.Data.ECS;

/// <summary>The number of the scene object that the entity stands for; a trap has that of its controller, and all puddles that burn share one.</summary>
public readonly record struct InstanceId(int Value) : IComponent
{
    public static implicit operator InstanceId(int value) => new(value);

    public static implicit operator int(InstanceId id) => id.Value;
}

/// <summary>The room that the entity belongs to, or 0.</summary>
public readonly record struct RoomInstanceId(int Value) : IComponent
{
    public static implicit operator RoomInstanceId(int value) => new(value);

    public static implicit operator int(RoomInstanceId id) => id.Value;
}

/// <summary>Can be hit. Taken away while a unit is invulnerable.</summary>
public struct CanReceiveDamage : IComponent;

/// <summary>Has just come back to life: whatever else makes it vulnerable again has to wait.</summary>
public struct ProtectedTag : IComponent;

/// <summary>Has no health left.</summary>
public struct DeadTag : IComponent;

/// <summary>Falls before it goes.</summary>
public struct AnimatedDeathTag : IComponent;

/// <summary>Goes at the end of the frame, and its scene object with it.</summary>
public struct DisposeTag : IComponent;

/// <summary>Stands in a room that the hero is not in.</summary>
public struct InActiveTag : IComponent;

/// <summary>The hero and all its parts.</summary>
public struct PlayerTag : IComponent;

/// <summary>The hero itself, of which there is one.</summary>
public struct MainPlayerTag : IComponent;

public struct BodyTag : IComponent;

public struct ArmsTag : IComponent;

public struct ArmTag : IComponent;

public struct EnemyTag : IComponent;

/// <summary>Bosses and their little brothers: nothing pushes them back.</summary>
public struct BossTag : IComponent;

/// <summary>What enemies hit. Their shots carry it too.</summary>
public struct EnemyTargetTag : IComponent;

/// <summary>What the hero hits. The hero's shots carry it too.</summary>
public struct PlayerTargetTag : IComponent;

public struct ExtraLifeTag : IComponent;

public struct ResurrectTag : IComponent;

public struct TutorialReceiveDamage : IComponent;

/// <summary>Asks for the heals that the hero has earned.</summary>
public struct HealPlayerTag : IComponent;
