using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Tutorials;

/// <summary>A button of the hub. While a tutorial is under way, only those that it is about can be pressed.</summary>
internal sealed class HubButton : BaseInteractableButtonView
{
    /// <summary>Where the steps of tutorials are done. Most are worth a word only while a mark says that something waits there.</summary>
    private static readonly (string Button, string TutorialId, int Step, bool NeedsMark)[] Lessons =
    [
        ("InventoryButton", TutorialIdConstants.MoveHub1, 2, true),
        ("_startSmMissionButton", TutorialIdConstants.MoveHub1, 7, false),
        ("HeroButton", TutorialIdConstants.MoveHub2, 1, true),
        ("HeroButton", TutorialIdConstants.MoveSelmaUnlock, 1, false),
        ("QuestModeButton", TutorialIdConstants.OpenAssignments, 2, false),
        ("MissionButton", TutorialIdConstants.OpenTasks, 1, true),
        ("ShopButton", TutorialIdConstants.OpenShop, 1, true),
    ];

    /// <summary>Makes all buttons of the hub's screen such buttons.</summary>
    public static void AddTo(SceneObject screen)
    {
        foreach (var button in screen.FindAllBelow<Button>(inactive: true).Select(button => button.SceneObject))
        {
            var lessons = Lessons.Where(lesson => lesson.Button == button.Name).ToArray();
            button.Add(new HubButton { ParticipatingTutorialsIds = [.. lessons.Select(lesson => lesson.TutorialId)] });
            foreach (var (_, tutorial, step, needsMark) in lessons)
                button.Add(new TutorialAreaView(tutorial, step) { CanBeDone = needsMark ? () => IsMarked(button.Get<Piece>()) : null });
        }
    }

    private static bool IsMarked(Piece button) => (button["pin"] ?? button["grows"]) is not null;
}
