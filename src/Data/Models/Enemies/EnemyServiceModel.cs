using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Skills;

namespace Brevane.Tarnwick.Data.Models;

public interface IEnemyServiceModel : IIdHolder<string>
{
    ILootModel LootModel { get; }
    IEnemyChildModel? ChildModel { get; }
    IReadOnlyList<IComponentDataModel> Components { get; }
    IReadOnlyList<ISkillModel> Skills { get; }

    /// <summary>Its skills come with an animation of their own, not with the attack.</summary>
    bool IsSkillOnSelfAnimation { get; }
}

/// <summary>What an enemy has at every level.</summary>
public sealed record EnemyServiceModel(
    string Id,
    ILootModel LootModel,
    IReadOnlyList<IComponentDataModel> Components,
    IReadOnlyList<ISkillModel> Skills,
    IEnemyChildModel? ChildModel = null,
    bool IsSkillOnSelfAnimation = false) : IEnemyServiceModel;
