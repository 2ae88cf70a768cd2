using System.Globalization;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.HeroGrowth;

internal interface IHeroPopupPresenter : IPopupPresenter;

internal sealed class HeroPopupPresenter(Pages pages) : PagePresenter<HeroPage>(pages), IHeroPopupPresenter;

/// <summary>Shows the player's heroes one by one, chooses who goes on the next run, and lets them grow.</summary>
[Screen("04-hero")]
internal sealed class HeroPage(
    IHeroLevelUpService levels, IUserHeroesProvider heroes, IHeroProgressesBank progresses, IAllHeroesCharacteristicsProvider characteristics,
    IHeroPassiveProvider passives, ILocalizationProvider texts, ArtLibrary art, IBasePopupsPresenter messages, SignalBus signals) : Page
{
    private const string Gold = "SoftMoney", Short = "short";

    private static readonly string[] Qualities = ["ordinary", "uncommon", "rare", "epic", "legendary"];

    [Required] private readonly LivingFigure _heroPreview = null!;
    [Required] private readonly Button _previousButton = null!, _nextButton = null!;
    [Required] private readonly Picture _heroIcon = null!;
    [Required] private readonly Label _heroName = null!, _heroShortDescription = null!, _heroLongDescription = null!;
    [Required] private readonly Label _playerLevelNumber = null!, _softCostText = null!;
    [Required] private readonly Piece _playerHealth = null!, _attackValue = null!;
    [Required] private readonly Piece _powerAbilitySkillComponent = null!, _shiftAbilitySkillComponent = null!;
    [Required] private readonly Listing _passiveContainer = null!, _materialsContainer = null!;
    [Required] private readonly Button _selectHeroButton = null!, _levelUpButton = null!;
    [Required] private readonly SceneObject _levelUp = null!;

    private HeroProgressProvider _hero = null!;

    public override string TutorialName => "HeroScreen";

    private List<HeroProgressProvider> Owned =>
        [.. heroes.AllGameHeroes.Select(progresses.GetHeroProgress).OfType<HeroProgressProvider>().Where(hero => hero.IsOpen)];

    protected override void OnCreated()
    {
        _previousButton.Clicked += () => Turn(-1);
        _nextButton.Clicked += () => Turn(1);
        _previousButton.SceneObject.IsActive = _nextButton.SceneObject.IsActive = Owned.Count > 1;
        _selectHeroButton.Clicked += Choose;
        _levelUpButton.Clicked += LevelUp;
        _hero = progresses.GetHeroProgress(heroes.ActiveHeroId.CurrentValue)!;
    }

    public override void Refresh()
    {
        var (id, kind) = (_hero.HeroId, _hero.HeroId.Replace("player.", "hero."));
        _heroPreview.Rig = "hero-preview." + id;
        _heroIcon.Sprite = art.Sprite("icon.ability.power." + id);
        _heroName.Show(id + ".name");
        _heroShortDescription.Show(id);
        _heroLongDescription.Show(id + ".long.description");
        _playerLevelNumber.Show("ui.popup.hero.playerLevel.number.format", _hero.LevelRx.CurrentValue);
        _powerAbilitySkillComponent.Set("icon", "icon.ability.power." + id).Set("text", kind + ".AmmoSkill.description");
        _shiftAbilitySkillComponent.Set("text", kind + ".skill.description");
        var isChosen = heroes.ActiveHeroId.CurrentValue == _hero.HeroId;
        _selectHeroButton.SceneObject.Get<Piece>().Set("text", isChosen ? "ui.label.selected" : "ui.label.select").SetState("disabled", isChosen);
        _selectHeroButton.IsInteractable = !isChosen;
        ShowStats();
        ShowCost();
    }

    private void Turn(int step)
    {
        var owned = Owned;
        _hero = owned[(owned.IndexOf(_hero) + step + owned.Count) % owned.Count];
        Refresh();
    }

    private void Choose()
    {
        heroes.SetActiveHero(_hero.HeroId);
        signals.Fire(UpdateSaveSignal.Immediately);
        Refresh();
    }

    private void LevelUp()
    {
        if (levels.TryLevelUp(_hero.HeroId)) Refresh();
        else messages.ShowErrorNotEnoughCurrency();
    }

    private void ShowStats()
    {
        var strength = characteristics.GetHeroCharacteristics(_hero.HeroId)!;
        _playerHealth.Set("value", Text(strength.GetStatRx(CharacteristicsType.Health).CurrentValue));
        _attackValue.Set("value", Text(strength.AllDamageStats().Sum(damage => damage.Value)));
        _passiveContainer.Clear();
        foreach (var passive in passives.GetPassiveModels(_hero.HeroId))
        {
            var isLocked = passive.Level > _hero.LevelRx.CurrentValue;
            _passiveContainer.Add().Set("text", passive.Id).SetState("locked", isLocked)
                .Set("value", isLocked ? $"{texts.Get("ui.popup.hero.passive.lvl")} {passive.Level}" : passive.ValueText);
        }
    }

    private void ShowCost()
    {
        var cost = levels.GetLevelUpCost(_hero.HeroId);
        _levelUp.IsActive = cost.Count > 0;
        _materialsContainer.Clear();
        foreach (var payment in cost)
            if (payment.Item is { } item)
                _materialsContainer.Add().Set("icon", ItemIcons.AddressOf(item.Icon)).Set("quality", Qualities[item.Rank - 1])
                    .Set("amount", $"{payment.Owned}/{payment.Needed}").SetState(Short, !payment.IsEnough);
            else
                _softCostText.Show(
                    payment.IsEnough ? "ui.popup.hero.upgrade.enough.money" : "ui.popup.hero.upgrade.not.enough.money", Gold, payment.Needed);
    }

    private static string Text(float value) => MathF.Round(value).ToString(CultureInfo.InvariantCulture);
}
