/*
 * Gives the player a random id once the save has been loaded, and hands out the one in the record
 * from then on.
 */
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Sessions;

internal interface IIdentificationProvider
{
    /// <summary>The same for ever, and says nothing of who it is.</summary>
    string? UserId { get; }
}

internal sealed class IdentificationProvider(IdentificationSave save, SignalBus signals)
    : IIdentificationProvider, ISaveProvider, ISavePostLoadHandler
{
    public string? UserId => save.UserId;

    public void OnSaveLoaded(bool success)
    {
        // An id that is there is kept; null, empty or blank counts as none, whether or not loading
        // succeeded.
        if (!string.IsNullOrWhiteSpace(save.UserId)) return;
        save.UserId = Guid.NewGuid().ToString();
        signals.Fire(UpdateSaveSignal.Immediately);
    }
}
