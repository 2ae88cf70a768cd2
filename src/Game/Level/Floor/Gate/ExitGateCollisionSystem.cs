using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.LootBoxes;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Rooms;

/// <summary>Leads from a lit gate to the next floor, and from the last one to the end of the run.</summary>
internal sealed class ExitGateCollisionSystem(
    SignalBus signals, IFloorSpawnContainer floor, FloorChests chests, IStageEndRewardPopupPresenter end) : IInitializable, IDisposable
{
    private IDisposable? _subscription;

    public void Initialize() => _subscription = signals.SubscribeRx<ExitGateCollisionSignal>(Leave);

    public void Dispose() => _subscription?.Dispose();

    private void Leave()
    {
        chests.Pay();
        if (!floor.IsLastFloor)
        {
            signals.Fire(EndLevelSignal.NextLevel);
            return;
        }
        signals.Fire(UpdateSaveSignal.Immediately);
        end.Present(EndSegmentWay.Win);
        signals.Fire(new EndSegmentSignal());
        signals.Fire(UpdateSaveSignal.Immediately);   // or the reward is lost with the game
    }
}
