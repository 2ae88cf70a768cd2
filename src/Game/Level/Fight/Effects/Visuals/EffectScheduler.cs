using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Effects.Visuals;

/// <summary>Shows the effects on a unit. Several of a kind are seen as one, with a number, until the last of them ends.</summary>
internal sealed class EffectScheduler(ISpawnVfxService vfx)
{
    /// <summary>An effect of this kind as it is seen on the target, if it is.</summary>
    public EffectState? Find(Entity target, string effectId) => target.Object<ShownEffects>()?.Find(effectId);

    public void PresentEffect(Entity target, Entity effect)
    {
        if (target.Object<SceneObject>() is not { } unit) return;
        var data = effect.Read<EffectData>();
        if (effect.Has<EffectDeathTriggerTag>())   // a blast at a death is as large as what it strikes, and stays where it was
        {
            foreach (var action in effect.Buffer<VfxEffectAction>()) vfx.ShowBurst(action.VfxName, unit.Position);
            return;
        }
        if (data.SelfDestroyVfx)
        {
            foreach (var action in effect.Buffer<VfxEffectAction>()) vfx.SpawnVfx(action.VfxName, PlaceOn(unit));
            return;
        }
        if (target.Object<ShownEffects>() is not { } shown) target.Attach(shown = []);
        if (shown.Find(data.Id) is not { } state)
        {
            state = shown.Begin(data.Id);
            foreach (var action in effect.Buffer<VfxEffectAction>()) state.VfxObjects.Add(vfx.SpawnVfx(action.VfxName, PlaceOn(unit)));
        }
        if (!state.EffectEntities.Contains(effect)) state.EffectEntities.Add(effect);
        ShowIcon(unit, data, state.EffectEntities.Count);
    }

    /// <summary>Lets go of one effect. With the last of its kind all that is seen of it ends.</summary>
    public void CheckForDestroyVfx(Entity target, Entity effect)
    {
        var data = effect.Read<EffectData>();
        if (target.Object<ShownEffects>() is not { } shown || shown.Find(data.Id) is not { } state) return;
        state.EffectEntities.Remove(effect);
        if (target.Object<SceneObject>() is { } unit) ShowIcon(unit, data, state.EffectEntities.Count);
        if (state.EffectEntities.Count > 0) return;
        EndLoops(state);
        shown.End(state);
    }

    // What ends by itself is left to, or nobody would ever see it of an effect that is over at once. But on the dead it would wait until they get up.
    private static void EndLoops(EffectState state)
    {
        foreach (var shown in state.VfxObjects)
            if (!shown.IsDestroyed && (!shown.IsActiveInScene || shown.Get<BaseVfxController>().IsLooping)) shown.Destroy();
    }

    private static void ShowIcon(SceneObject unit, EffectData data, int count)
    {
        if (data.ShowIcon) PlaceOn(unit).Find<EffectIconContainer>()?.ChangeEffectCount(data.Id, count);
    }

    private static SceneObject PlaceOn(SceneObject unit) => unit.Find<EntityVfxController>()?.RootVfxContainer ?? unit;
}
