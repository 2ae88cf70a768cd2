/*
 * Drives the hero screen around one hero, _hero, who need not be the one chosen for the next run.
 * OnCreated wires the buttons and starts at the active hero. Turn, Choose and Celebrate each
 * change or react to something and call Refresh, which draws figure, texts, stats, level-up offer
 * and marks anew. Choose alone changes the active hero and asks for a save. The preview service
 * remembers the living figure, so that Celebrate can play the effect on it.
 */
using Brevane.Engine.Animation;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.HeroGrowth;

internal interface IHeroPopupPresenter : IPopupPresenter;

internal sealed class HeroPopupPresenter(Pages pages) : PagePresenter<HeroPage>(pages), IHeroPopupPresenter;

/// <summary>Shows the player's heroes one by one, chooses who goes on the next run, and lets them grow.</summary>
[Screen("04-hero")]
internal sealed class HeroPage(
    IUserHeroesProvider heroes, IHeroProgressesBank progresses, IHeroPreviewService previews, IHeroNotificationsService notifications,
    IUserInventory inventory, ITutorialSystem tutorials, ArtLibrary art, Pages pages, SignalBus signals, Tweens tweens) : Page
{
    [Required] private readonly LivingFigure _heroPreview = null!;
    [Required] private readonly Button _previousButton = null!, _nextButton = null!, _selectHeroButton = null!, _heroCharacteristicPopupButton = null!;
    [Required] private readonly Picture _heroIcon = null!;
    [Required] private readonly Label _heroName = null!, _heroShortDescription = null!, _heroLongDescription = null!, _playerLevelNumber = null!;
    [Required] private readonly Piece _powerAbilitySkillComponent = null!, _shiftAbilitySkillComponent = null!, _textNotification = null!;
    [Required] private readonly SceneObject _panel = null!, _levelUp = null!;
    [Required] private readonly SceneObject _levelUpButtonNotification = null!, _selectHeroArrowNotification = null!, _selectHeroButtonNotification = null!;

    /// <summary>
    /// The hero on view. OnCreated sets it, and Refresh relies on it.
    /// </summary>
    private HeroProgressProvider _hero = null!;
    private HeroStats _stats = null!;
    private LevelUpOffer _nextLevel = null!;

    public override string TutorialName => "HeroScreen";

    protected override void OnCreated()
    {
        _panel.Add<UIPanelAnimator>();
        _stats = _panel.AddView<HeroStats>();
        _nextLevel = _levelUp.AddView<LevelUpOffer>();
        _nextLevel.Taken += Celebrate;
        _previousButton.Clicked += () => Turn(-1);
        _nextButton.Clicked += () =>
        {
            Turn(1);
            tutorials.Happened("HeroPreviewChange");
        };
        // Counted once, when the page is made; with a single hero there is nowhere to turn.
        _previousButton.SceneObject.IsActive = _nextButton.SceneObject.IsActive = heroes.OwnedHeroes.Count > 1;
        _selectHeroButton.Clicked += Choose;
        _heroCharacteristicPopupButton.Clicked += () => pages.Open<HeroCharacteristicPage>(_hero.HeroId);
        _hero = progresses.GetHeroProgress(heroes.ActiveHeroId.CurrentValue)!;
        _nextButton.SceneObject.Add(new TutorialAreaView(TutorialIdConstants.MoveSelmaUnlock, 2));
        _selectHeroButton.SceneObject.Add(new TutorialAreaView(TutorialIdConstants.MoveSelmaUnlock, 3));
    }

    protected override void OnStarted() => tutorials.ScreenOpened("HeroScreenPresented");

    public override void Refresh()
    {
        ShowHero(_hero.HeroId);
        _playerLevelNumber.Show("ui.popup.hero.playerLevel.number.format", _hero.LevelRx.CurrentValue);
        _stats.Show(_hero);
        _nextLevel.Show(_hero);
        ShowNotifications();
    }

    /// <summary>
    /// Drops the service's reference, so ActivePreview is null until a hero is shown again.
    /// </summary>
    public override void OnClosed() => previews.Hide();

    private void Turn(int step)
    {
        // NextTo must give a hero with progress, since Refresh reads _hero without a null check.
        _hero = progresses.GetHeroProgress(heroes.NextTo(_hero.HeroId, step))!;
        Refresh();
    }

    private void Choose()
    {
        heroes.SetActiveHero(_hero.HeroId);
        signals.Fire(UpdateSaveSignal.Immediately);
        Refresh();
        // Told after Refresh, so the page already shows the choice when the tutorial hears of it.
        tutorials.Happened("HeroSelected");
    }

    private void Celebrate()
    {
        previews.ActivePreview?.ShowLvlUpVfx();
        // Comes before the swelling, so that the new numbers are already there when they swell.
        Refresh();
        _stats.Swell(_hero);
        tweens.Swell(_playerLevelNumber.SceneObject);
    }

    private void ShowHero(string id)
    {
        // Skill texts have keys of their own: for the id player.x they begin with hero.x, while
        // the name is still player.x.name.
        var kind = id.Replace("player.", "hero.");
        previews.PreviewHero(id, _heroPreview);
        _heroIcon.Sprite = art.Sprite("icon.ability.power." + id);
        _heroName.Show(id + ".name");
        _heroShortDescription.Show(id);
        _heroLongDescription.Show(id + ".long.description");
        _powerAbilitySkillComponent.Set("icon", "icon.ability.power." + id).Set("text", kind + ".AmmoSkill.description");
        _shiftAbilitySkillComponent.Set("text", kind + ".skill.description");
        var isChosen = heroes.ActiveHeroId.CurrentValue == id;
        _selectHeroButton.SceneObject.Get<Piece>().Set("text", isChosen ? "ui.label.selected" : "ui.label.select");
        // The active hero cannot be chosen again, so a second press brings no further save.
        _selectHeroButton.IsInteractable = !isChosen;
    }

    private void ShowNotifications()
    {
        // Must come first, since it sets the three values read below. It also counts the hero as
        // seen: when Choose refreshes the page on a new hero, his mark goes out.
        notifications.UiHeroChanged(_hero.HeroId);
        _levelUpButtonNotification.IsActive = notifications.IsSelectedHeroCanLevelUp.CurrentValue;
        _selectHeroArrowNotification.IsActive = notifications.IsOtherHeroHaveNotification.CurrentValue;
        _selectHeroButtonNotification.IsActive = notifications.IsSelectHeroNew.CurrentValue;
        var newItems = inventory.AllGachaItems.Count(item => item.IsNewItem);
        // Without new items the mark is hidden instead of showing a 0.
        _textNotification.SceneObject.IsActive = newItems > 0;
        _textNotification.Set("number", newItems);
    }
}
