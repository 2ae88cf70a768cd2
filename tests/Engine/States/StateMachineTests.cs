/*
 * Checks in which order a state machine handles triggers fired while a state is being entered. The
 * machine runs in a circle, Calm to Alert to Angry and back; its callbacks write to _log, and each
 * test puts its own step into _onEntry.
 */
namespace Brevane.Engine.States.Tests;

public class StateMachineTests
{
    private readonly List<string> _log = [];
    private readonly StateMachine<Mood, Event> _enemy;
    private Action<Mood> _onEntry = _ => { };

    public StateMachineTests() => _enemy = new(
        Mood.Calm,
        [(Mood.Calm, Event.Noise, Mood.Alert), (Mood.Alert, Event.Sight, Mood.Angry), (Mood.Angry, Event.Silence, Mood.Calm)],
        onEntry: transition => Enter(transition.Destination),
        onExit: transition => _log.Add($"leaves {transition.Source}"));

    [Fact]
    public void A_trigger_fired_on_entry_waits_until_the_entry_is_over()
    {
        _onEntry = mood => Follow(mood, Mood.Alert, Event.Sight);

        // Calm has no way out by Silence, so this leaves no line in the log.
        _enemy.Fire(Event.Silence);
        _enemy.Fire(Event.Noise);

        Assert.Equal(["leaves Calm", "enters Alert", "is Alert", "leaves Alert", "enters Angry", "is Angry"], _log);
    }

    [Fact]
    public void A_faulty_entry_does_not_hold_up_the_trigger_that_waits()
    {
        _onEntry = mood =>
        {
            Follow(mood, Mood.Alert, Event.Sight);
            // Sight has already been fired when this throws, so the caller gets the exception and
            // the machine still goes on to Angry.
            if (mood == Mood.Alert) throw new TimeoutException();
        };

        Assert.Throws<TimeoutException>(() => _enemy.Fire(Event.Noise));

        Assert.Equal(Mood.Angry, _enemy.State);
    }

    private void Enter(Mood mood)
    {
        _log.Add($"enters {mood}");
        _onEntry(mood);
        // Written after the hook, so a trigger handled at once inside it would put "leaves Alert"
        // before "is Alert".
        _log.Add($"is {mood}");
    }

    private void Follow(Mood mood, Mood when, Event next)
    {
        if (mood == when) _enemy.Fire(next);
    }

    private enum Mood { Calm, Alert, Angry }

    private enum Event { Noise, Sight, Silence }
}
