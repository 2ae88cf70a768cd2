using Brevane.Engine.Loop;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

internal interface IStageEndRewardPopupPresenter
{
    /// <summary>From then on nothing can change how the run has ended.</summary>
    bool IsOver { get; }

    void Present(EndSegmentWay way);
}

/// <summary>Writes down how a run ended, and leads back to the hub. Whoever has won sees first what it paid.</summary>
internal sealed class StageEndRewardPopupPresenter(
    ILevelParametersSaveProvider run,
    ILevelSaveManager saves,
    IPopupSystem popups,
    ISoundEffectPlayer sounds,
    FloorAnalyticsLogger records,
    SignalBus signals,
    GameLoop loop,
    CancellationToken sceneLife) : IStageEndRewardPopupPresenter
{
    public bool IsOver { get; private set; }

    public void Present(EndSegmentWay way)
    {
        if (IsOver) return;
        if (way != EndSegmentWay.Win && run.IsWon)
        {
            signals.Fire(new ExitGateCollisionSignal());
            return;
        }
        IsOver = true;
        run.IsLevelCompleted = true;
        run.EndSegmentWay = way;
        if (way == EndSegmentWay.Win)
        {
            ShowVictory();
            return;
        }
        records.MissionEnd(way);
        Leave();
    }

    private void ShowVictory()
    {
        sounds.PlayEvent("Win");
        var popup = new SimplePopupConfig { UseBackgroundImage = false, UseScreenDim = false, FillContent = true, IsHeard = false, IsDear = true, OnCloseCallback = Leave };
        popup.AddElement(new VictoryPopupElement());
        popups.AddToShowQueue(popup);
    }

    private void Leave() => loop.Forget(MoveToHub());

    private async Task MoveToHub()
    {
        await loop.NextFrame(sceneLife);   // the end of the run is told to all first
        saves.DiscardLevelSave();
        signals.Fire(MoveToHubSignal.Default);
    }
}
