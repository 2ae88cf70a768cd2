using Brevane.Engine.Interface;
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Effects.Visuals;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>The effects on a boss as a row of icons in its panel.</summary>
internal sealed class UiEffectIconContainer : SceneComponent
{
    private IDisposable? _present;

    public void Present(ReactiveList<EffectIcon> effects)
    {
        _present?.Dispose();   // the last boss may still be falling
        _present = effects.Added.Merge(effects.Removed).Subscribe(_ => Show(effects));
        Show(effects);
    }

    protected override void OnDestroyed() => _present?.Dispose();

    private void Show(ReactiveList<EffectIcon> effects)
    {
        var row = SceneObject.Get<Listing>();
        row.Clear();
        foreach (var effect in effects) row.Add().Set("icon", effect.Picture).Set("amount", effect.Count);
    }
}
