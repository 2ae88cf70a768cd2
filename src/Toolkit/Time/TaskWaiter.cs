/*
 * Watches a task from a routine and reports its end. Run starts Wait, which yields frame by frame
 * until the task is over or the token is cancelled, then calls either InvokeCompleted or
 * onCancellation. The two sealed classes implement InvokeCompleted, without and with a result.
 */
using System.Collections;
using Brevane.Engine.Loop;

namespace Brevane.Toolkit;

public interface ITaskWaiter
{
    /// <summary>Told whether the task went well. Whoever subscribes after the task's end hears nothing.</summary>
    event Action<bool>? Completed;

    void Run();
}

public interface ITaskWaiter<T>
{
    event Action<bool, T?>? Completed;

    void Run();
}

/// <summary>Looks each frame whether a task is over, or should no longer be waited for.</summary>
public abstract class TaskWaiterCore(
    ICoroutineService coroutineService, Task task, CancellationToken cancellationToken, Action? onCancellation)
{
    private Routine? _waiter;

    /// <summary>
    /// Once the routine is kept, further calls do nothing.
    /// </summary>
    public void Run() => _waiter ??= coroutineService.StartCoroutine(Wait());

    protected abstract void InvokeCompleted(bool isSuccess);

    private IEnumerator Wait()
    {
        while (!task.IsCompleted && !cancellationToken.IsCancellationRequested) yield return null;
        // The task is asked first, so one that has ended counts as completed even if the token is
        // cancelled too. A failed or cancelled task gives false. Cancelling the token ends only
        // the waiting, not the task.
        if (task.IsCompleted) InvokeCompleted(task.IsCompletedSuccessfully);
        else onCancellation?.Invoke();
    }
}

public sealed class TaskWaiter(
    ICoroutineService coroutineService, Task task, Action? onCompletion, CancellationToken cancellationToken, Action? onCancellation)
    : TaskWaiterCore(coroutineService, task, cancellationToken, onCancellation), ITaskWaiter
{
    public event Action<bool>? Completed;

    protected override void InvokeCompleted(bool isSuccess)
    {
        // The callback given at the start comes before the event's subscribers.
        onCompletion?.Invoke();
        Completed?.Invoke(isSuccess);
    }
}

public sealed class TaskWaiter<T>(
    ICoroutineService coroutineService, Task<T> task, Action<T?>? onCompletion, CancellationToken cancellationToken, Action? onCancellation)
    : TaskWaiterCore(coroutineService, task, cancellationToken, onCancellation), ITaskWaiter<T>
{
    public event Action<bool, T?>? Completed;

    protected override void InvokeCompleted(bool isSuccess)
    {
        // Result would throw for a failed or cancelled task, so it is read only after success. The
        // task is over by then, so reading it doesn't block.
        var result = isSuccess ? task.Result : default;
        onCompletion?.Invoke(result);
        Completed?.Invoke(isSuccess, result);
    }
}
