/*
 * Shows the loot of a run and pays it out when the player collects. A derived popup supplies Loot
 * and calls Show, which lists the rewards and offers one of two buttons. Either button leads to
 * OnCollect, which takes the loot with the multiplier kept by Show and closes the popup.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

/// <summary>A screen at the end of a run that shows what it pays.</summary>
internal abstract class RewardPopup : SceneComponent
{
    /// <summary>A plain click would drown in the fanfare.</summary>
    private const string CollectSound = "ClickCollect";

    [Required] private readonly Listing _rewardTransform = null!;
    [Required] private readonly Button _collectButton = null!, _collectGoldButton = null!;

    [Inject] private readonly IRewardsPresenter _rewards = null!;
    [Inject] private readonly RewardChimes _chimes = null!;

    private float _multiplier = 1;

    [field: Inject]
    protected IPlayerLootTakeService Taking { get; } = null!;

    [field: Inject]
    protected IPopupSystem Popups { get; } = null!;

    /// <summary>
    /// Read in Show and again in OnCollect, so it must give the same loot both times, or the player
    /// is paid something other than what he saw.
    /// </summary>
    protected abstract IReadOnlyCollection<IRewardLootInfo> Loot { get; }

    protected override void OnCreated()
    {
        foreach (var button in new[] { _collectButton, _collectGoldButton })
        {
            button.Clicked += OnCollect;
            button.SceneObject.Get<PlayClickSound>().ClickSoundEventName = CollectSound;
        }
    }

    protected void Show(float multiplier, bool isLast)
    {
        _multiplier = multiplier;
        // Emptied first, or a second Show would add its rows to the old ones.
        _rewardTransform.Clear();
        _rewards.Present(Loot, _rewardTransform.SceneObject, multiplier);
        _chimes.Play(this, Loot.Count);
        _collectButton.SceneObject.IsActive = !isLast;
        _collectGoldButton.SceneObject.IsActive = isLast;
    }

    /// <summary>Gives the player what is shown.</summary>
    protected virtual void OnCollect()
    {
        Taking.TakeLoot(Loot, multiplier: _multiplier);
        Popups.CloseLast();
    }
}
