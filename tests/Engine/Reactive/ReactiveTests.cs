/*
 * Checks the order and number of notifications from Rx, ReactiveList and ReactiveMap. Subscribers
 * write to a shared log while values and collections change, and the whole log is then compared,
 * so a notification too many fails as surely as a missing one.
 */
using R3;

namespace Brevane.Engine.Reactive.Tests;

public class ReactiveTests
{
    private readonly List<string> _log = [];

    [Fact]
    public void All_subscribers_end_on_the_newest_value_when_one_of_them_sets_it()
    {
        var health = new Rx<int>(3);
        health.Subscribe(value => health.Value = Math.Max(value, 1));
        health.Subscribe(value => _log.Add($"{value}"));

        health.Value = 2;
        health.Value = 2;
        health.Value = 0;
        health.ForceNotify();

        // The 3 comes on subscribing, and the second 2 is silent. On 0 the first subscriber sets
        // 1, yet the second still hears 0 and then 1; ForceNotify repeats the 1.
        Assert.Equal(["3", "2", "0", "1", "1"], _log);
    }

    [Fact]
    public void A_list_tells_what_came_and_went_and_how_many_are_left()
    {
        var worn = new ReactiveList<string>();
        worn.Added.Subscribe(item => _log.Add($"+{item}"));
        worn.Removed.Subscribe(item => _log.Add($"-{item}"));
        worn.CountRx.Subscribe(count => _log.Add($"{count}"));

        worn.Add("hat");
        worn.Add("boots");
        worn[0] = "crown";
        worn.Remove("hat");
        worn.Clear();

        // Replacing an item tells of both but not of the unchanged count. Removing the hat that is
        // gone is silent, and Clear reports the items singly but the count once.
        Assert.Equal(["0", "+hat", "1", "+boots", "2", "-hat", "+crown", "-crown", "-boots", "0"], _log);
    }

    [Fact]
    public void A_map_tells_of_new_keys_only()
    {
        var rooms = new ReactiveMap<int, string>();
        rooms.Added.Subscribe(room => _log.Add($"{room.Key} {room.Value}"));

        rooms[7] = "kitchen";
        rooms[7] = "cellar";
        rooms[8] = "hall";

        Assert.Equal(["7 kitchen", "8 hall"], _log);
        // The replacement was not announced, but it was stored.
        Assert.Equal("cellar", rooms[7]);
    }
}
