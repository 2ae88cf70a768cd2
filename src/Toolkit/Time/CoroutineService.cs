/*
 * Starts routines on the game loop with this service as their owner, which lets Dispose stop them
 * together. StartLightCoroutine wraps such a routine in an observable, and WaitTask makes a waiter
 * that starts its own through StartCoroutine, so both fall under the same owner.
 */
using System.Collections;
using Brevane.Engine.Loop;
using R3;

namespace Brevane.Toolkit;

public sealed class CoroutineService(GameLoop loop) : ICoroutineService, IDisposable
{
    public Routine StartCoroutine(IEnumerator coroutine) => loop.Routines.Start(coroutine, owner: this);

    public void StopCoroutine(Routine? coroutine) => coroutine?.Stop();

    public Observable<Unit> StartLightCoroutine(Func<IEnumerator> work, bool publishEveryYield = false) =>
        Observable.Create<Unit>(observer =>
        {
            // The first step is taken at once, so work that never yields publishes and completes
            // while Subscribe is still running.
            var routine = StartCoroutine(Publish(work(), observer, publishEveryYield));
            // Ending the subscription stops its own routine, not those of other subscribers.
            return Disposable.Create(routine.Stop);
        });

    public ITaskWaiter WaitTask(
        Task task, Action? onCompletion = null, CancellationToken cancellationToken = default, Action? onCancellation = null) =>
        Run(new TaskWaiter(this, task, onCompletion, cancellationToken, onCancellation));

    public ITaskWaiter<T> WaitTask<T>(
        Task<T> task, Action<T?>? onCompletion = null, CancellationToken cancellationToken = default, Action? onCancellation = null) =>
        Run(new TaskWaiter<T>(this, task, onCompletion, cancellationToken, onCancellation));

    /// <summary>Stops all that was started here.</summary>
    public void Dispose() => loop.Routines.StopAll(owner: this);

    /// <summary>
    /// Keeps the waiter's concrete type, so both kinds of WaitTask can return it as their
    /// interface.
    /// </summary>
    private static T Run<T>(T waiter) where T : TaskWaiterCore
    {
        waiter.Run();
        return waiter;
    }

    private static IEnumerator Publish(IEnumerator work, Observer<Unit> observer, bool everyYield)
    {
        while (work.MoveNext())
        {
            if (everyYield) observer.OnNext(Unit.Default);
            // Passes on what the work yields, so the loop sees the same waits as without this
            // wrapper.
            yield return work.Current;
        }
        if (!everyYield) observer.OnNext(Unit.Default);
        observer.OnCompleted();
    }
}
