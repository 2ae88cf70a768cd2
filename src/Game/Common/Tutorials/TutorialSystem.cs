/*
 * Runs one tutorial at a time as a machine driven by triggers. Signals of the scene and direct
 * calls meet in SimpleTriggerListener, which either starts a tutorial or hands the trigger to
 * Continue for the active one. Continue ends, advances or shows a step again, and Present puts it
 * on the screen and sets the timer that keeps it from lasting forever. The presenter answers
 * through ITutorialAnswer. Id and step live in the save provider, and the one timer in _wait,
 * which has to be stopped before the step changes or the tutorial ends.
 */
using Brevane.Engine.Loop;
using Brevane.Tarnwick.Analytics;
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

internal static class TutorialSystemExtensions
{
    /// <summary>Tells of something on the screen that is no page, or not only one.</summary>
    public static void ScreenOpened(this ITutorialSystem tutorials, string screen) =>
        tutorials.SimpleTriggerListener(new OpenScreenTriggerParameters("OpenScreen", screen));

    public static void Happened(this ITutorialSystem tutorials, string trigger) => tutorials.SimpleTriggerListener(new SimpleTriggerParameters(trigger));
}

/// <summary>
/// Leads through the steps of a tutorial by what happens in the game. Whatever a step waits for, it holds nobody up. The game is saved as
/// ever meanwhile: who leaves in the middle keeps all that he has, and goes on with what is left.
/// </summary>
internal sealed class TutorialSystem : ITutorialSystem, ITutorialAnswer, IDisposable
{
    /// <summary>In seconds of the game.</summary>
    public const double ReadingTime = 7, LongestWait = 60;

    private readonly IGeneralGameEntitiesProvider _content;
    private readonly ITutorialsSaveProvider _progress;
    private readonly IStoryModeProgressProvider _story;
    private readonly ITutorialAnalyticsLogger _records;
    private readonly IExceptionHandler _exceptions;
    private readonly SignalBus _signals;
    private readonly GameLoop _loop;
    /// <summary>
    /// Without a presenter triggers are dropped at the entrance, so nothing starts, and the code
    /// behind that check may rely on it.
    /// </summary>
    private readonly ITutorialPresenter? _presenter;
    private readonly CompositeDisposable _subscriptions = [];
    /// <summary>
    /// Belongs to the latest wait. It is replaced in Wait, because a cancelled source cannot be
    /// used again.
    /// </summary>
    private CancellationTokenSource _wait = new();

    public TutorialSystem(
        IGeneralGameEntitiesProvider content,
        ITutorialsSaveProvider progress,
        IStoryModeProgressProvider story,
        ITutorialAnalyticsLogger records,
        IExceptionHandler exceptions,
        SignalBus signals,
        GameLoop loop,
        Scene scene,
        ITutorialPresenter? presenter = null)
    {
        (_content, _progress, _story, _records, _exceptions) = (content, progress, story, records, exceptions);
        (_signals, _loop, _presenter) = (signals, loop, presenter);
        foreach (var signal in TutorialTriggers.SignalsOf(scene.Name)) signals.SubscribeRx(signal, OnSignal).AddTo(_subscriptions);
    }

    private ITutorialModel? Active => _content.GetGeneralsGameEntities().TutorialModels.FirstOrDefault(tutorial => tutorial.Id == _progress.ActiveTutorialIdRx.CurrentValue);

    public void SimpleTriggerListener(ITriggerParameters? parameters)
    {
        if (parameters is null || _presenter is null) return;
        // Comes before the search for a tutorial to start, so that one which this very trigger
        // shows to be known is already completed and not begun.
        NoteKnown(parameters);
        if (_progress.HaveActiveTutorial()) Continue(parameters);
        else if (FindStarting(parameters) is { } tutorial) Start(tutorial);
    }

    public void CompleteActiveTutorial()
    {
        if (!_progress.HaveActiveTutorial()) return;
        // The timer goes first, or it could later give up a tutorial that has started since. The
        // provider only changes the record, so the save is asked for last.
        StopWaiting();
        _presenter?.Close();
        _progress.CompleteActiveTutorial();
        _signals.Fire(UpdateSaveSignal.Immediately);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
        StopWaiting();
    }

    void ITutorialAnswer.Confirm() => Continue(null);

    void ITutorialAnswer.Skip() => CompleteActiveTutorial();

    void ITutorialAnswer.PutOff()
    {
        // The id is cleared without being marked as completed, so a later trigger can start the
        // tutorial again from its first step.
        StopWaiting();
        _presenter!.Close();
        _progress.ResetActiveTutor();
    }

    void ITutorialAnswer.Leave(int? next)
    {
        // The number is an index from 0, as Present takes it. Null ends the tutorial and marks it
        // completed.
        if (next is { } step) Present(Active!, step);
        else GiveUp("what it is about is not on the screen, or nobody follows it");
    }

    /// <summary>
    /// A signal that carries no parameters becomes null here and is ignored.
    /// </summary>
    private void OnSignal(object signal) => SimpleTriggerListener((signal as ITriggerSignal)?.TriggerParameters);

    private void NoteKnown(ITriggerParameters happened)
    {
        // The active tutorial is left out: it ends through its own steps, even if the trigger
        // would show it to be known.
        var active = _progress.ActiveTutorialIdRx.CurrentValue;
        foreach (var tutorial in _content.GetGeneralsGameEntities().TutorialModels)
            if (tutorial.Id != active && tutorial.KnownBy?.Matches(happened) == true) _progress.CompleteTutorial(tutorial.Id);
    }

