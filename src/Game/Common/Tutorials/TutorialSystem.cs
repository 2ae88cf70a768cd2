using Brevane.Engine.Loop;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Tutorials;

internal interface ITutorialSystem
{
    /// <summary>For what happens without a signal.</summary>
    void SimpleTriggerListener(ITriggerParameters? parameters);

    void CompleteActiveTutorial();
}

/// <summary>Leads through the steps of a tutorial by what happens in the game. Whatever a step waits for, it waits only for a while.</summary>
internal sealed class TutorialSystem : ITutorialSystem, IDisposable
{
    /// <summary>In seconds of the game.</summary>
    public const double ReadingTime = 7, LongestWait = 60;

    private readonly IGeneralGameEntitiesProvider _content;
    private readonly ITutorialsSaveProvider _progress;
    private readonly IStoryModeProgressProvider _story;
    private readonly IExceptionHandler _exceptions;
    private readonly SignalBus _signals;
    private readonly GameLoop _loop;
    private readonly ITutorialPresenter? _presenter;
    private readonly CompositeDisposable _subscriptions = [];
    private CancellationTokenSource _wait = new();

    public TutorialSystem(
        IGeneralGameEntitiesProvider content,
        ITutorialsSaveProvider progress,
        IStoryModeProgressProvider story,
        IExceptionHandler exceptions,
        SignalBus signals,
        GameLoop loop,
        Scene scene,
        ITutorialPresenter? presenter = null)
    {
        (_content, _progress, _story, _exceptions, _signals, _loop, _presenter) = (content, progress, story, exceptions, signals, loop, presenter);
        foreach (var signal in TutorialTriggers.SignalsOf(scene.Name)) signals.SubscribeRx(signal, OnSignal).AddTo(_subscriptions);
    }

    private ITutorialModel? Active => _content.GetGeneralsGameEntities().TutorialModels.FirstOrDefault(tutorial => tutorial.Id == _progress.ActiveTutorialIdRx.CurrentValue);

    public void SimpleTriggerListener(ITriggerParameters? parameters)
    {
        if (parameters is null || _presenter is null) return;
        if (_progress.HaveActiveTutorial()) Continue(parameters);
        else if (FindStarting(parameters) is { } tutorial) Start(tutorial);
    }

    public void CompleteActiveTutorial()
    {
        if (!_progress.HaveActiveTutorial()) return;
        StopWaiting();
        _presenter?.Close();
        _signals.Fire(UpdateSaveModeSignal.UnLock);
        _progress.CompleteActiveTutorial();
        _signals.Fire(UpdateSaveSignal.Immediately);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
        StopWaiting();
    }

    private void OnSignal(object signal) => SimpleTriggerListener((signal as ITriggerSignal)?.TriggerParameters);

    private ITutorialModel? FindStarting(ITriggerParameters happened)
    {
        foreach (var tutorial in _content.GetGeneralsGameEntities().TutorialModels)
            if (tutorial.StartsWith(happened, _progress, _story)) return tutorial;
        return null;
    }

    private void Start(ITutorialModel tutorial)
    {
        _progress.StartTutorial(tutorial.Id);
        _signals.Fire(UpdateSaveSignal.Immediately);
        // One step has no half-way that must not be kept, and a fight goes on meanwhile.
        if (tutorial.Steps.Count > 1) _signals.Fire(UpdateSaveModeSignal.Lock);
        Present(tutorial);
    }

    /// <param name="happened">Null if the player has closed the step himself.</param>
    private void Continue(ITriggerParameters? happened)
    {
        if (Active is not { } tutorial || StepOf(tutorial, _progress.ActiveTutorialStep) is not { } step)
        {
            GiveUp("its step is not in the tables");
            return;
        }
        var next = StepOf(tutorial, _progress.ActiveTutorialStep + 1);
        var isOver = happened is null || step.End?.Matches(happened) == true;
        if (isOver && next is null) CompleteActiveTutorial();
        else if (happened is not null && next is not null && next.Start?.Matches(happened) != false)
        {
            _presenter!.Close();
            _progress.IncrementTutorialStep(tutorial.Id);
            Present(tutorial);
        }
        else if (isOver)
        {
            _presenter!.Close();
            Wait(LongestWait);
        }
        else if (!_presenter!.IsPopupPresented() && step.Start?.Matches(happened!) != false) Present(tutorial);
    }

    private void Present(ITutorialModel tutorial)
    {
        var index = _progress.ActiveTutorialStep;
        if (!_presenter!.Present(tutorial, index, () => Continue(null))) GiveUp("there is nothing to show it at");
        else Wait(StepOf(tutorial, index) is { End: null, WithOkButton: false } ? ReadingTime : LongestWait);
    }

    private void Wait(double seconds)
    {
        StopWaiting();
        _wait = new();
        _loop.Forget(EndAfter(seconds, _wait.Token));
    }

    private async Task EndAfter(double seconds, CancellationToken cancellation)
    {
        await _loop.Delay(seconds, cancellation);
        if (seconds == ReadingTime) Continue(null);
        else GiveUp("what it waits for has not happened");
    }

    private void StopWaiting() => _wait.Cancel();

    /// <summary>Nobody is held up by a lesson that cannot end, and nothing stays unsaved for it.</summary>
    private void GiveUp(string reason)
    {
        var message = $"The tutorial {_progress.ActiveTutorialIdRx.CurrentValue} has ended by itself at step {_progress.ActiveTutorialStep + 1}: {reason}.";
        CompleteActiveTutorial();
        _exceptions.Handle(new InvalidOperationException(message), suppress: true);
    }

    private static ITutorialStepModel? StepOf(ITutorialModel tutorial, int index) => tutorial.Steps.FirstOrDefault(step => step.Step == index + 1);
}
