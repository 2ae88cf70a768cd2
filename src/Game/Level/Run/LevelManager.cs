using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

/// <summary>Leads through a run: begins it or goes on with it, and builds one floor after the other.</summary>
internal sealed class LevelManager : SceneComponent
{
    [Inject] private readonly ISaveManager _saves = null!;
    [Inject] private readonly ILevelParametersSaveProvider _run = null!;
    [Inject] private readonly IDungeonMissionsProvider _missions = null!;
    [Inject] private readonly ISceneService _scenes = null!;
    [Inject] private readonly ISegmentManager _segments = null!;
    [Inject] private readonly ILevelInstantiateSystem _floors = null!;
    [Inject] private readonly ILevelDestroyService _destroyer = null!;
    [Inject] private readonly ILoadScreen _loadScreen = null!;
    [Inject] private readonly IPauseService _pause = null!;
    [Inject] private readonly ISoundBankManager _soundBanks = null!;
    [Inject] private readonly IReadOnlyList<ISceneLoadedHandler> _loadedHandlers = null!;
    [Inject] private readonly WayOut _wayOut = null!;
    [Inject] private readonly IStatisticProvider _statistics = null!;
    [Inject] private readonly ILevelGameEntitiesProvider _content = null!;
    [Inject] private readonly ILvlPowerContainer _power = null!;
    [Inject] private readonly ILevelSaveManager _levelSaves = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly IPopupSystem _popups = null!;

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
        _power.LevelProgressionModel =
            _content.GetLevelGameEntities().LevelProgressionModels.FirstOrDefault(row => row.EnvironmentLevel == _missions.CurrentMission.Lvl);
        var fromSave = _run.IsLevelRestored;
        _run.IsOnLevelConfirmed = _run.IsLevelRestored = false;
        _saves.Save(isInstant: false);
        _signals.SubscribeRx<EndLevelSignal>(LeaveFloor).AddTo(this);
        if (!await TryBuildFloor(fromSave)) return;
        _soundBanks.LevelSceneLoaded();
        foreach (var handler in _loadedHandlers) handler.SceneLoadedHandler(isHub: false);
        _signals.Fire(new StartSegmentSignal(fromSave));
        _saves.Save(isInstant: true);
        _signals.Fire(new StartLevelSignal());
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
        if (!await TryBuildFloor(fromSave: false)) return;
        _saves.Save(isInstant: true);
        _signals.Fire(new StartLevelSignal());
    }

    /// <summary>
    /// A floor that cannot be built is told in the hub, instead of letting the player wait for ever. Before there is a hub the run is over: it
    /// would lead into the same trouble again.
    /// </summary>
    private async Task<bool> TryBuildFloor(bool fromSave)
    {
        _pause.PauseGame();
        try
        {
            await _floors.SpawnLevel(fromSave);
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            if (_statistics.IsFirstTutorSegment) _levelSaves.DiscardLevelSave();
            _wayOut.Take(fault, _statistics.IsFirstTutorSegment ? GameScenes.Start : GameScenes.Hub);
            return false;
        }
        _loadScreen.SetActive(false);
        Scene.Loop.Forget(ResumeOnceAnswered());
        return true;
    }

    /// <summary>A window that came up meanwhile found the game paused, so it leaves that to whoever has paused it.</summary>
    private async Task ResumeOnceAnswered()
    {
        while (_popups.GetLastWindow() is { IsModal: true }) await Scene.Loop.NextFrame(Life);
        _pause.ResumeGame();
    }
}
