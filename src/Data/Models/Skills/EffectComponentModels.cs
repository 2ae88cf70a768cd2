/*
 * Holds the building blocks of effects as small immutable records. An effect lists them in
 * EffectBaseModel.Components, where they meet only as IComponentDataModel, so a reader has to test
 * for the concrete type to get at the values.
 */
namespace Brevane.Tarnwick.Data.Models.Skills;

/// <summary>When an effect is seen.</summary>
public enum ActionType { None, Impose, Action }

public sealed record EffectMoveSpeedModifierModel(float SpeedModifier) : IComponentDataModel;

public sealed record HealPercentageModel(float Value) : IComponentDataModel;

public sealed record HealAlliesEffectModel : IComponentDataModel;

/// <param name="VfxPaths">Templates and the folders that they lie in, see <see cref="VfxConstants"/>.</param>
public sealed record VfxEffectActionModel(IReadOnlyList<(string Name, string Category)> VfxPaths) : IComponentDataModel
{
    /// <summary>
    /// Wraps the one pair in a list, so that readers of VfxPaths can loop in the same way over one
    /// template or several.
    /// </summary>
    public VfxEffectActionModel(string name, string category) : this([(name, category)])
    {
    }
}

/// <summary>
/// Made without an argument it means Impose, not None, which is the enum's zero value.
/// </summary>
public sealed record VfxEffectActionTypeModel(ActionType ActionType = ActionType.Impose) : IComponentDataModel;

public sealed record VfxEffectTargetModel(bool IsCasterTarget) : IComponentDataModel;

public sealed record MobSpawnParametersModel(string MobId, int MaxSpawnedAmount) : IComponentDataModel;

public sealed record InteractiveItemSpawnParametersModel(string ItemId, int MaxSpawnedAmount, bool SpawnOnTarget = false)
    : IComponentDataModel;

public sealed record LootChanceModifierModel(string LootId, float ChanceModifier) : IComponentDataModel;

public sealed record AoeEffectCircleAreaModel(float Radius) : IComponentDataModel;

public sealed record AoeEffectRectangleAreaModel(float Width, float Height) : IComponentDataModel;

/// <summary>
/// Record equality asks the list itself: with arrays or List&lt;string&gt;, two models with the
/// same ids in separate lists are not equal.
/// </summary>
public sealed record SkillsModel(IReadOnlyList<string> Skills) : IComponentDataModel;
