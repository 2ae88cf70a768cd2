namespace Brevane.Tarnwick.Data.Models.Skills;

/// <summary>When an effect acts.</summary>
public interface IEffectTriggerModel;

public sealed record EffectInstantTriggerModel : IEffectTriggerModel;

public sealed record EffectOverTimeTriggerModel(float Seconds) : IEffectTriggerModel;

/// <summary>When who has it dies.</summary>
public sealed record EffectDeathTriggerModel : IEffectTriggerModel;

/// <summary>When who has it attacks.</summary>
public sealed record EffectAttackTriggerModel : IEffectTriggerModel;
