using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Quests;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Quests;

/// <summary>Leads from a task to where it can be done. Runs begin in the hub, so for them nothing opens, and keys find the way into battle.</summary>
internal interface IDailyQuestsGoButtonService
{
    void OnGoButtonClick(QuestInfo questInfo);
}

internal sealed class DailyQuestsGoButtonService(Pages pages, Scene scene) : IDailyQuestsGoButtonService
{
    public void OnGoButtonClick(QuestInfo questInfo)
    {
        if (ScreenFor(questInfo.CurrentTask) is { } screen) pages.Open(PageClasses.All[screen]);
        else scene.Get<Canvas>().MoveFocus(scene.Get<StartSmMissionButton>().SceneObject.Get<Button>());
    }

    private static string? ScreenFor(IGoalModelParameters? task) => task switch
    {
        PlayerLvlUpGoalParameters => "04-hero",
        EnhanceGoalParameters => "05-inventory",
        OpenShopChestGoalParameters => "08-shop-chests",
        TakeDailyRewardGoalParameters => "13-daily",
        _ => null,
    };
}
