using Brevane.Engine.Interface;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using R3;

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
        screen.FindChild("HeroButton")!.Add<HeroButton>();
        screen.FindChild("MissionButton")!.Add<MissionButton>();
        screen.FindChild("QuestModeButton")!.Add<QuestModeButton>();
        screen.FindChild("_startSmMissionButton")!.Add<StartSmMissionButton>();
        screen.AddView<StoryModeMissionInfoController>();
        screen.AddView<StoryModeScreenController>();
        screen.AddView<ProgressModeBackground>();
    }
}

/// <summary>Is there for those who can read the game's pages, and marks itself until it was pressed once.</summary>
internal sealed class CommunityButton : SceneComponent
{
    [Inject] private readonly ICommunityButtonsChecker _checker = null!;
    [Inject] private readonly ICommunityNotificationService _notification = null!;

    protected override void OnCreated()
    {
        SceneObject.IsActive = _checker.CanShowAll();
        _notification.IsNewRx.Subscribe(isNew => SceneObject.Get<Piece>().Set("pin", isNew)).AddTo(this);
    }
}

/// <summary>Marks itself while the chosen hero can grow.</summary>
internal sealed class HeroButton : SceneComponent
{
    [Inject] private readonly IHeroLevelUpService _levels = null!;
    [Inject] private readonly IUserHeroesProvider _heroes = null!;
    [Inject] private readonly SignalBus _signals = null!;

    protected override void OnCreated()
    {
        _signals.SubscribeRx<SaveLoadedSignal>(Mark).AddTo(this);
        _signals.SubscribeRx<UpdateSaveSignal>(Mark).AddTo(this);
    }

    private void Mark() => SceneObject.Get<Piece>().Set("pin", _levels.CanLevelUp(_heroes.ActiveHeroId.CurrentValue));
}
