/*
 * Shows the tasks of the day, the main quest that cups fill, and a countdown to the next set.
 * Refresh redraws all of it from the provider and remembers when the shown day ends. Update asks
 * the service each frame to renew the quests and compares that end, so a new day leads to a full
 * Refresh and a new minute only to a new countdown. Claims go through the complete service and are
 * followed by Refresh, since the page does not alter its rows by itself.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Quests;

/// <summary>Today's tasks, what their cups are good for, and the time until there are new ones.</summary>
[Screen("14-tasks-daily")]
internal sealed class DailyQuestsPage(
    IDailyQuestsProvider daily, IProgressQuestsProvider progress, IDailyQuestsService service, IDailyQuestCompleteService complete,
    IDailyQuestsGoButtonService ways, ILootProvider tables, ILootService loot, IUiNotificationsProvider notifications, SignalBus signals)
    : TasksPage(daily, progress, notifications, signals)
{
    /// <summary>For so many seconds after a task was collected nobody leaves by the next one, which has moved below his finger.</summary>
    private const double Rest = 1;

    [Required] private readonly Label _mainTitle = null!, _mainDescription = null!, _mainProgress = null!, _timerText = null!;
    [Required] private readonly Bar _mainProgressImage = null!;
    [Required] private readonly Listing _mainDailyQuestReward = null!;
    [Required] private readonly Button _mainClaimButton = null!;
    [Required] private readonly SceneObject _allDone = null!;

    private DateTime _end;   // of the day whose tasks are shown
    private int _minutes;   // until then, as they were told last
    /// <summary>
    /// In seconds of the loop's real time; the initial 0 lets the go buttons work before anything
    /// was claimed.
    /// </summary>
    private double _restUntil;

    protected override void OnCreated()
    {
        base.OnCreated();
        Sound(_mainClaimButton);
        _mainClaimButton.Clicked += () =>
        {
            // The main quest is there when this runs, because ShowMain leaves the button
            // interactable only for a complete goal.
            complete.CompleteMainDailyQuest(Daily.MainQuestInfo!);
            Refresh();
        };
    }

    public override void Refresh()
    {
        base.Refresh();
        // Quests of another model, or with IsShow off, are left out, so the "all done" sign
        // depends on what is visible and not on the provider's count.
        QuestInfo[] shown = [.. Daily.Quests.Where(quest => quest.QuestModel is IDailyQuestModel { IsShow: true })];
        List(shown, Fill, Claim);
        _allDone.IsActive = shown.Length == 0;
        ShowMain(Daily.MainQuestInfo);
        // Must be stored on each Refresh, or Update would see a changed end in every frame and
        // rebuild the page each time.
        _end = Daily.NextDailyQuestsAvailableTime;
        ShowTime();
    }

    /// <summary>Midnight may pass while the page is open.</summary>
    protected override void Update()
    {
        // Comes before the comparison, so that a day renewed in this frame is also drawn in it.
        service.UpdateDailyQuests();
        if (Daily.NextDailyQuestsAvailableTime != _end) Refresh();
        else if ((int)service.GetTimeForNextDailyQuests().TotalMinutes != _minutes) ShowTime();
    }

    private void ShowTime()
    {
        var left = service.GetTimeForNextDailyQuests();
        // Total minutes are kept, so the text is rewritten only when a whole minute has gone.
        _minutes = (int)left.TotalMinutes;
        // With 25 h 30 min left, TotalHours gives 25 and Minutes 30, where Hours would give only
        // 1.
        _timerText.Show("ui.label.tasks.next", (int)left.TotalHours, left.Minutes);   // it can be more than a day: somebody has flown west
    }

    private void Fill(QuestInfo quest, Piece panel)
    {
        // Only the first reward is shown, by its largest quantity; a missing table or a reward
        // without a quantity leaves the amount empty.
        var reward = tables.GetLoot(quest.QuestModel!.LootId)?.LootRewards.FirstOrDefault();
        panel.Set("amount", $"{(reward as IQuantityRewardLootModel)?.MaxQuantity}").Set("go", !quest.IsComplete);
        panel.SceneObject.FindChild("rewardGround")!.Name("currency.daily.cup");
        panel.SceneObject.FindChild("goButton")!.Get<Button>().Clicked += () =>
        {
            // After a claim at second 100, clicks are ignored until second 101.
            if (Scene.Loop.RealTime.Seconds < _restUntil) return;
            ways.OnGoButtonClick(quest);
            Close();
        };
    }

    private void Claim(QuestInfo quest)
    {
        complete.CompleteDailyQuest(quest);
        // Set before Refresh, so the rows that move up are already covered by the pause.
        _restUntil = Scene.Loop.RealTime.Seconds + Rest;
        Refresh();
    }

    private void ShowMain(QuestInfo? main)
    {
        var goal = main?.CurrentGoal;
        var isReady = goal is { IsComplete: true };
        _mainTitle.Show(main is null ? "ui.label.tasks.main.done" : main.Id + ".description");
        _mainDescription.Show(main is null ? "ui.label.tasks.main.done.description" : main.Id + ".title");
        _mainProgress.Write(goal?.ProgressText() ?? "");
        // No goal counts as a full bar. The cast keeps the fraction: 3 of 10 gives 0.3, where
        // whole numbers would give 0.
        _mainProgressImage.Value = goal is null ? 1 : goal.CurrentAmount / (float)goal.TargetAmount;
        _mainClaimButton.IsInteractable = isReady;
        _mainClaimButton.SceneObject.Get<Piece>().SetState("disabled", !isReady).Set("text", main is null ? "ui.label.claimed" : "ui.label.claim");
        // Cleared before the early return, so that a claimed main quest does not keep its old
        // rewards on show.
        _mainDailyQuestReward.Clear();
        if (main is null) return;
        foreach (var line in loot.GetLootReward(tables.GetLoot(main.QuestModel!.LootId)))
            _mainDailyQuestReward.Add().Named(line.LootRewardModel.NameKey()).Set("icon", IconOf(line.LootRewardModel)).Set("amount", $"{line.Quantity}");
    }

    private static string? IconOf(ILootRewardModel reward) => reward switch
    {
        ICurrencyModel currency => $"{PictureFolders.SmallCurrencies}/{currency.CurrencyType}",
        IConsumableRewardModel consumable => ItemIcons.AddressOf(consumable.ConsumableItemModel.Icon),
        _ => null,
    };
}
