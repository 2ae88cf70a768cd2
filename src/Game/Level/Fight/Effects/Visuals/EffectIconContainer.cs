using System.Globalization;
using Brevane.Engine.Drawing;
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.HealthBars;

namespace Brevane.Tarnwick.Effects.Visuals;

/// <param name="Count">How many there are of the kind. One alone has no number.</param>
internal sealed record EffectIcon(string EffectId, string Count)
{
    public string Picture { get; } = "icons/effect/" + EffectId["effect.".Length..];
}

/// <summary>The row of icons over a unit: one for each kind of effect on it. It begins where the unit's bar does.</summary>
internal sealed class EffectIconContainer : Renderer
{
    private const float Size = .3f, Space = .03f;

    private static readonly Vector2 First = new(-.26f, .25f), Corner = new(.13f, -.1f);

    private readonly Dictionary<(string Effect, int Count), EffectIcon> _known = [];
    private ArtLibrary _art = null!;
    private TextStyle _style;

    public EffectIconContainer() => Layer = Layers.AboveUnits;

    public ReactiveList<EffectIcon> ActiveEffects { get; } = [];

    /// <summary>The first of a kind brings an icon, and with the last of them it goes.</summary>
    public void ChangeEffectCount(string effectId, int count)
    {
        var index = 0;
        while (index < ActiveEffects.Count && ActiveEffects[index].EffectId != effectId) index++;
        if (index == ActiveEffects.Count)
        {
            if (count > 0) ActiveEffects.Add(IconOf(effectId, count));
        }
        else if (count > 0) ActiveEffects[index] = IconOf(effectId, count);
        else ActiveEffects.RemoveAt(index);
    }

    private EffectIcon IconOf(string effectId, int count)
    {
        if (_known.TryGetValue((effectId, count), out var icon)) return icon;
        return _known[(effectId, count)] = new(effectId, count > 1 ? count.ToString(CultureInfo.InvariantCulture) : "");
    }

    protected override void Draw(QuadList quads)
    {
        if (ActiveEffects.Count == 0) return;
        var place = SceneObject.Position + First + new Vector2(0, SceneObject.FindAbove<HealthBarFillController>()?.Height ?? 0);
        for (var index = 0; index < ActiveEffects.Count; index++, place.X += Size + Space)
        {
            quads.Add(_art.Sprite(ActiveEffects[index].Picture), Sprite.InWorld(place, Size), Paint);
            quads.Write(ActiveEffects[index].Count, place + Corner, _style);
        }
    }

    [Inject]
    private void Dress(ArtLibrary art) =>
        (_art, _style) = (art, new(art.Typeface("ExtraBold"), .2f, Colour.White, .02f, Align.Centre) { IsInWorld = true });
}
