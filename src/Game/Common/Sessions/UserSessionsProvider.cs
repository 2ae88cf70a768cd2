using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Sessions;

/// <summary>How long and how often the player has played.</summary>
internal interface IUserSessionsProvider
{
    UserSessionsInfo UserSessionsInfo { get; }

    /// <summary>How long the player has played up to this moment. The record lags behind.</summary>
    TimeSpan Played { get; }

    int DaysFromInstall { get; }

    void IncreaseAll();

    void IncreaseSession();

    void IncreaseMissionCount();
}

internal sealed class UserSessionsProvider(UserSessionsSave save, SignalBus signals, TimeProvider clock)
    : IUserSessionsProvider, ISaveProvider, ISavePostLoadHandler
{
    /// <summary>No clock is set back so far unless it was wrong before.</summary>
    public static readonly TimeSpan WrongClock = TimeSpan.FromDays(7);

    /// <summary>The time is brought up to date every half minute. Whatever is longer was no play: the game has only just begun, or the machine slept.</summary>
    private static readonly TimeSpan LongestStep = TimeSpan.FromMinutes(2);

    private static readonly TimeSpan LongestLife = TimeSpan.FromDays(100 * 365);

    public UserSessionsInfo UserSessionsInfo => save.UserSessionsInfo;

    public TimeSpan Played
    {
        get
        {
            var step = Now - UserSessionsInfo.LastUpdate;
            return UserSessionsInfo.TimeInGame + (step > TimeSpan.Zero && step < LongestStep ? step : TimeSpan.Zero);
        }
    }

    public int DaysFromInstall => (Now - UserSessionsInfo.InstallTime).Days;

    private DateTime Now => clock.GetUtcNow().UtcDateTime;

    public void IncreaseAll()
    {
        CountDay();
        UserSessionsInfo.TimeInGame = Played;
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
        if (UserSessionsInfo.TimeInGame < LongestLife) return;
        var tooMuch = UserSessionsInfo.InstallTime - DateTime.MinValue;
        UserSessionsInfo.TimeInGame = UserSessionsInfo.TimeInGame > tooMuch ? UserSessionsInfo.TimeInGame - tooMuch : TimeSpan.Zero;
    }

    /// <summary>A clock that is set back a little makes no day count twice. If it was far ahead, the days count on all the same.</summary>
    private void CountDay()
    {
        if (UserSessionsInfo.LastDay < UserSessionsInfo.LastUpdate.Date) UserSessionsInfo.LastDay = UserSessionsInfo.LastUpdate.Date;
        if (UserSessionsInfo.LastDay >= Now.Date && UserSessionsInfo.LastDay - Now < WrongClock) return;
        UserSessionsInfo.LastDay = Now.Date;
        UserSessionsInfo.DaysInGameCountRx.Value = ++UserSessionsInfo.DaysInGameCount;
    }

    private void Update()
    {
        UserSessionsInfo.LastUpdate = Now;
        signals.Fire(UpdateSaveSignal.Defer);
    }
}
