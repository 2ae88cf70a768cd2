using System.Runtime.CompilerServices;
using R3;

namespace Brevane.Toolkit;

public static class TimeSpanExtensions
{
    /// <summary>Lets a task await a length of game time.</summary>
    public static TaskAwaiter GetAwaiter(this TimeSpan timeSpan) =>
        Task.Delay(timeSpan, ObservableSystem.DefaultTimeProvider).GetAwaiter();
}
