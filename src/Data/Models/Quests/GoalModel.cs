/*
 * Describes one step of a quest: its parent, its target amount, its loot and the parameters that
 * tell what must be done.
 */
namespace Brevane.Tarnwick.Data.Models.Quests;

public interface IGoalModel
{
    int Step { get; }
    string ParentQuest { get; }
    int TargetAmount { get; }
    /// <summary>
    /// May be null, so a type test on the parameters also needs a branch for none.
    /// </summary>
    IGoalModelParameters? GoalParameters { get; }
    string LootId { get; }
}

/// <summary>Its class says what there is to do.</summary>
public interface IGoalModelParameters;

public sealed record GoalModel : IGoalModel
{
    public int Step { get; init; }
    public string ParentQuest { get; init; } = "";
    public int TargetAmount { get; init; }
    public IGoalModelParameters? GoalParameters { get; init; }
    public string LootId { get; init; } = "";
}
