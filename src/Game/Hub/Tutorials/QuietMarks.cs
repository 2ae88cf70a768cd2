using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Tutorials;

/// <summary>Keeps marks small until a lesson has come to what they are on: where everything calls, a newcomer does not know where to go.</summary>
internal sealed class QuietMarks : SceneComponent
{
    /// <summary>Each with its lesson. Gifts for a tip wait for the last one.</summary>
    private static readonly (string Button, string TutorialId)[] Lessons =
    [
        ("HeroButton", TutorialIdConstants.MoveHub2),
        ("MissionButton", TutorialIdConstants.OpenTasks),
        ("ShopButton", TutorialIdConstants.OpenShop),
        ("DailyAdBonusButton", TutorialIdConstants.OpenShop),
        ("AdMarathonButton", TutorialIdConstants.OpenShop),
    ];

    [Inject] private readonly ITutorialsSaveProvider _tutorials = null!;
    [Inject] private readonly SignalBus _signals = null!;

    protected override void OnCreated()
    {
        _signals.SubscribeRx<HubStartSignal>(Draw).AddTo(this);   // only now it is known what the player has learned
        _tutorials.ActiveTutorialIdRx.Subscribe(_ => Draw()).AddTo(this);
        _tutorials.CompletedTutor.Subscribe(_ => Draw()).AddTo(this);
    }

    private void Draw()
    {
        foreach (var (button, lesson) in Lessons)
            SceneObject.FindChild(button)!.Get<Piece>().SetState("quiet", !_tutorials.IsCompleted(lesson) && _tutorials.ActiveTutorialIdRx.CurrentValue != lesson);
    }
}
