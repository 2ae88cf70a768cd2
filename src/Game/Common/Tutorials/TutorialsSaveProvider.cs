/*
 * Keeps tutorial progress in the TutorialSave record and tells subscribers of changes. Starting
 * and resetting both go through Set, which writes the record and then the reactive id. Completing
 * adds to the list of completed ids and resets the active tutorial if it was that one.
 */
using Brevane.Engine.Reactive;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using R3;

namespace Brevane.Tarnwick.Tutorials;

/// <summary>Which tutorials the player has been through, and the one under way. The caller saves.</summary>
internal interface ITutorialsSaveProvider
{
    /// <summary>Empty while there is none.</summary>
    ReadOnlyReactiveProperty<string> ActiveTutorialIdRx { get; }

    Observable<string> CompletedTutor { get; }

    int ActiveTutorialStep { get; }

    void CompleteActiveTutorial();

    bool HaveActiveTutorial();

    void StartTutorial(string id);

    void IncrementTutorialStep(string id);

    bool IsCompleted(string id);

    void Clear();

    void CompleteTutorial(string id);

    void ResetActiveTutor();
}

internal sealed class TutorialsSaveProvider(TutorialSave save) : ITutorialsSaveProvider, ISaveProvider
{
    private readonly Rx<string> _active = new("");
    private readonly Subject<string> _completed = new();

    public ReadOnlyReactiveProperty<string> ActiveTutorialIdRx => _active;

    public Observable<string> CompletedTutor => _completed;

    public int ActiveTutorialStep => save.ActiveTutorialStep;

    public void CompleteActiveTutorial()
    {
        if (HaveActiveTutorial()) CompleteTutorial(save.ActiveTutorialId!);
    }

    public bool HaveActiveTutorial() => !string.IsNullOrEmpty(save.ActiveTutorialId);

    public void StartTutorial(string id)
    {
        // A tutorial under way is not replaced: the call is ignored, as it is for an empty id.
        if (id != "" && !HaveActiveTutorial()) Set(id, step: 0);
    }

    public void IncrementTutorialStep(string id)
    {
        if (save.ActiveTutorialId == id) save.ActiveTutorialStep++;
    }

    public bool IsCompleted(string id) => save.CompletedTutorials.Contains(id);

    /// <summary>
    /// Forgets only what was completed. The active tutorial and its step stay.
    /// </summary>
    public void Clear() => save.CompletedTutorials.Clear();

    public void CompleteTutorial(string id)
    {
        // A repeated completion adds nothing and tells nobody.
        if (IsCompleted(id)) return;
        save.CompletedTutorials.Add(id);
        _completed.OnNext(id);
        // Another tutorial may be completed while one is under way, which then goes on
        // undisturbed.
        if (save.ActiveTutorialId == id) ResetActiveTutor();
    }

    public void ResetActiveTutor() => Set("", step: -1);

    private void Set(string id, int step)
    {
        (save.ActiveTutorialId, save.ActiveTutorialStep) = (id, step);
        // Comes after the record, so that a subscriber who asks for the step gets the one that
        // belongs to the new id.
        _active.Value = id;
    }
}
