using Brevane.Engine.Loop;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Hub;

/// <summary>Gets the hub ready behind the load screen, or goes straight on into the first run.</summary>
internal sealed class HubManager : SceneComponent
{
    private const double StartDelay = .25;
    private const string Place = "segment.hub";

    [Inject] private readonly SaveRecovery _saves = null!;
    [Inject] private readonly ILoadScreen _loadScreen = null!;
    [Inject] private readonly IStatisticProvider _statistics = null!;
    [Inject] private readonly ITutorialsSaveProvider _tutorials = null!;
    [Inject] private readonly IStoryModeService _storyMode = null!;
    [Inject] private readonly IStartGameObserver _startGame = null!;
    [Inject] private readonly ILevelParametersSaveProvider _run = null!;
    [Inject] private readonly ILevelSaveManager _levelSaves = null!;
    [Inject] private readonly InterruptedRun _interrupted = null!;
    [Inject] private readonly IRestoreLevelPopupPresenter _restorePopup = null!;
    [Inject] private readonly IHubSpawnSystem _floor = null!;
    [Inject] private readonly IGeneralGameEntitiesProvider _content = null!;
    [Inject] private readonly ActRewards _rewards = null!;
    [Inject] private readonly ISoundBankManager _soundBanks = null!;
    [Inject] private readonly IReadOnlyList<ISceneLoadedHandler> _loadedHandlers = null!;
    [Inject] private readonly IExceptionHandler _exceptions = null!;
    [Inject] private readonly SignalBus _signals = null!;
    [Inject] private readonly GameLoop _loop = null!;
    [Inject] private readonly WayOut _wayOut = null!;

    protected override void OnStarted() => _loop.Forget(LoadAsync());

    [PutInto(GameScenes.Hub)]
    private static void Put(SceneObject scene) => scene.AddChild("HubManager").Add<HubManager>();

    private async Task LoadAsync()
    {
        _loadScreen.SetActive(true);
        await _loop.EndOfFrame(Life);
        if (await TryLoadSave() is not { } isLoaded) return;
        try
        {
            if (_statistics.IsFirstTutorSegment) GoOnWithFirstRun();
            else await OpenHub(isLoaded);
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            // Whatever has failed, what works of the hub can be used.
            _exceptions.Handle(fault);
            _loadScreen.SetActive(false);
        }
    }

    /// <returns>Whether there was a save, or null if there is no game to play: the title tells why.</returns>
    private async Task<bool?> TryLoadSave()
    {
        try
        {
            return await _saves.LoadOrBeginAnew(Life);
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            _wayOut.Take(fault);
            return null;
        }
    }

    /// <summary>Until it is won there is no hub: it begins anew, unless the player has come further than its first floor.</summary>
    private void GoOnWithFirstRun()
    {
        var isLaunch = !_startGame.IsGameLoaded;
        _startGame.StartGame();
        if (_run.IsLevelCompleted || !_interrupted.CanGoOn()) StartFirstRun();
        else if (!isLaunch) _restorePopup.Restore();   // a new language leads here, too
        else if (_run.CurrentLevelIndex == 0) StartFirstRun();
        else
        {
            Scene.Root.ScreenLayer().IsActive = false;
            _restorePopup.Show(onDiscard: StartFirstRun);
            _loadScreen.SetActive(false);
        }
    }

    private void StartFirstRun()
    {
        _tutorials.Clear();
        (_run.IsLevelCompleted, _run.EndSegmentWay) = (false, EndSegmentWay.None);   // or the new run would count as over, if the last one was lost
        _storyMode.StartMission();
    }

    private async Task OpenHub(bool isLoaded)
    {
        var isLaunch = !_startGame.IsGameLoaded;
        if (isLaunch) _startGame.StartGame();
        var endWay = EndSegmentWay.None;
        if (isLoaded && _run.IsLevelCompleted)
        {
            (endWay, isLaunch) = (_run.EndSegmentWay, false);
            (_run.IsLevelCompleted, _run.EndSegmentWay) = (false, EndSegmentWay.None);
            _levelSaves.DiscardLevelSave();
        }
        var isAsked = isLoaded && _interrupted.CanGoOn();
        if (isAsked) _restorePopup.Show(onDiscard: _rewards.PayDebts);   // who goes on is paid when the run is back
        _soundBanks.HubSceneLoaded();
        foreach (var handler in _loadedHandlers) handler.SceneLoadedHandler(isHub: true);
        await _loop.DelayReal(StartDelay, Life);
        _floor.Spawn(_content.GetGeneralsGameEntities().SegmentsModels.First(segment => segment.Id == Place));
        _signals.Fire(new HubStartSignal(isLaunch, endWay));
        _loadScreen.SetActive(false);
        _wayOut.TellWhy();
        if (!isAsked) _rewards.PayDebts();
    }
}
