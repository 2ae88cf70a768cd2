using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sessions;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Analytics;

/// <summary>Tells the engines of a new player, once.</summary>
internal sealed class AnalyticsFirstUseInitializer(
    PlayerStatisticSave statistics, IUserSessionsProvider sessions, IIdentificationProvider identification, AnalyticsEngines engines, SignalBus signals)
    : ISavePostLoadHandler
{
    public void OnSaveLoaded(bool success)
    {
        if (!statistics.IsFirstLaunch) return;
        statistics.IsFirstLaunch = false;
        // Whoever has played an older version is not new: it has never cleared the mark.
        if (sessions.UserSessionsInfo.SessionId == 0) engines.Tell(engine => engine.InitializeForFirstUse(identification.UserId!));
        signals.Fire(UpdateSaveSignal.Immediately);
    }
}
