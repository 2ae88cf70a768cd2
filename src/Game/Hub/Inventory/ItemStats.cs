/*
 * Fills a table that compares what a piece of equipment gives at its level with what it gives at
 * the next. Show rewrites both titles and builds the rows anew, pairing gains by characteristic
 * type and turning their values into text through the injected StatText. Swell then animates the
 * "now" cells of whatever rows the last Show left, so it has to come after Show to reach the new
 * numbers.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Inventory;

/// <summary>A table of what equipment gives: a column for now, and one for the next level.</summary>
internal sealed class ItemStats : SceneComponent
{
    private const string Faint = "#B5ABDD";

    [Required] private readonly Label _nowTitle = null!, _nextTitle = null!;
    [Required] private readonly Listing _characteristicsContainer = null!;

    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly StatText _numbers = null!;
    [Inject] private readonly Tweens _tweens = null!;

    public void Show(GachaItemInfo item)
    {
        _nowTitle.Write(_texts.GetShortLevel(item.Level));
        // An item that cannot be enhanced gets an empty title over its second column.
        _nextTitle.Write(item.CanEnhance ? _texts.GetShortLevel(item.Level + 1) : "");
        _characteristicsContainer.Clear();
        // Rows follow the current gains: one without a partner at the next level gets null, and a
        // characteristic found only at the next level gets no row.
        foreach (var gain in item.AdditionalCharacteristics) Add(gain, item.NextLvlCharacteristics.Find(next => next.CharacteristicsType == gain.CharacteristicsType));
    }

    /// <summary>Draws the eye to the numbers that have just grown.</summary>
    public void Swell()
    {
        foreach (var line in _characteristicsContainer.SceneObject.Children) _tweens.Swell(line.FindChild("now")!);
    }

    private void Add(CharacteristicModifier gain, CharacteristicModifier? nextGain)
    {
        var (now, next) = (Text(gain), nextGain is null ? null : Text(nextGain));
        // The texts are compared, not the values, so a gain too small to change the written number
        // is shown faint.
        _characteristicsContainer.Add()
            .Set("text", $"ui.characteristics.{gain.CharacteristicsType}")
            .Set("now", now).Set("next", next).Set("nextColor", next == now ? Faint : HeroStrength.Better);
    }

    private string Text(CharacteristicModifier gain) => _numbers.Of(gain.CharacteristicsType, gain.Value);
}
