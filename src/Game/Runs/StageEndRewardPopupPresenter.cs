using Brevane.Engine.Loop;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Runs;

public interface IStageEndRewardPopupPresenter
{
    void Present(EndSegmentWay way);
}

/// <summary>Writes down how a run ended, and leads back to the hub.</summary>
internal sealed class StageEndRewardPopupPresenter(
    ILevelParametersSaveProvider run, ILevelSaveManager saves, SignalBus signals, GameLoop loop, CancellationToken sceneLife)
    : IStageEndRewardPopupPresenter
{
    public void Present(EndSegmentWay way)
    {
        run.IsLevelCompleted = true;
        run.EndSegmentWay = way;
        loop.Forget(MoveToHub());
    }

    private async Task MoveToHub()
    {
        await loop.NextFrame(sceneLife);   // the end of the run is told to all first
        saves.DiscardLevelSave();
        signals.Fire(MoveToHubSignal.Default);
    }
}
