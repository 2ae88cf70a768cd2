using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.HeroGrowth;

internal interface IHeroPopupPresenter : IPopupPresenter;

internal sealed class HeroPopupPresenter(Pages pages) : PagePresenter<HeroPage>(pages), IHeroPopupPresenter;

/// <summary>Shows the player's heroes one by one, chooses who goes on the next run, and lets them grow.</summary>
[Screen("04-hero")]
internal sealed class HeroPage(
    IHeroLevelUpService levels, IUserHeroesProvider heroes, IHeroProgressesBank progresses, IAllHeroesCharacteristicsProvider characteristics,
    IHeroPassiveProvider passives, IHeroNotificationsService notifications, IUserInventory inventory, ILocalizationProvider texts,
    IHeroPreviewService previews, ArtLibrary art, Pages pages, IBasePopupsPresenter messages, ITutorialSystem tutorials,
    SignalBus signals, Tweens tweens) : Page
{
    [Required] private readonly LivingFigure _heroPreview = null!;
    [Required] private readonly Button _previousButton = null!, _nextButton = null!;
    [Required] private readonly Picture _heroIcon = null!;
    [Required] private readonly Label _heroName = null!, _heroShortDescription = null!, _heroLongDescription = null!;
    [Required] private readonly Label _playerLevelNumber = null!, _descriptionText = null!, _softCostText = null!;
    [Required] private readonly Piece _playerHealth = null!, _attackValue = null!, _textNotification = null!;
    [Required] private readonly Piece _powerAbilitySkillComponent = null!, _shiftAbilitySkillComponent = null!;
    [Required] private readonly Listing _passiveContainer = null!, _materialsContainer = null!;
    [Required] private readonly Button _selectHeroButton = null!, _levelUpButton = null!, _heroCharacteristicPopupButton = null!;
    [Required] private readonly SceneObject _panel = null!;
    [Required] private readonly SceneObject _levelUpButtonNotification = null!, _selectHeroArrowNotification = null!, _selectHeroButtonNotification = null!;

    private HeroProgressProvider _hero = null!;
    private LevelUpPriceCurrencyComponent _softCost = null!;

    public override string TutorialName => "HeroScreen";

    protected override void OnCreated()
    {
        _panel.Add<UIPanelAnimator>();
        _softCost = _softCostText.SceneObject.Add<LevelUpPriceCurrencyComponent>();
        _previousButton.Clicked += () => Turn(-1);
        _nextButton.Clicked += () =>
        {
            Turn(1);
            tutorials.Happened("HeroPreviewChange");
        };
        _previousButton.SceneObject.IsActive = _nextButton.SceneObject.IsActive = heroes.OwnedHeroes.Count > 1;
        _selectHeroButton.Clicked += Choose;
        _levelUpButton.Clicked += LevelUp;
        _heroCharacteristicPopupButton.Clicked += () => pages.Open<HeroCharacteristicPage>(_hero.HeroId);
        _hero = progresses.GetHeroProgress(heroes.ActiveHeroId.CurrentValue)!;
        _levelUpButton.SceneObject.Add(new TutorialAreaView(TutorialIdConstants.MoveHub2, 2) { CanBeDone = () => levels.CanLevelUp(_hero.HeroId) });
        _nextButton.SceneObject.Add(new TutorialAreaView(TutorialIdConstants.MoveSelmaUnlock, 2));
        _selectHeroButton.SceneObject.Add(new TutorialAreaView(TutorialIdConstants.MoveSelmaUnlock, 3));
    }

    protected override void OnStarted() => tutorials.ScreenOpened("HeroScreenPresented");

    public override void Refresh()
    {
        var (id, kind) = (_hero.HeroId, _hero.HeroId.Replace("player.", "hero."));
        previews.PreviewHero(id, _heroPreview);
        _heroIcon.Sprite = art.Sprite("icon.ability.power." + id);
        _heroName.Show(id + ".name");
        _heroShortDescription.Show(id);
        _heroLongDescription.Show(id + ".long.description");
        _playerLevelNumber.Show("ui.popup.hero.playerLevel.number.format", _hero.LevelRx.CurrentValue);
        _powerAbilitySkillComponent.Set("icon", "icon.ability.power." + id).Set("text", kind + ".AmmoSkill.description");
        _shiftAbilitySkillComponent.Set("text", kind + ".skill.description");
        var isChosen = heroes.ActiveHeroId.CurrentValue == _hero.HeroId;
        _selectHeroButton.SceneObject.Get<Piece>().Set("text", isChosen ? "ui.label.selected" : "ui.label.select");
        _selectHeroButton.IsInteractable = !isChosen;
        ShowStats();
        ShowCost();
        ShowNotifications();
    }

    public override void OnClosed() => previews.Hide();

    private void Turn(int step)
    {
        _hero = progresses.GetHeroProgress(heroes.NextTo(_hero.HeroId, step))!;
        Refresh();
    }

    private void Choose()
    {
        heroes.SetActiveHero(_hero.HeroId);
        signals.Fire(UpdateSaveSignal.Immediately);
        Refresh();
        tutorials.Happened("HeroSelected");
    }

    private void LevelUp()
    {
        if (!levels.TryLevelUp(_hero.HeroId))
        {
            if (levels.GetLevelUpCost(_hero.HeroId).FirstOrDefault(payment => !payment.IsEnough) is { } price)
                messages.ShowErrorMissing(price.Item is { } item ? ItemIcons.AddressOf(item.Icon) : nameof(CurrencyType.SoftMoney), price.Needed - price.Owned);
            return;
        }
        previews.ActivePreview?.ShowLvlUpVfx();
        Refresh();
        foreach (var grown in new[] { _playerHealth.SceneObject, _attackValue.SceneObject, _playerLevelNumber.SceneObject }) tweens.Swell(grown);
    }

    private void ShowStats()
    {
        var strength = new HeroStrength(characteristics.GetHeroCharacteristics(_hero.HeroId)!);
        _playerHealth.Set("value", HeroStrength.Text(strength.Health));
        _attackValue.Set("value", HeroStrength.Text(strength.Attack));
        _passiveContainer.Clear();
        foreach (var passive in passives.GetPassiveModels(_hero.HeroId))
        {
            var isLocked = passive.Level > _hero.LevelRx.CurrentValue;
            _passiveContainer.Add().Set("text", passive.Id).SetState("locked", isLocked)
                .Set("value", isLocked ? $"{texts.Get("ui.popup.hero.passive.lvl")} {passive.Level}" : passive.ValueText);
        }
    }

    /// <summary>The last level has no price, and each tenth one leads to a new rank.</summary>
    private void ShowCost()
    {
        var cost = levels.GetLevelUpCost(_hero.HeroId);
        var (isLast, isRank) = (cost.Count == 0, _hero.LevelRx.CurrentValue % HeroPassiveProvider.LevelsInRank == 0);
        _descriptionText.Show(isLast ? "ui.popup.hero.maxLevel.description" : isRank ? "ui.popup.hero.breakLimit.description" : "ui.popup.hero.upgrade.description");
        _levelUpButton.IsInteractable = !isLast;
        ShowCaption(isLast ? "ui.popup.hero.maxLevel" : isRank ? "ui.popup.hero.breakLimit" : "ui.popup.hero.levelUp", !isLast && cost.All(payment => payment.IsEnough));
        _softCostText.SceneObject.IsActive = !isLast;
        _materialsContainer.Clear();
        foreach (var payment in cost)
            if (payment.Item is { } item) _materialsContainer.AddCost(item, payment.Owned, payment.Needed);
            else _softCost.Show(payment);
    }

    /// <summary>While the hero is short of something the button looks shut, but it tells of what.</summary>
    private void ShowCaption(string key, bool isEnough) => _levelUpButton.SceneObject.Get<Piece>().Set("text", key).SetState("disabled", !isEnough);

    private void ShowNotifications()
    {
        notifications.UiHeroChanged(_hero.HeroId);
        _levelUpButtonNotification.IsActive = notifications.IsSelectedHeroCanLevelUp.CurrentValue;
        _selectHeroArrowNotification.IsActive = notifications.IsOtherHeroHaveNotification.CurrentValue;
        _selectHeroButtonNotification.IsActive = notifications.IsSelectHeroNew.CurrentValue;
        var newItems = inventory.AllGachaItems.Count(item => item.IsNewItem);
        _textNotification.SceneObject.IsActive = newItems > 0;
        _textNotification.Set("number", newItems);
    }
}
