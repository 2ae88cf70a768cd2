/*
 * Turns moments in the owner's animation into triggers. RunListening looks up the sources once, in
 * the owner's scene object or its linked entities, and subscribes to each. A source that reaches
 * its moment calls back into Fire, and Dispose lets go of the sources.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Ecs;
using Brevane.Toolkit;
using Brevane.Toolkit.ECS.Extensions;

namespace Brevane.Tarnwick.Abilities;

public sealed class AnimationEventTriggerHandler : BaseTriggerHandler<AnimationEventTriggerModel>
{
    private List<IAnimationEventHandler> _sources = [];

    public override void RunListening()
    {
        _sources = EffectOwner.SceneObject.FindAllBelow<IAnimationEventHandler>();
        foreach (var source in _sources) source.Subscribe(TriggerModel.EventName, OnReached, unsubscribeOnFire: true);
    }

    public override void Dispose()
    {
        // Needs the same event name and the same method as RunListening passed, so the callback is
        // a named method and not a lambda.
        foreach (var source in _sources) source.UnSubscribe(TriggerModel.EventName, OnReached);
    }

    private void OnReached() => Fire();
}

/// <summary>Listens to each animator of the owner: a hero has one for his legs and one for his arms.</summary>
public sealed class AnimatorStateChangesTriggerHandler : BaseTriggerHandler<AnimationStateChangedTriggerModel>
{
    private readonly List<AnimatorStateHandler> _sources = [];

    public override void RunListening()
    {
        // An owner without linked entities has no animators to hear, so this trigger stays silent
        // for it.
        if (!EffectOwner.Entity.Has<LinkedEntity>()) return;
        foreach (var animator in EffectOwner.Entity.Linked.SelectAllWithObjects<Animator>())
        {
            var source = new AnimatorStateHandler(animator);
            source.Subscribe(TriggerModel.StateName, TriggerModel.Callback, OnChanged, unsubscribeOnFire: true);
            _sources.Add(source);
        }
    }

    public override void Dispose() => _sources.ForEach(static source => source.Dispose());

    private void OnChanged() => Fire();
}
