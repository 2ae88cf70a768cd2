using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Sessions;

/// <summary>Counts what the game does only so many times, as to show a hint.</summary>
internal interface IActionsCounterProvider
{
    uint GetActionCount(string action);

    uint IncrementActionCount(string action);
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
