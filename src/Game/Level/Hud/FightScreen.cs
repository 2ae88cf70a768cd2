using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.MiniMaps;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;
using R3;

namespace Brevane.Tarnwick.Hud;

/// <summary>What lies over the level while the hero fights, in the layout of the device that the player used last.</summary>
internal sealed class FightScreen : SceneComponent
{
    private const string Template = "Screens/Fight/{0}";

    private static readonly IReadOnlyDictionary<string, string> Layouts = new Dictionary<string, string>
    {
        [nameof(DeviceKind.MouseAndKeys)] = "Screens/30-hud-desktop",
        [nameof(DeviceKind.Touch)] = "Screens/31-hud-touch",
        [nameof(DeviceKind.Pad)] = "Screens/43-hud-pad",
    };

    /// <summary>What lies where enemies come from.</summary>
    private static readonly string[] OverEnemies =
    [
        "ArtifactsBar", "goalsPanel", "softMoney", "PauseButton",
        "ManualAttackButton", "AttackJoystick", "ShiftAbilityButton", "ActiveItemButton",
    ];

    /// <summary>The map stands above all of these layouts, since it grows over them.</summary>
    private static readonly string[] PartsOfMap = ["miniMap", "CellsContainer", MiniMapView.KeySign];

    [Inject] private readonly InputDevices _devices = null!;
    [Inject] private readonly IAttackJoystickComponent _power = null!;

    private SceneObject? _shown;

    [PutInto(GameScenes.Level)]
    private static void Put(SceneObject scene)
    {
        var screen = scene.ScreenLayer().AddChild("Fight");
        screen.Add<Element>().Fill();
        screen.Add(new FightScreen());
        scene.GetBelow<PopupShower>(inactive: true).HideElements.Add(screen);
    }

    [Template(Template, Rows = nameof(Layouts))]
    private static void Build(SceneObject screen, string layout)
    {
        screen.BuildAs(layout);
        foreach (var name in PartsOfMap) screen.FindChild(name)?.IsActive = false;
        if (screen.FindChild("aim") is { } aim) aim.IsActive = false;   // the window draws the pointer itself
        screen.AddView<HeroPanel>();
        screen.FindChild("ManualAttackButton")!.ReplaceControl(new AttackButton());
        screen.FindChild("AttackJoystick")!.ReplaceControl(new PowerButton());
        screen.FindChild("ShiftAbilityButton")!.ReplaceControl(new DashButton());
        var item = screen.FindChild("ActiveItemButton")!;
        item.AddView<QuantityView>();
        item.ReplaceControl(new ActiveItemButton());
        screen.Add<EmptyItemSlot>();
        screen.FindChild("InteractButton")!.ReplaceControl(new InteractButton());
        screen.Add<InputButtonSwitcher>();
        InteractionPrompt.AddTo(screen);
        screen.FindChild("goalsPanel")!.Add<DungeonMissionQuestsPresenter>();
        ArtifactsBar.AddTo(screen);
        screen.FindChild("PauseButton")!.Add<PauseButton>();
        MoveStick.AddTo(screen);
        screen.FindChild("_joystick")?.AddView<JoystickFocusArea>();
        LevelBossHealthPresenter.AddTo(screen);
        screen.FindChild("heroCorner")!.Add(new FadingPanel { Faint = .6f });   // his health is to be read at any time
        foreach (var name in OverEnemies) screen.FindChild(name)!.Add<FadingPanel>();
    }

    protected override void OnCreated()
    {
        _devices.LastUsed.Subscribe(Show).AddTo(this);
        _power.IsDragRx.Subscribe(isAiming => Scene.Get<PointerLead>().IsAiming = isAiming).AddTo(this);
    }

    private void Show(DeviceKind device)
    {
        _shown?.IsActive = false;   // at once, or the press that has changed the device would count on both
        _shown?.Destroy();
        _shown = SceneObject.Create(string.Format(Template, device));
    }
}
