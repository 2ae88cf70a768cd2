/*
 * Builds the reward popup of a finished stage and handles its buttons. It first shows the loot
 * once, with an advert on offer if one is ready. When the advert has been watched, Double takes
 * the loot again and Show redraws the list at twice the amount, now without the offer.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Adverts;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

[PopupElementRender(typeof(SetupLessPopupElementRender), Template)]
internal sealed class VictoryPopupElement : IPopupElement
{
    private const string Template = "Prefabs/UI/LevelScene/Popups/Reward/StageCompleteRewardScreen";

    [Template(Template)]
    private static void Build(SceneObject popup) => popup.BuildAs("Screens/40-victory").AddView<VictoryScreen>();
}

/// <summary>Shows what the run has paid, and for an advert pays it once more.</summary>
internal sealed class VictoryScreen : SceneComponent
{
    private const float Twice = 2;

    [Required] private readonly Listing _rewardTransform = null!;
    [Required] private readonly Button _collectButton = null!, _adButton = null!, _collectGoldButton = null!;

    [Inject] private readonly ILevelLootContainer _loot = null!;
    [Inject] private readonly IRewardsPresenter _rewards = null!;
    [Inject] private readonly IPlayerLootTakeService _taking = null!;
    [Inject] private readonly IAdsService _adverts = null!;
    [Inject] private readonly IPopupSystem _popups = null!;

    protected override void OnCreated()
    {
        // Both collecting buttons only close the popup; no loot is handed over here.
        _collectButton.Clicked += _popups.CloseLast;
        _collectGoldButton.Clicked += _popups.CloseLast;
        _adButton.Clicked += () => _adverts.ShowRewardedVideo(Double, "StageCompleteScreen");
        // With no advert loaded or no loot to double, the player sees just the golden button from
        // the start.
        Show(multiplier: 1, canDouble: _adverts.IsLoaded && _loot.AllLoot.Count > 0);
    }

    private void Double(bool isWatched)
    {
        if (!isWatched) return;
        // Gives the loot one more time, while the multiplier below only changes what is shown.
        _taking.TakeLoot(_loot.AllLoot);
        Show(Twice, canDouble: false);
    }

    private void Show(float multiplier, bool canDouble)
    {
        // Show runs a second time after an advert, and without this the doubled rewards would be
        // listed below the single ones.
        _rewardTransform.Clear();
        _rewards.Present(_loot.AllLoot, _rewardTransform.SceneObject, multiplier);
        // The plain collect button goes with the advert button, and the golden one stands in when
        // there is no offer. So one way to collect is there in either case.
        _collectButton.SceneObject.IsActive = _adButton.SceneObject.IsActive = canDouble;
        _collectGoldButton.SceneObject.IsActive = !canDouble;
    }
}
