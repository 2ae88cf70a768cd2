using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Sessions;

/// <summary>How long and how often the player has played.</summary>
internal interface IUserSessionsProvider
{
    UserSessionsInfo UserSessionsInfo { get; }

    int DaysFromInstall { get; }

    void IncreaseAll();

    void IncreaseSession();

    void IncreaseMissionCount();
}

internal sealed class UserSessionsProvider(UserSessionsSave save, SignalBus signals, TimeProvider clock)
    : IUserSessionsProvider, ISaveProvider, ISavePostLoadHandler
{
    public UserSessionsInfo UserSessionsInfo => save.UserSessionsInfo;

    public int DaysFromInstall => (Now - UserSessionsInfo.InstallTime).Days;

    private DateTime Now => clock.GetUtcNow().UtcDateTime;

    public void IncreaseAll()
    {
        CountDay();
        UserSessionsInfo.TimeInGame += Now - UserSessionsInfo.LastUpdate;
        Update();
    }

    public void IncreaseSession()
    {
        if (UserSessionsInfo.SessionId == 0) UserSessionsInfo.InstallTime = Now;
        else UserSessionsInfo.TimeFromLastLogin = Now - UserSessionsInfo.LastUpdate;
        UserSessionsInfo.SessionId++;
        UserSessionsInfo.SessionMissionsCount = 0;
        CountDay();
        Update();
    }

    public void IncreaseMissionCount() => UserSessionsInfo.SessionMissionsCount++;

    public void OnSaveLoaded(bool success)
    {
        if (success) UserSessionsInfo.DaysInGameCountRx.Value = UserSessionsInfo.DaysInGameCount;
    }

    private void CountDay()
    {
        if (UserSessionsInfo.LastUpdate < Now.Date) UserSessionsInfo.DaysInGameCountRx.Value = ++UserSessionsInfo.DaysInGameCount;
    }

    private void Update()
    {
        UserSessionsInfo.LastUpdate = Now;
        signals.Fire(UpdateSaveSignal.Defer);
    }
}
