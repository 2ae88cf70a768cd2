namespace Brevane.Tarnwick.Data.Models.EnemyBehavior;

public interface IEnemyBehaviorModel : IIdHolder<string>
{
    /// <summary>An enemy follows the first one.</summary>
    IReadOnlyList<IBehaviorModel> Behaviors { get; }
}

/// <summary>How one kind of enemy moves and fights.</summary>
public sealed record EnemyBehaviorModel : IEnemyBehaviorModel
{
    public string Id { get; init; } = "";
    public IReadOnlyList<IBehaviorModel> Behaviors { get; init; } = [];
}
