/*
 * Puts a boost into the target's buffer of move speed modifiers and switches it off again in Undo.
 * The base class does both under one id; its heirs differ in what they pass to Apply and in
 * whether a timer also ends the boost.
 */
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Movement;
using R3;

namespace Brevane.Tarnwick.Abilities;

/// <summary>Makes the target faster or slower. Nothing else can be changed for a while only.</summary>
internal abstract class BaseSpeedActionController<TModel> : BaseEffectLogicActionController<TModel> where TModel : IEffectActionModel
{
    /// <summary>
    /// An id of its own lets Undo switch off just this boost when others lie on the same unit.
    /// </summary>
    private readonly string _modifierId = Guid.NewGuid().ToString();

    protected void Apply(ICharacteristicModifier modifier, float share = 1)
    {
        // Modifiers of other characteristics are passed over in silence.
        if (modifier.CharacteristicsType == CharacteristicsType.MoveSpeed) Switch(true, modifier.Value * share);
    }

    protected override void Undo() => Switch(false, 0);

    private void Switch(bool isActive, float boost)
    {
        if (Target.Entity.Has<MoveSpeedMultiplierModifier>())
            Target.Entity.Buffer<MoveSpeedMultiplierModifier>().Switch(_modifierId, isActive, boost);
    }
}

internal sealed class ApplyStatModifierActionController : BaseSpeedActionController<ModifyStatEffectActionModel>
{
    protected override void Do() => Apply(LogicModel.StatModifier);
}

/// <summary>Holds the value with which the curve begins for the whole time.</summary>
internal sealed class ApplyStatModifierByCurveActionController(CancellationToken sceneLife)
    : BaseSpeedActionController<ModifyStatByCurveActionModel>
{
    private IDisposable? _timer;

    protected override void Do()
    {
        // A modifier of 2 on a curve that begins at .5 gives a boost of 1.
        Apply(LogicModel.StatModifier, LogicModel.Curve.At(0));
        // The timer calls the Undo below, which also disposes the timer when the effect is taken
        // back earlier.
        _timer = Observable.Timer(TimeSpan.FromSeconds(LogicModel.TotalTime), sceneLife).Subscribe(_ => Undo());
    }

    protected override void Undo()
    {
        _timer?.Dispose();
        base.Undo();
    }
}
