using Brevane.Engine.Interface;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.Gifts;
using Brevane.Tarnwick.Notifications;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Hub;

/// <summary>The screen between two runs. Its buttons lead where screens.json says.</summary>
internal static class HubScreen
{
    private const string Template = "Screens/Hub", Place = "_background", Controls = "Controls";

    [PutInto(GameScenes.Hub)]
    private static void Put(SceneObject scene) =>
        scene.GetBelow<PopupShower>(inactive: true).HideElements.Add(scene.ScreenLayer().Create(Template).FindChild(Controls)!);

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
        screen.FindChild("_chosenHero")!.Add<HubHero>();
        screen.AddView<NotificationsContainer>();
        screen.AddView<StoryModeMissionInfoController>();
        screen.AddView<StoryModeScreenController>();
        screen.AddView<ProgressModeBackground>();
        screen.AddView<TutorScreenStateHelper>();
        screen.Add<QuietMarks>();
        HubButton.AddTo(screen);
        GatherControls(screen);
    }

    /// <summary>Pages hide what lies over the picture of the place. That stays, since they fade in over it.</summary>
    private static void GatherControls(SceneObject screen)
    {
        SceneObject[] gathered = [.. screen.Children.Where(child => child.Name != Place)];
        var controls = screen.AddChild(Controls);
        controls.Add<Element>().Fill();
        foreach (var control in gathered) control.SetParent(controls);
    }
}