    private ITutorialModel? FindStarting(ITriggerParameters happened)
    {
        // The order of the table decides: the first tutorial that meets its conditions and can be
        // presented wins.
        foreach (var tutorial in _content.GetGeneralsGameEntities().TutorialModels)
            if (tutorial.StartsWith(happened, _progress, _story) && _presenter!.CanPresent(tutorial)) return tutorial;
        return null;
    }

    private void Start(ITutorialModel tutorial)
    {
        // Must come before Present, which counts the stored step up from the 0 set here.
        _progress.StartTutorial(tutorial.Id);
        _signals.Fire(UpdateSaveSignal.Immediately);
        Present(tutorial, 0);
    }

    /// <param name="happened">Null if the player has read the step.</param>
    private void Continue(ITriggerParameters? happened)
    {
        // The order of the cases matters. A trigger that ends this step is taken as its end even
        // if it also begins the next. Failing that, the beginning of the next step moves on
        // without waiting for the end of this one, and last, a step that is not on the screen can
        // be shown again.
        var index = _progress.ActiveTutorialStep;
        if (Active is not { } tutorial) GiveUp(new ArgumentNullException(null, $"Tutorial mode is null! Id: {_progress.ActiveTutorialIdRx.CurrentValue}"));
        else if (StepOf(tutorial, index) is not { } step) GiveUp("its step is not in the tables");
        else if (happened is null || step.End?.Matches(happened) == true) End(tutorial, step, index, happened);
        else if (CanBegin(StepOf(tutorial, index + 1), happened)) Present(tutorial, index + 1);
        else if (!_presenter!.IsPopupPresented() && CanBegin(step, happened)) Present(tutorial, index);
    }

    /// <summary>Ends a step that is done. The next one may have to wait for something else to happen.</summary>
    private void End(ITutorialModel tutorial, ITutorialStepModel step, int index, ITriggerParameters? happened)
    {
        _records.CheckTutorAnalytic(step);
        var next = StepOf(tutorial, index + 1);
        // After a step that was merely read there is no trigger, so CanBegin is false and even a
        // next step without a beginning waits for something to happen.
        if (next is null) CompleteActiveTutorial();
        else if (CanBegin(next, happened)) Present(tutorial, index + 1);
        else
        {
            // The stored step stays at the finished one meanwhile. Continue finds the awaited step
            // as the one after it.
            _presenter!.Close();
            WaitForDeed();
        }
    }

    /// <summary>A step that names no beginning comes with whatever happens next.</summary>
    private static bool CanBegin(ITutorialStepModel? step, ITriggerParameters? happened) =>
        step is not null && happened is not null && step.Start?.Matches(happened) != false;

    /// <summary>
    /// The tutorial must be the active one: IncrementTutorialStep ignores any other id, and the
    /// loop would not end. The stored step is only raised here, never lowered.
    /// </summary>
    private void Present(ITutorialModel tutorial, int index)
    {
        while (_progress.ActiveTutorialStep < index) _progress.IncrementTutorialStep(tutorial.Id);
        StopWaiting();
        _presenter!.Present(tutorial, index, this);
        if (_presenter.WaitsForPlayer) return;
        // A step with nothing to wait for, or with an OK button, counts as read after 7 seconds.
        // Any other has 60 seconds for its deed, then the tutorial is given up.
        if (StepOf(tutorial, index) is { End: null } or { WithOkButton: true }) Wait(ReadingTime, then: () => Continue(null));
        else WaitForDeed();
    }

    private void WaitForDeed() => Wait(LongestWait, then: () => GiveUp("what it waits for has not happened"));

    private void Wait(double seconds, Action then)
    {
        // Leaves one timer at most, so an earlier step cannot act on a later one.
        StopWaiting();
        _wait = new();
        _loop.Forget(Do(then, seconds, _wait.Token));
    }

    private async Task Do(Action what, double afterSeconds, CancellationToken cancellation)
    {
        // The action runs only if the delay returns. If it throws, the action is left out.
        await _loop.Delay(afterSeconds, cancellation);
        what();
    }

    private void StopWaiting() => _wait.Cancel();

    /// <summary>
    /// The text is put together before the other overload clears id and step. The step is counted
    /// from 1 here, so a stored 0 reads as step 1.
    /// </summary>
    private void GiveUp(string reason) => GiveUp(new InvalidOperationException(
        $"The tutorial {_progress.ActiveTutorialIdRx.CurrentValue} has ended by itself at step {_progress.ActiveTutorialStep + 1}: {reason}."));

    /// <summary>Nobody is held up by a lesson that cannot end.</summary>
    private void GiveUp(Exception fault)
    {
        // Completing comes before the report, so the player is free by then and the faulty
        // tutorial does not start again.
        CompleteActiveTutorial();
        _exceptions.Handle(fault, suppress: true);
    }

    /// <summary>
    /// The tables number steps from 1 and the code from 0: index 0 finds Step 1. Null means the end
    /// to End, but a fault to Continue when it looks for the current step.
    /// </summary>
    private static ITutorialStepModel? StepOf(ITutorialModel tutorial, int index) => tutorial.Steps.FirstOrDefault(step => step.Step == index + 1);
}
