using Brevane.Engine.Interface;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Quests;

/// <summary>The hub's way to the tasks. When none of the day is left, it leads on to the milestones.</summary>
internal sealed class MissionButton : SceneComponent
{
    [Inject] private readonly IDailyQuestsProvider _daily = null!;
    [Inject] private readonly Pages _pages = null!;

    protected override void OnCreated() => SceneObject.Get<Button>().Clicked += () =>
    {
        if (_daily.Quests.Count == 0) _pages.Open<ProgressQuestsPage>();
    };
}
