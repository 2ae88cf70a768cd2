/*
 * Keeps one running number for each pair of source object and kind. A further value for the pair
 * is added to its sum and gives the view its whole time again. Once the view has destroyed itself,
 * the next value opens another with a newly resolved buffer. The view hangs below its source and
 * so moves along with it.
 */
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Depth;

namespace Brevane.Tarnwick.IngameTexts;

/// <summary>Shows one number of each kind above a character: it goes along with him, and grows while it is there.</summary>
[Obsolete("Use IngameTextService, which tells one blow from the next.")]
internal sealed class FloatingTextService(Container services, ArtLibrary art, IColorsProvider colours)
{
    private readonly Dictionary<(SceneObject Source, string Kind), (FloatingTextView View, IFormattableBuffer Sum)> _shown = [];

    public void ShowDamagePopup(float damage, SceneObject parent, DamageType damageType) =>
        AddUp(damage, parent, damageType.ToString(), colours.GetColor(damageType.GetColorKey()));

    public void ShowHealPopup(float heal, SceneObject sourceTransform) => AddUp(heal, sourceTransform, "heal", Colour.Parse("#4CFF5A"));

    public void ShowChestRewardPopup(uint gold, SceneObject sourceTransform) => AddUp(gold, sourceTransform, "gold", Colour.Parse("#FFB01E"));

    /// <summary>
    /// Each kind has to keep to one T, as gold does to uint, because the stored buffer is cast back
    /// to it.
    /// </summary>
    private void AddUp<T>(T value, SceneObject source, string kind, Colour colour)
    {
        if (!_shown.TryGetValue((source, kind), out var open) || open.View.IsDestroyed)
        {
            var number = source.AddChild("Number", new(0, 1));
            number.Add(new TextRenderer { Layer = Layers.AboveUnits, Style = new(art.Typeface("Black"), .42f, colour, .05f, Align.Centre) });
            _shown[(source, kind)] = open = (number.Add<FloatingTextView>(), services.Resolve<IFormattableBuffer<T>>());
        }
        ((IFormattableBuffer<T>)open.Sum).Add(value);
        open.View.Show(open.Sum.ToString()!);
    }
}

/// <summary>Rises, fades and is gone. Each new text gives it its whole time again.</summary>
internal sealed class FloatingTextView : SceneComponent
{
    private const float MovementDuration = .4f, FadeDuration = .4f, PopupSpeed = 2;

    private float _age;

    /// <summary>
    /// Only the age starts again: the number keeps the height it has reached and rises on from
    /// there.
    /// </summary>
    public void Show(string text) => (SceneObject.Get<TextRenderer>().Text, _age) = (text, 0);

    protected override void Update()
    {
        _age += Time.Delta;
        if (_age < MovementDuration) SceneObject.LocalPosition += new Vector2(0, PopupSpeed * Time.Delta);
        // Full until .4 s and gone at .8 s; at .6 s it is (.8 - .6) / .4 = .5.
        SceneObject.Get<TextRenderer>().Paint = Paint.Plain.Fade(Math.Clamp((MovementDuration + FadeDuration - _age) / FadeDuration, 0, 1));
        if (_age > MovementDuration + FadeDuration) SceneObject.Destroy();
    }
}
