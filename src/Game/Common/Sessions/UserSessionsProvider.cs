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
    /// <summary>The time is brought up to date every half minute. Whatever is longer was no play: the game has only just begun, or the machine slept.</summary>
    private static readonly TimeSpan LongestStep = TimeSpan.FromMinutes(2);

    public UserSessionsInfo UserSessionsInfo => save.UserSessionsInfo;

    public int DaysFromInstall => (Now - UserSessionsInfo.InstallTime).Days;

    private DateTime Now => clock.GetUtcNow().UtcDateTime;

    public void IncreaseAll()
    {
        CountDay();
        var step = Now - UserSessionsInfo.LastUpdate;
        if (step > TimeSpan.Zero && step < LongestStep) UserSessionsInfo.TimeInGame += step;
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
        if (!success) return;
        UserSessionsInfo.DaysInGameCountRx.Value = UserSessionsInfo.DaysInGameCount;
        ForgetTimeBeforeInstall();
    }

    /// <summary>An older version could count from the year 1 on.</summary>
    private void ForgetTimeBeforeInstall()
    {
        if (UserSessionsInfo.TimeInGame <= Now - UserSessionsInfo.InstallTime) return;
        var tooMuch = UserSessionsInfo.InstallTime - DateTime.MinValue;
        UserSessionsInfo.TimeInGame = UserSessionsInfo.TimeInGame > tooMuch ? UserSessionsInfo.TimeInGame - tooMuch : TimeSpan.Zero;
    }

    /// <summary>A clock that was set back makes no day count twice.</summary>
    private void CountDay()
    {
        if (UserSessionsInfo.LastDay < UserSessionsInfo.LastUpdate.Date) UserSessionsInfo.LastDay = UserSessionsInfo.LastUpdate.Date;
        if (UserSessionsInfo.LastDay >= Now.Date) return;
        UserSessionsInfo.LastDay = Now.Date;
        UserSessionsInfo.DaysInGameCountRx.Value = ++UserSessionsInfo.DaysInGameCount;
    }

    private void Update()
    {
        UserSessionsInfo.LastUpdate = Now;
        signals.Fire(UpdateSaveSignal.Defer);
    }
}
