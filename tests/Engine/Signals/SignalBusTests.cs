/*
 * Checks the signal bus on a pair of buses, where the scene bus has the project bus as its parent.
 * Won is declared on the parent and Lost on the child, so the tests can tell what passes between
 * the two and what stays on one. Handlers write to _heard in the order they run, and exceptions
 * they throw end in _faults, which only the project bus is given.
 */
namespace Brevane.Engine.Signals.Tests;

public class SignalBusTests
{
    private readonly List<string> _heard = [];
    private readonly List<Exception> _faults = [];
    private readonly SignalBus _project;
    private readonly SignalBus _scene;

    public SignalBusTests()
    {
        _project = new SignalBus(report: _faults.Add);
        _project.Declare<Won>(nameof(Judge), nameof(Bank));
        _scene = new SignalBus(_project);
        _scene.Declare<Lost>();
    }

    [Fact]
    public void Those_named_in_the_declaration_hear_first_the_others_as_they_subscribed()
    {
        _scene.SubscribeRx<Won>(won => _heard.Add($"a {won.Prize}"));
        _scene.SubscribeRx<Won>(() => _heard.Add("b"));
        new Bank().Listen(_scene, _heard);
        new Judge().Listen(_project, _heard);

        // Subscribed in the order a, b, bank, judge and on two different buses, they still run
        // judge, bank, a, b: the declaration's names come first, whichever bus was used.
        _scene.Fire(new Won(5));

        Assert.Equal(["judge", "bank", "a 5", "b"], _heard);
    }

    [Fact]
    public void A_handler_that_fails_is_reported_and_the_others_hear()
    {
        _scene.SubscribeRx<Lost>(() => throw new TimeoutException());
        _scene.SubscribeRx<Lost>(() => _heard.Add("still here"));

        _scene.Fire(new Lost());

        // The scene bus has no report of its own, so this fault has come by way of its parent.
        Assert.IsType<TimeoutException>(Assert.Single(_faults));
        Assert.Single(_heard);
    }

    [Fact]
    public void Who_leaves_during_a_signal_hears_no_more_and_who_comes_waits_for_the_next()
    {
        // Declared ahead of its subscription because the first handler captures it; by the time a
        // signal is fired it is set.
        IDisposable? leaving = null;
        _scene.SubscribeRx<Lost>(() =>
        {
            leaving!.Dispose();
            _scene.SubscribeRx<Lost>(() => _heard.Add("new"));
        });
        leaving = _scene.SubscribeRx<Lost>(() => _heard.Add("gone"));

        _scene.Fire(new Lost());
        Assert.Empty(_heard);
        // This second signal adds yet another handler, which has to wait in turn, so "new" is
        // heard once and not twice.
        _scene.Fire(new Lost());
        Assert.Equal(["new"], _heard);
    }

    [Fact]
    public void A_scene_that_has_ended_hears_nothing_and_disturbs_nobody()
    {
        var subscription = _scene.SubscribeRx<Won>(() => _heard.Add("scene"));
        _project.SubscribeRx<Won>(() => _heard.Add("project"));
        _scene.Dispose();

        _project.Fire(new Won(1));
        // After its bus has ended, disposing a subscription, firing and subscribing must all pass
        // without an exception.
        subscription.Dispose();
        _scene.Fire(new Lost());
        _scene.SubscribeRx<Won>(() => _heard.Add("late"));
        _project.Fire(new Won(1));

        Assert.Equal(["project", "project"], _heard);
    }

    [Fact]
    public void A_subscription_by_type_ends_by_its_callback()
    {
        Action<object> listen = signal => _heard.Add(signal.GetType().Name);
        _scene.SubscribeRx(typeof(Lost), listen);
        _scene.Fire(new Lost());

        _scene.TryUnsubscribeSafe(typeof(Lost), listen);
        // Neither a callback already removed nor a type that was not declared makes this call
        // throw, unlike Fire and SubscribeRx.
        _scene.TryUnsubscribeSafe(typeof(Lost), listen);
        _scene.TryUnsubscribeSafe(typeof(string), listen);
        _scene.Fire(new Lost());

        Assert.Equal(["Lost"], _heard);
    }

    [Fact]
    public void A_signal_exists_only_where_it_is_declared()
    {
        // Lost is declared on the child only, and the parent does not see it.
        var fault = Assert.Throws<InvalidOperationException>(() => _project.SubscribeRx<Lost>(() => { }));
        Assert.Equal("Lost is not declared on this bus, but SignalBusTests listens to it.", fault.Message);
        Assert.Throws<InvalidOperationException>(() => _scene.Fire("undeclared"));
    }

    private sealed record Won(int Prize);

    private sealed record Lost;

    private sealed class Judge
    {
        /// <summary>
        /// The handler is a lambda that captures the list and not the Judge, yet the bus must
        /// recognise it by the class name given in the declaration. Bank covers the other case, a
        /// method of its own.
        /// </summary>
        public void Listen(SignalBus signals, List<string> heard) => signals.SubscribeRx<Won>(() => heard.Add("judge"));
    }

    private sealed class Bank
    {
        private List<string> _heard = [];

        public void Listen(SignalBus signals, List<string> heard)
        {
            _heard = heard;
            signals.SubscribeRx<Won>(OnWon);
        }

        private void OnWon(Won won) => _heard.Add("bank");
    }
}
