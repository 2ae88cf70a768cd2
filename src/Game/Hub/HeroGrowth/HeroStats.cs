using System.Globalization;
using Brevane.Engine.Animation;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.HeroGrowth;

/// <summary>Shows how strong a hero is, and what he learns with his levels.</summary>
internal sealed class HeroStats : SceneComponent
{
    [Required] private readonly Piece _playerHealth = null!, _attackValue = null!;
    [Required] private readonly Listing _passiveContainer = null!;

    [Inject] private readonly IAllHeroesCharacteristicsProvider _characteristics = null!;
    [Inject] private readonly IHeroPassiveProvider _passives = null!;
    [Inject] private readonly ILocalizationProvider _texts = null!;
    [Inject] private readonly StatText _numbers = null!;
    [Inject] private readonly Tweens _tweens = null!;

    private (string HeroId, HeroStrength Strength) _shown = ("", default);

    /// <summary>Shows what is true now, and by how much a hero who was shown before has grown.</summary>
    public void Show(HeroProgressProvider hero)
    {
        var strength = new HeroStrength(_characteristics.GetHeroCharacteristics(hero.HeroId)!);
        var before = _shown.HeroId == hero.HeroId ? _shown.Strength : strength;
        _playerHealth.Set("value", _numbers.Of(strength.Health, strength.Health - before.Health));
        _attackValue.Set("value", _numbers.Of(strength.Attack, strength.Attack - before.Attack));
        _shown = (hero.HeroId, strength);
        _passiveContainer.Clear();
        foreach (var talent in _passives.GetPassiveModels(hero.HeroId).GroupBy(line => line.Id))
            ShowTalent(talent.Key, talent.First(line => line.Level <= hero.LevelRx.CurrentValue), talent.FirstOrDefault(line => line.Level > hero.LevelRx.CurrentValue));
    }

    /// <summary>Draws the eye to what a new level has raised: talents too, if it has begun a rank.</summary>
    public void Swell(HeroProgressProvider hero)
    {
        foreach (var line in (Piece[])[_playerHealth, _attackValue]) _tweens.Swell(line.SceneObject.FindChild("_value")!);
        if (hero.LevelRx.CurrentValue % HeroPassiveProvider.LevelsInRank != 1) return;
        foreach (var talent in _passiveContainer.SceneObject.Children) _tweens.Swell(talent.FindChild("now")!);
    }

    private void ShowTalent(string name, PassiveModel now, PassiveModel? next) => _passiveContainer.Add()
        .Set("text", name).Set("now", _numbers.Of(now)).SetState("locked", now.Value == 0)
        .Set("next", next is null ? null : string.Format(CultureInfo.InvariantCulture, _texts.Get("ui.popup.hero.passive.lvl"), next.Level, _numbers.Of(next)));
}
