using System.Collections;
using Brevane.Engine.Loop;
using R3;

namespace Brevane.Toolkit;

/// <summary>Runs work over several frames for services. Scene components have StartRoutine of their own.</summary>
public interface ICoroutineService
{
    /// <summary>Takes the first step at once.</summary>
    Routine StartCoroutine(IEnumerator coroutine);

    void StopCoroutine(Routine? coroutine);

    /// <summary>Starts the work anew for each subscriber, and tells when it is done.</summary>
    /// <param name="publishEveryYield">Tells of each step as well.</param>
    Observable<Unit> StartLightCoroutine(Func<IEnumerator> work, bool publishEveryYield = false);

    /// <summary>Looks after a task frame by frame, and calls back on the game's thread.</summary>
    /// <param name="onCompletion">Told also when the task has failed.</param>
    ITaskWaiter WaitTask(
        Task task, Action? onCompletion = null, CancellationToken cancellationToken = default, Action? onCancellation = null);

    /// <param name="onCompletion">Gets the default value when the task has failed.</param>
    ITaskWaiter<T> WaitTask<T>(
        Task<T> task, Action<T?>? onCompletion = null, CancellationToken cancellationToken = default, Action? onCancellation = null);
}
