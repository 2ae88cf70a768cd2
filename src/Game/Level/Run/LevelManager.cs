using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Runs;

/// <summary>Leads through a run: begins it or goes on with it, and from one floor to the next.</summary>
internal sealed class LevelManager : SceneComponent
{
    [Inject] private readonly ISaveManager _saves = null!;
    [Inject] private readonly ILevelParametersSaveProvider _run = null!;
    [Inject] private readonly IDungeonMissionsProvider _missions = null!;
    [Inject] private readonly ISceneService _scenes = null!;
    [Inject] private readonly ISegmentManager _segments = null!;
    [Inject] private readonly ILevelDestroyService _destroyer = null!;
    [Inject] private readonly FloorOpening _floor = null!;
    [Inject] private readonly ILoadScreen _loadScreen = null!;
    [Inject] private readonly IReadOnlyList<ISceneLoadedHandler> _loadedHandlers = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly Visits _visits = null!;

    protected override void OnStarted() => Scene.Loop.Forget(LoadLevel());

    [PutInto(GameScenes.Level)]
    private static void Put(SceneObject scene) => scene.AddChild("Level manager").Add<LevelManager>();

    private async Task LoadLevel()
    {
        var save = _saves.TryLoad();
        if (save is { Exception: null, Value: false }) return;   // nobody has set out: a tool or test has the level to itself
        _loadScreen.SetActive(true, _run.CurrentEnvironmentId);
        if (save.Exception is not null || !_run.IsOnLevel || !_run.IsOnLevelConfirmed || _missions.CurrentMission is null)
        {
            _scenes.LoadScene(SceneEnum.Hub);
            return;
        }
        var fromSave = _run.IsLevelRestored;
        _run.IsOnLevelConfirmed = _run.IsLevelRestored = false;
        if (!fromSave) _visits.SetOut();
        _saves.Save(isInstant: false);
        _signals.SubscribeRx<EndLevelSignal>(LeaveFloor).AddTo(this);
        if (!await _floor.TryOpen(fromSave, Life)) return;
        foreach (var handler in _loadedHandlers) handler.SceneLoadedHandler(isHub: false);
        _signals.Fire(new StartSegmentSignal(fromSave));
        StartFloor();
    }

    /// <summary>The next floor counts from the step in which the old one's records go, or a game that is closed before all is dark plays it again.</summary>
    private void LeaveFloor()
    {
        _segments.SelectNextLevelInSegment();
        _loadScreen.Cover(() => Scene.Loop.Forget(ChangeFloor()), _run.CurrentEnvironmentId);
    }

    private async Task ChangeFloor()
    {
        await Scene.Loop.NextFrame(Life);   // by then all have heard that the floor ends
        _destroyer.DestroyLevel();
        await Scene.Loop.NextFrame(Life);   // by then nothing of the old floor is left
        if (await _floor.TryOpen(fromSave: false, Life)) StartFloor();
    }

    private void StartFloor()
    {
        _saves.Save(isInstant: true);
        _signals.Fire(new StartLevelSignal());
    }
}
