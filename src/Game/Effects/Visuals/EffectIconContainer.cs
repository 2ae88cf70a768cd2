using System.Globalization;
using System.Numerics;
using Brevane.Engine.Composition;
using Brevane.Engine.Drawing;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.HealthBars;

namespace Brevane.Tarnwick.Effects.Visuals;

/// <summary>The row of icons over a unit: one for each kind of effect on it, with how many there are.</summary>
internal sealed class EffectIconContainer : SceneComponent
{
    private const float AboveBar = .25f, Size = .3f, Space = .03f;

    private static readonly Vector2 Corner = new(.13f, -.1f);

    private readonly List<(string EffectId, SceneObject Icon)> _activeEffects = [];

    private TextStyle _style;

    public void AddIcon(string effectId)
    {
        if (Find(effectId) is not null) return;
        var icon = SceneObject.AddChild(effectId);
        icon.AddChild("Picture").Add(new SpriteRenderer { Picture = "icons/effect/" + effectId["effect.".Length..], Layer = Layers.AboveUnits })
            .SceneObject.LocalScale = new(Size);
        icon.AddChild("Count", Corner).Add(new TextRenderer { Style = _style, Layer = Layers.AboveUnits, Order = 1 });
        _activeEffects.Add((effectId, icon));
        Align();
    }

    public void ChangeEffectCount(string effectId, int count)
    {
        if (Find(effectId)?.FindBelow<TextRenderer>() is { } text)
            text.Text = count > 1 ? count.ToString(CultureInfo.InvariantCulture) : "";
    }

    public void RemoveEffectIcon(string effectId)
    {
        Find(effectId)?.Destroy();
        _activeEffects.RemoveAll(effect => effect.EffectId == effectId);
        Align();
    }

    private SceneObject? Find(string effectId) => _activeEffects.Find(effect => effect.EffectId == effectId).Icon;

    private void Align()
    {
        var height = AboveBar + (SceneObject.Find<HealthBarFillController>()?.Height ?? 0);
        for (var index = 0; index < _activeEffects.Count; index++)
            _activeEffects[index].Icon.LocalPosition = new((index - (_activeEffects.Count - 1) / 2f) * (Size + Space), height);
    }

    [Inject]
    private void Dress(ArtLibrary art) => _style = new(art.Typeface("ExtraBold"), .2f, Colour.White, .02f, Engine.Drawing.Align.Centre);
}
