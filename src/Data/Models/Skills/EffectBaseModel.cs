namespace Brevane.Tarnwick.Data.Models.Skills;

public interface IEffectBaseModel : IIdHolder<string>
{
    bool ShowIcon { get; }

    /// <summary>What is seen of it ends by itself.</summary>
    bool SelfDestroyVfx { get; }

    string ArchetypeId { get; }
    IReadOnlyList<IComponentDataModel> Components { get; }
    IEffectTriggerModel Trigger { get; }
    IEffectDurationModel Duration { get; }
}

/// <summary>What an effect does, when and how long.</summary>
public sealed record EffectBaseModel(
    string Id,
    string ArchetypeId,
    IReadOnlyList<IComponentDataModel> Components,
    IEffectTriggerModel Trigger,
    IEffectDurationModel Duration,
    bool ShowIcon = false,
    bool SelfDestroyVfx = false) : IEffectBaseModel;
