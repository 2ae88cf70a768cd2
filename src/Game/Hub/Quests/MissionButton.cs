using Brevane.Engine.Interface;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Quests;

/// <summary>The hub's way to the tasks of the day, or to the milestones when none of those is left.</summary>
internal sealed class MissionButton : SceneComponent
{
    [Inject] private readonly IDailyQuestsProvider _daily = null!;
    [Inject] private readonly Pages _pages = null!;

    protected override void OnCreated() => SceneObject.Get<Button>().Clicked += () =>
    {
        if (_daily.Quests.Count == 0) _pages.Open<ProgressQuestsPage>();
        else _pages.Open<DailyQuestsPage>();
    };
}
