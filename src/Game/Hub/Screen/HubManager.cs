using Brevane.Engine.Loop;
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Hub;

/// <summary>Reads the save behind the load screen, and leads the player into the hub, or before there is one, into the first run.</summary>
internal sealed class HubManager : SceneComponent
{
    [Inject] private readonly SaveRecovery _saves = null!;
    [Inject] private readonly IStatisticProvider _statistics = null!;
    [Inject] private readonly FirstRunService _firstRun = null!;
    [Inject] private readonly HubOpening _hub = null!;
    [Inject] private readonly ILoadScreen _loadScreen = null!;
    [Inject] private readonly IExceptionHandler _exceptions = null!;
    [Inject] private readonly WayOut _wayOut = null!;
    [Inject] private readonly GameLoop _loop = null!;

    protected override void OnStarted() => _loop.Forget(LoadAsync());

    [PutInto(GameScenes.Hub)]
    private static void Put(SceneObject scene) => scene.AddChild("HubManager").Add<HubManager>();

    private async Task LoadAsync()
    {
        _loadScreen.SetActive(true);
        await _loop.EndOfFrame(Life);
        if (!await TryLoadSave()) return;
        try
        {
            if (_statistics.IsFirstTutorSegment) _firstRun.GoOn();
            else await _hub.Open(Life);
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            // Whatever has failed, what works of the hub can be used.
            _exceptions.Handle(fault);
            _loadScreen.SetActive(false);
        }
    }

    /// <returns>Whether there is a game to play. If not, the title tells why.</returns>
    private async Task<bool> TryLoadSave()
    {
        try
        {
            await _saves.LoadOrBeginAnew(Life);
            return true;
        }
        catch (Exception fault) when (fault is not OperationCanceledException)
        {
            _wayOut.Take(fault);
            return false;
        }
    }
}
