using Brevane.Engine.Loop;
using Brevane.Tarnwick.Chests;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Hub;

/// <summary>Opens the hub to a player who comes home or has just started the game.</summary>
internal sealed class HubOpening(
    IStartGameObserver game, LastRun last, IRestoreLevelPopupPresenter question, ActRewards rewards, OpenTimeChestPopupPresenter chests,
    IReadOnlyList<ISceneLoadedHandler> loadedHandlers, IHubSpawnSystem floor, IGeneralGameEntitiesProvider content, ILoadScreen loadScreen,
    WayOut wayOut, SignalBus signals, GameLoop loop)
{
    private const double StartDelay = .25;
    private const string Place = "segment.hub";

    public async Task Open(CancellationToken life)
    {
        var isLaunch = !game.IsGameLoaded;
        if (isLaunch) game.StartGame();
        var end = last.PutAway();
        if (last.GoesOnUnasked && !wayOut.IsTaken)   // not again and again, should its floor fail to open
        {
            question.Restore();
            return;
        }
        var isAsked = last.CanGoOn();
        if (isAsked) question.Show(onDiscard: Pay);   // who goes on is paid when the run is back
        foreach (var handler in loadedHandlers) handler.SceneLoadedHandler(isHub: true);
        await loop.DelayReal(StartDelay, life);
        floor.Spawn(content.GetGeneralsGameEntities().SegmentsModels.First(segment => segment.Id == Place));
        signals.Fire(new HubStartSignal(isLaunch && end is null, end ?? EndSegmentWay.None));
        loadScreen.SetActive(false);
        wayOut.TellWhy();
        if (!isAsked) Pay();
    }

    private void Pay()
    {
        rewards.PayDebts();
        chests.Present();
    }
}
