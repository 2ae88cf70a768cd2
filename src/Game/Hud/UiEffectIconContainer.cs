using Brevane.Engine.Interface;
using Brevane.Engine.Reactive;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Effects.Visuals;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>The effects on a boss as a row of icons in its panel.</summary>
internal sealed class UiEffectIconContainer : SceneComponent
{
    public void Present(ReactiveList<EffectIcon> effects)
    {
        Show(effects);
        effects.Added.Merge(effects.Removed).Subscribe(_ => Show(effects)).AddTo(this);
    }

    private void Show(ReactiveList<EffectIcon> effects)
    {
        var row = SceneObject.Get<Listing>();
        row.Clear();
        foreach (var effect in effects) row.Add().Set("icon", effect.Picture).Set("amount", effect.Count);
    }
}
