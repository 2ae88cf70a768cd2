using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Sessions;

/// <summary>Counts what happens in the whole game: hints that come only once, or how often the player sets out.</summary>
internal interface IActionsCounterProvider
{
    uint GetActionCount(string action);

    uint IncrementActionCount(string action);
}

internal static class ActionsCounterExtensions
{
    /// <summary>Does it the first time in the whole game, and never again.</summary>
    public static void DoOnce(this IActionsCounterProvider actions, string action, Action what)
    {
        if (actions.GetActionCount(action) > 0) return;
        actions.IncrementActionCount(action);
        what();
    }
}

internal sealed class ActionsCounterProvider(ActionsCounterSave save, SignalBus signals) : IActionsCounterProvider, ISaveProvider
{
    public uint GetActionCount(string action) => save.ActionsCount.GetValueOrDefault(action);

    public uint IncrementActionCount(string action)
    {
        var count = save.ActionsCount[action] = GetActionCount(action) + 1;
        signals.Fire(UpdateSaveSignal.Defer);
        return count;
    }
}
