using Brevane.Engine.Interface;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.Gifts;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Hub;

/// <summary>The screen between two runs. Its buttons lead where screens.json says.</summary>
internal static class HubScreen
{
    private const string Template = "Screens/Hub";

    [PutInto(GameScenes.Hub)]
    private static void Put(SceneObject scene) => scene.ScreenLayer().Create(Template);

    [Template(Template)]
    private static void Build(SceneObject screen)
    {
        screen.BuildAs("Screens/03-hub");
        screen.FindChild("CommunityButton")!.Add<CommunityButton>();
        screen.FindChild("DailyBonusButton")!.Add<DailyBonusButton>();
        screen.FindChild("DailyAdBonusButton")!.Add<DailyAdBonusButton>();
        screen.FindChild("AdMarathonButton")!.Add<AdMarathonPopupButton>();
        screen.FindChild("MissionButton")!.Add<MissionButton>();
        screen.FindChild("QuestModeButton")!.Add<QuestModeButton>();
        screen.FindChild("_startSmMissionButton")!.Add<StartSmMissionButton>();
        screen.AddView<NotificationsContainer>();
        screen.AddView<StoryModeMissionInfoController>();
        screen.AddView<StoryModeScreenController>();
        screen.AddView<ProgressModeBackground>();
    }
}
