using Brevane.Engine.Signals;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sessions;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Tests.Sessions;

public class UserSessionsProviderTests
{
    private readonly Clock _clock = new() { Now = new(2030, 1, 1, 22, 0, 0, TimeSpan.Zero) };
    private readonly UserSessionsProvider _sessions;

    public UserSessionsProviderTests()
    {
        var signals = new SignalBus();
        signals.Declare<UpdateSaveSignal>();
        _sessions = new(new UserSessionsSave(), signals, _clock);
    }

    private UserSessionsInfo Info => _sessions.UserSessionsInfo;

    [Fact]
    public void Time_counts_within_a_session_and_days_by_the_calendar()
    {
        _sessions.IncreaseSession();
        Assert.Equal((1u, 1, TimeSpan.Zero), (Info.SessionId, Info.DaysInGameCount, Info.TimeFromLastLogin));

        Play(minutes: 180);   // past midnight
        Assert.Equal((2, TimeSpan.FromHours(3)), (Info.DaysInGameCount, Info.TimeInGame));

        _sessions.IncreaseMissionCount();
        Pass(minutes: 300);
        _sessions.IncreaseSession();
        Assert.Equal((2u, 2, 0u), (Info.SessionId, Info.DaysInGameCount, Info.SessionMissionsCount));
        Assert.Equal((TimeSpan.FromHours(5), TimeSpan.FromHours(3)), (Info.TimeFromLastLogin, Info.TimeInGame));
        Assert.Equal(0, _sessions.DaysFromInstall);
    }

    [Fact]
    public void Only_play_counts_as_play_and_time_from_the_year_1_is_forgotten()
    {
        _sessions.IncreaseAll();   // a message was open before the session began
        _sessions.IncreaseSession();
        Pass(minutes: 600);        // the machine slept
        _sessions.IncreaseAll();
        Assert.Equal(TimeSpan.Zero, Info.TimeInGame);

        Info.TimeInGame = Info.InstallTime - DateTime.MinValue + TimeSpan.FromHours(7);
        _sessions.OnSaveLoaded(success: true);
        Assert.Equal(TimeSpan.FromHours(7), Info.TimeInGame);
    }

    private void Play(int minutes)
    {
        for (; minutes > 0; minutes--)
        {
            Pass(minutes: 1);
            _sessions.IncreaseAll();
        }
    }

    private void Pass(int minutes) => _clock.Now += TimeSpan.FromMinutes(minutes);
}
