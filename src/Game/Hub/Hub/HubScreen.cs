using Brevane.Engine.Interface;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Settings;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Wallet;
using R3;

namespace Brevane.Tarnwick.Hub;

/// <summary>The screen between two runs.</summary>
internal static class HubScreen
{
    private const string Template = "Screens/Hub";
    private const float RoadDown = 50;

    /// <summary>What the hub will lead to. Each is taken from this list by the feature that opens it.</summary>
    private static readonly string[] StillToCome =
    [
        "DailyBonusButton", "DailyAdBonusButton", "AdMarathonButton", "navigation", "InventoryButton", "ShopButton",
        "MissionButton", "QuestModeButton",
    ];

    [PutInto(GameScenes.Hub)]
    private static void Put(SceneObject scene) => scene.ScreenLayer().Create(Template);

    [Template(Template)]
    private static void Build(SceneObject screen)
    {
        screen.BuildAs("Screens/03-hub");
        foreach (var name in StillToCome) screen.FindChild(name)!.IsActive = false;
        screen.HidePlus();
        screen.FindChild("SettingsButton")!.Add<SettingsButtonComponent>();
        screen.FindChild("CommunityButton")!.Add<CommunityButton>();
        screen.FindChild("HeroButton")!.Add<HeroButton>();
        PlaceWithoutBar(screen);
        screen.FindChild("_startSmMissionButton")!.Add<StartSmMissionButton>();
        screen.AddView<StoryModeMissionInfoController>();
        screen.AddView<StoryModeScreenController>();
        screen.AddView<ProgressModeBackground>();
    }

    /// <summary>As long as the heroes are all that the lower bar would lead to, they stand at the side and the road takes its room.</summary>
    private static void PlaceWithoutBar(SceneObject screen)
    {
        var (heroes, daily) = (screen.FindChild("HeroButton")!.Get<Element>(), screen.FindChild("DailyBonusButton")!.Get<Element>());
        (heroes.Place, heroes.Anchor) = (daily.Place, daily.Anchor);
        var road = screen.FindChild("_scroll")!.Get<Element>();
        road.Place = road.Place with { Y = road.Place.Y + RoadDown };
    }
}

internal sealed class SettingsButtonComponent : SceneComponent
{
    [Inject] private readonly ISettingsPopupPresenter _popup = null!;

    protected override void OnCreated() => SceneObject.Get<Button>().Clicked += _popup.Show;
}

/// <summary>Leads to the game's pages, and marks itself until it was pressed once.</summary>
internal sealed class CommunityButton : SceneComponent
{
    [Inject] private readonly ICommunityPopupPresenter _popup = null!;
    [Inject] private readonly ICommunityButtonsChecker _checker = null!;
    [Inject] private readonly ICommunityNotificationService _notification = null!;

    protected override void OnCreated()
    {
        SceneObject.Get<Button>().Clicked += _popup.Show;
        SceneObject.IsActive = _checker.CanShowAll();
        _notification.IsNewRx.Subscribe(isNew => SceneObject.Get<Piece>().Set("pin", isNew)).AddTo(this);
    }
}

/// <summary>Leads to the heroes, and marks itself while the chosen one can grow.</summary>
internal sealed class HeroButton : SceneComponent
{
    [Inject] private readonly IHeroPopupPresenter _popup = null!;
    [Inject] private readonly IHeroLevelUpService _levels = null!;
    [Inject] private readonly HeroesSaveContainer _heroes = null!;
    [Inject] private readonly SignalBus _signals = null!;

    protected override void OnCreated()
    {
        SceneObject.Get<Button>().Clicked += _popup.Show;
        _signals.SubscribeRx<SaveLoadedSignal>(Mark).AddTo(this);
        _signals.SubscribeRx<UpdateSaveSignal>(Mark).AddTo(this);
    }

    private void Mark() => SceneObject.Get<Piece>().Set("pin", _levels.CanLevelUp(_heroes.Active.HeroId));
}
