/*
 * Gives each sort of quest goal its own record, so that GoalModel can hold any of them as
 * IGoalModelParameters and a reader picks the behaviour by type. Some records carry settings,
 * others carry nothing because the type alone is the message. The amount to reach is not here but
 * in GoalModel.TargetAmount.
 */
using Brevane.Tarnwick.Data.Models.Items;

namespace Brevane.Tarnwick.Data.Models.Quests;

public sealed record PassSegmentGoalParameters : IGoalModelParameters
{
    public bool Any { get; init; }
}

public sealed record PlayerLvlUpGoalParameters : IGoalModelParameters
{
    public bool Any { get; init; }
}

/// <summary>
/// Has no data, so any two instances are equal; the same holds for the other empty records below.
/// </summary>
public sealed record EnhanceGoalParameters : IGoalModelParameters;

public sealed record FindArtifactGoalParameters : IGoalModelParameters;

public sealed record OpenShopChestGoalParameters : IGoalModelParameters;

public sealed record TakeDailyRewardGoalParameters : IGoalModelParameters;

public sealed record DailyQuestsCupGoalParameters : IGoalModelParameters;

public sealed record KillAllSegmentEnemiesGoalParameters : IGoalModelParameters;

public sealed record OpenSegmentRoomsGoalParameters : IGoalModelParameters
{
    public bool Any { get; init; }
    public float SegmentPercentage { get; init; }
}

/// <summary>
/// The target can be given by id or by type. Any is false and the id is empty unless they are set.
/// </summary>
public sealed record KillTargetEnemyGoalParameters : IGoalModelParameters
{
    public bool Any { get; init; }
    public string TargetEnemyId { get; init; } = "";
    public EnemyType TargetEnemyType { get; init; }
}

public sealed record FindQuestItemsGoalParameters : IGoalModelParameters
{
    public bool Any { get; init; }
    public IReadOnlyList<IQuestSearchTarget> QuestSearchTargets { get; init; } = [];
}

public sealed record InteractObjectsGoalParameters : IGoalModelParameters
{
    public bool Any { get; init; }
    public bool NeedDestroy { get; init; }
    /// <summary>
    /// Like the search targets above, the list is empty by default. Record equality compares such a
    /// list as an object, so two goals with equal entries in separate arrays are not equal.
    /// </summary>
    public IReadOnlyList<IQuestInteractiveObjectModel> QuestInteractiveObjects { get; init; } = [];
}

/// <summary>Would name a pool of things to find or to use. There are no such pools, so no goal can have it: goals list their things.</summary>
public sealed record QuestObjectsGoalParametersTemp
{
    public bool Any { get; init; }
    public bool NeedDestroy { get; init; }
    public string ObjectsPoolId { get; init; } = "";
}

public interface IQuestSearchTarget : IStandItem;

public interface IQuestInteractiveObjectModel : IIdHolder<string>
{
    string PrefabName { get; }
}

/// <summary>
/// Shown by an icon, whereas an interactive object is given by a prefab name.
/// </summary>
public sealed record QuestSearchTarget : IQuestSearchTarget
{
    public string Id { get; init; } = "";
    public string IconName { get; init; } = "";
}

public sealed record QuestInteractiveObjectModel : IQuestInteractiveObjectModel
{
    public string Id { get; init; } = "";
    public string PrefabName { get; init; } = "";
}
