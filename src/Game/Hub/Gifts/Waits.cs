namespace Brevane.Tarnwick.Gifts;

/// <summary>How long something rests that comes again.</summary>
internal static class Waits
{
    /// <summary>A clock that is set back a little gives nothing twice. If it was far ahead, nobody waits until it is that late.</summary>
    public static TimeSpan LeftOf(this TimeProvider clock, TimeSpan rest, DateTime since)
    {
        var passed = clock.GetUtcNow().UtcDateTime - since;
        return passed >= rest || passed < -rest ? TimeSpan.Zero : passed < TimeSpan.Zero ? rest : rest - passed;
    }

    public static TimeSpan Longer(TimeSpan one, TimeSpan other) => one > other ? one : other;
}
