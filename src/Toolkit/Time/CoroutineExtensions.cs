using System.Collections;
using Brevane.Engine.Loop;

namespace Brevane.Toolkit;

public static class CoroutineExtensions
{
    /// <summary>Runs steps to their end within this call. One that waits for more than the next frame leaves the rest undone.</summary>
    public static void WaitCoroutine(this IEnumerator func) => Routines.RunNow(func);
}
