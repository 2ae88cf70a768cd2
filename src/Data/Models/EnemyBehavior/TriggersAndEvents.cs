namespace Brevane.Tarnwick.Data.Models.EnemyBehavior.Parameters;

public sealed record EnemyInstantiateStartTrigger : IBehaviorStartTrigger;

public sealed record EnemyHealthDroppedStartTrigger : IBehaviorStartTrigger
{
    public float HealthPrc { get; init; }
}

public sealed record PlayerKilledMobStartTrigger : IBehaviorStartTrigger
{
    public int MobsAmount { get; init; }
}

public sealed record ShowExclamationMarkStateModel : IBehaviorStateEvent
{
    public float Duration { get; init; }
}

/// <summary>Can stand in a table, but nothing is shown yet.</summary>
public sealed record ShowVfxStateHandler : IBehaviorStateEvent
{
    public string VfxName { get; init; } = "";
    public string TargetType { get; init; } = "";
}

/// <summary>Can stand in a table, but nothing is taken away yet.</summary>
public sealed record RemoveVfxStateHandler : IBehaviorStateEvent
{
    public string VfxName { get; init; } = "";
}
