using Brevane.Engine.Interface;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Quests;

/// <summary>What both pages of tasks share: their tabs, which tell how much can be collected, and the list with the finished ones first.</summary>
internal abstract class TasksPage(
    IDailyQuestsProvider daily, IProgressQuestsProvider progress, IUiNotificationsProvider notifications, SignalBus signals) : Page
{
    private const string ClaimSound = "QuestDone", ClaimEffect = "quest.done";

    [Required] private readonly Piece[] _selectMissionButton = null!;
    [Required] private readonly Listing _questPanels = null!;

    [Inject] private readonly IScreenParticlesPresenter _particles = null!;

    protected IDailyQuestsProvider Daily => daily;

    protected IProgressQuestsProvider Progress => progress;

    public override string TutorialName => "Tasks";

    protected override void OnCreated()
    {
        notifications.ChangeMissionNotificationRefreshState(false);
        signals.Fire(UpdateSaveSignal.Defer);
    }

    public override void Refresh()
    {
        foreach (var (tab, quests) in _selectMissionButton.Zip<Piece, IQuestsProvider>([daily, progress])) Mark(tab, quests);
    }

    protected static void Sound(Button claim) => claim.SceneObject.Get<PlayClickSound>().ClickSoundEventName = ClaimSound;

    protected void List(IEnumerable<QuestInfo> quests, Action<QuestInfo, Piece> fill, Action<QuestInfo> claim)
    {
        _questPanels.Clear();
        foreach (var quest in quests.OrderByDescending(quest => quest.IsComplete))
        {
            if (quest.CurrentGoal is not { } goal) continue;
            var panel = _questPanels.Add();
            panel.Set("text", quest.IdModel + ".title").Set("detail", quest.IdModel + ".description").Set("count", goal.ProgressText())
                .Set("now", goal.CurrentAmount / (float)goal.TargetAmount).Set("fill", goal.IsComplete ? "green" : "blue").Set("claim", goal.IsComplete);
            var button = panel.SceneObject.FindChild("claimButton")!.Get<Button>();
            Sound(button);
            button.IsInteractable = goal.IsComplete;
            button.Clicked += () =>
            {
                _particles.PresentAt(button.SceneObject.Get<Element>(), ClaimEffect);
                claim(quest);
            };
            fill(quest, panel);
        }
    }

    private static void Mark(Piece tab, IQuestsProvider quests)
    {
        var complete = quests.Quests.Count(quest => quest.IsComplete);
        tab.Set("pin", complete > 0).Set("number", $"{complete}");
    }
}
