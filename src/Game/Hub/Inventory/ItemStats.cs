using Brevane.Engine.Animation;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Inventory;

/// <summary>A table of what equipment gives: a column for what is worn in its place, one for now, and one for the next level.</summary>
internal sealed class ItemStats : SceneComponent
{
    private const string Equal = "#FFFFFF", Faint = "#B5ABDD";

    [Required] private readonly Label _wornTitle = null!, _nowTitle = null!, _nextTitle = null!;
    [Required] private readonly Listing _characteristicsContainer = null!;

    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly StatText _numbers = null!;
    [Inject] private readonly Tweens _tweens = null!;

    public void Show(GachaItemInfo item, GachaItemInfo? worn)
    {
        _wornTitle.SceneObject.IsActive = worn is not null;
        _nowTitle.Write(_texts.GetShortLevel(item.Level));
        _nextTitle.Write(item.CanEnhance ? _texts.GetShortLevel(item.Level + 1) : "");
        _characteristicsContainer.Clear();
        // What only the worn one gives comes last.
        foreach (var type in item.AdditionalCharacteristics.Concat(worn?.AdditionalCharacteristics ?? []).Select(gain => gain.CharacteristicsType).Distinct())
            Add(type, ValueOf(type, item.AdditionalCharacteristics), item.CanEnhance ? ValueOf(type, item.NextLvlCharacteristics) : null,
                worn is null ? null : ValueOf(type, worn.AdditionalCharacteristics));
    }

    /// <summary>Draws the eye to the numbers that have just grown.</summary>
    public void Swell()
    {
        foreach (var line in _characteristicsContainer.SceneObject.Children) _tweens.Swell(line.FindChild("now")!);
    }

    private void Add(CharacteristicsType type, float now, float? next, float? worn) => _characteristicsContainer.Add()
        .Set("text", $"ui.characteristics.{type}")
        .Set("worn", Text(type, worn))
        .Set("now", Text(type, now)).Set("nowColor", now > worn ? HeroStrength.Better : now < worn ? HeroStrength.Worse : Equal)
        .Set("next", Text(type, next)).Set("nextColor", Text(type, next) == Text(type, now) ? Faint : HeroStrength.Better);

    private string? Text(CharacteristicsType type, float? value) => value is { } known ? _numbers.Of(type, known) : null;

    private static float ValueOf(CharacteristicsType type, List<CharacteristicModifier> gains) => gains.Find(gain => gain.CharacteristicsType == type)?.Value ?? 0;
}
