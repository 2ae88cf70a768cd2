namespace Brevane.Tarnwick.Abilities;

/// <summary>One effect on one unit, from the moment it is put on until it ends.</summary>
public interface IEffectController
{
    event Action<IEffectController>? Completed;

    /// <summary>Each time that it acts.</summary>
    event Action<IEffectController>? Started;

    /// <summary>Only the first time that it does something to somebody.</summary>
    event Action<IEffectActionLogicController, ICastEntity>? OnApplyAction;

    EffectModel EffectModel { get; }

    ICastEntity EffectOwner { get; }

    void Apply();

    void Stop();
}
