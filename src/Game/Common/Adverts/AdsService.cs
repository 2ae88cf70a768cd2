using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sessions;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Adverts;

/// <summary>
/// Shows adverts that pay the player. The game has no partner for them: the cook gives a tip instead, and that is all that players read of it.
/// There is one in each half hour of play, or they would win every mission. The marathon in the hub wins none, and has a rest of its own.
/// </summary>
internal interface IAdsService
{
    bool IsLoaded { get; }

    /// <summary>How long the player has still to play until there is one.</summary>
    TimeSpan TimeToNext { get; }

    /// <param name="callback">Told true at its end, and false at once if there is none. Who closes it early hears nothing.</param>
    /// <param name="source">Where it was offered, for the records.</param>
    /// <param name="pays">Key of the words on the button that ends it.</param>
    /// <param name="rests">Whether it keeps to the half hour of play: it waits for its end, and begins the next.</param>
    void ShowRewardedVideo(Action<bool> callback, string source, string pays = "ui.label.claim", bool rests = true);
}

internal sealed class AdsService(AdvertsSave save, IUserSessionsProvider sessions, Pages pages, AnalyticsLogger records, SignalBus signals) : IAdsService
{
    private static readonly TimeSpan Rest = TimeSpan.FromMinutes(30);

    public bool IsLoaded => TimeToNext == TimeSpan.Zero;

    public TimeSpan TimeToNext => save.NextAt - sessions.Played is var left && left > TimeSpan.Zero && left <= Rest ? left : TimeSpan.Zero;

    public void ShowRewardedVideo(Action<bool> callback, string source, string pays, bool rests)
    {
        if (rests && !IsLoaded)
        {
            callback(false);
            return;
        }
        records.AdStart(source);
        pages.Open<AdvertPage>(() => End(callback, source, rests), pays);
    }

    /// <summary>What it pays is kept together with the rest that follows.</summary>
    private void End(Action<bool> callback, string source, bool rests)
    {
        records.AdWatched(source);
        save.Watched++;
        if (rests) BeginRest();
        callback(true);
        signals.Fire(UpdateSaveSignal.Immediately);
    }

    private void BeginRest()
    {
        sessions.IncreaseAll();   // or the next start would know of less play than the rest was counted from
        save.NextAt = sessions.UserSessionsInfo.TimeInGame + Rest;
    }
}
