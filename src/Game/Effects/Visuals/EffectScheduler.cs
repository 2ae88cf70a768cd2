using Brevane.Engine.Ecs;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Effects.Visuals;

/// <summary>Shows the effects on a unit. Several of a kind are seen as one, with a number, until the last of them ends.</summary>
internal sealed class EffectScheduler(ISpawnVfxService vfx)
{
    private readonly Dictionary<int, List<EffectState>> _currentTargetEffects = [];

    public IReadOnlyList<EffectState> TargetEffects(Entity target) =>
        target.Has<InstanceId>() && _currentTargetEffects.TryGetValue(target.Read<InstanceId>(), out var states) ? states : [];

    public void PresentEffect(Entity target, Entity effect)
    {
        if (!target.Has<InstanceId>() || target.Object<SceneObject>() is not { } unit) return;
        var data = effect.Read<EffectData>();
        if (data.SelfDestroyVfx)
        {
            ShowVfx(unit, effect);
            return;
        }
        if (!_currentTargetEffects.TryGetValue(target.Read<InstanceId>(), out var states)) _currentTargetEffects[target.Read<InstanceId>()] = states = [];
        if (states.Find(shown => shown.EffectId == data.Id) is not { } state)
        {
            states.Add(state = new(data.Id));
            state.VfxObjects.AddRange(ShowVfx(unit, effect));
            if (data.ShowIcon) IconsOf(unit).AddIcon(data.Id);
        }
        if (!state.EffectEntities.Contains(effect)) state.EffectEntities.Add(effect);
        unit.Find<EffectIconContainer>()?.ChangeEffectCount(data.Id, state.EffectEntities.Count);
    }

    /// <summary>Lets go of one effect. With the last of its kind all that is seen of it ends.</summary>
    public void CheckForDestroyVfx(Entity target, Entity effect)
    {
        var effectId = effect.Read<EffectData>().Id;
        if (!target.Has<InstanceId>() || !_currentTargetEffects.TryGetValue(target.Read<InstanceId>(), out var states)) return;
        if (states.Find(shown => shown.EffectId == effectId) is not { } state) return;
        state.EffectEntities.Remove(effect);
        var icons = target.Object<SceneObject>()?.Find<EffectIconContainer>();
        icons?.ChangeEffectCount(effectId, state.EffectEntities.Count);
        if (state.EffectEntities.Count > 0) return;
        icons?.RemoveEffectIcon(effectId);
        foreach (var shown in state.VfxObjects) shown.Destroy();
        states.Remove(state);
        if (states.Count == 0) _currentTargetEffects.Remove(target.Read<InstanceId>());
    }

    private List<SceneObject> ShowVfx(SceneObject unit, Entity effect)
    {
        var shown = new List<SceneObject>();
        foreach (var action in effect.Buffer<VfxEffectAction>()) shown.Add(vfx.SpawnVfx(action.VfxName, unit));
        return shown;
    }

    private static EffectIconContainer IconsOf(SceneObject unit) => unit.Find<EffectIconContainer>() ?? unit.Add(new EffectIconContainer());
}
