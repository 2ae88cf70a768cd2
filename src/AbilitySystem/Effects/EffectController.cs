/*
 * Runs one effect through its life. Apply listens to the run triggers; once all have fired, the
 * actions are carried out and, after the first time, the end triggers are listened to. When those
 * have all fired, or one is forced, Stop cancels the actions, disposes the triggers and raises
 * Completed. The two flags keep triggers that fire again, or at once, from repeating steps.
 */
namespace Brevane.Tarnwick.Abilities;

/// <summary>Waits for its triggers, does what its model says, and undoes it at the end.</summary>
public sealed class EffectController(
    EffectModel model,
    CastContext castContext,
    ICastEntity owner,
    ITriggerHandlerFactory triggerHandlers,
    IEffectLogicControllerFactory actionControllers) : IEffectController
{
    private readonly List<IEffectActionLogicController> _actions = [];
    private readonly List<ITriggerHandler> _runTriggers = [], _endTriggers = [];
    private bool _hasActed, _hasStopped;

    public event Action<IEffectController>? Completed;

    public event Action<IEffectController>? Started;

    public event Action<IEffectActionLogicController, ICastEntity>? OnApplyAction;

    public EffectModel EffectModel => model;

    public ICastEntity EffectOwner => owner;

    public void Apply() => Listen(model.InvokePredicate, _runTriggers, OnRunTrigger);

    public void Stop()
    {
        // Completed makes EntityEffectManager drop one effect of this kind, so a second call must
        // not raise it again.
        if (_hasStopped) return;
        _hasStopped = true;
        foreach (var action in _actions) action.Cancel();
        foreach (var trigger in _runTriggers) trigger.Dispose();
        foreach (var trigger in _endTriggers) trigger.Dispose();
        Completed?.Invoke(this);
    }

    private void Listen(IEnumerable<ITriggerModel> models, List<ITriggerHandler> handlers, Action<ITriggerHandler, TriggerEventData?> onFired)
    {
        // All handlers are in the list before any listens. If the first of two fired while alone
        // in it, TrueForAll would pass too early.
        foreach (var trigger in models)
        {
            var handler = triggerHandlers.Create(trigger, owner, castContext);
            handler.Fired += onFired;
            handlers.Add(handler);
        }
        // One that fires at once may end the effect, and the others with it.
        for (var index = 0; index < handlers.Count && !_hasStopped; index++) handlers[index].RunListening();
    }

    private void OnRunTrigger(ITriggerHandler handler, TriggerEventData? eventData)
    {
        // With two triggers, the first to fire does nothing and the second acts. If one fires
        // again while both count as fired, the effect acts again.
        if (_hasStopped || !_runTriggers.TrueForAll(static trigger => trigger.IsFired)) return;
        Act(eventData);
        if (_hasActed || _hasStopped) return;
        // Set before Listen, so a run trigger that fires meanwhile does not add the end triggers
        // twice.
        _hasActed = true;
        // Without completion triggers the effect lasts until somebody calls Stop.
        Listen(model.CompletionPredicate, _endTriggers, OnEndTrigger);
    }

    private void OnEndTrigger(ITriggerHandler handler, TriggerEventData? eventData)
    {
        if (eventData is { IsForced: true } || _endTriggers.TrueForAll(static trigger => trigger.IsFired)) Stop();
    }

    private void Act(TriggerEventData? eventData)
    {
        Started?.Invoke(this);
        // Targets named by the trigger replace those of the action's own model: two targets and
        // three actions make six controllers. An empty list from the trigger means nobody, as only
        // null falls back.
        foreach (var action in model.LogicModels)
            foreach (var target in eventData?.TriggerTargets ?? castContext.ExtractTargets(action.TargetModel)) Act(action, target);
    }

    private void Act(IEffectActionModel action, ICastEntity target)
    {
        var controller = actionControllers.Create(target, action, castContext);
        // Added before Invoke, so that a Stop caused by the action itself cancels it too.
        _actions.Add(controller);
        controller.Invoke();
        var applied = OnApplyAction;
        // Cleared before the call, so these listeners hear only of the first action.
        OnApplyAction = null;
        applied?.Invoke(controller, target);
    }
}
