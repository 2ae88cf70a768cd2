/*
 * Checks how InputDevices turns raw presses, tilts and mouse moves into what the game sees in a
 * step. Events are fed to a device first; for the pad and LastUsed, BeginStep then takes them in,
 * and EndStep closes the step before the next one is looked at. The tests share one set of
 * devices, made anew for each test.
 */
using Brevane.Engine.Input;

namespace Brevane.Engine.Tests.Input;

public class PressTests
{
    private readonly InputDevices _devices = new();

    [Fact]
    public void Two_short_presses_within_one_step_are_two()
    {
        // Both presses are over before the first look, so they have to be kept and handed out one
        // by one. The step between them reads as up, or the second could not count as a new press.
        for (var press = 0; press < 2; press++)
        {
            _devices.Keyboard.Press(Key.Space);
            _devices.Keyboard.Release(Key.Space);
        }
        foreach (var isDown in (bool[])[true, false, true, false, false])
        {
            Assert.Equal((isDown, isDown), (_devices.Keyboard.IsDown(Key.Space), _devices.Keyboard.WasPressed(Key.Space)));
            _devices.EndStep();
        }
    }

    [Fact]
    public void Whoever_plays_in_another_window_by_the_same_pad_does_nothing_here()
    {
        foreach (var isAway in (bool[])[false, true, false])
        {
            _devices.AreAway = isAway;
            _devices.Pad.Tilt(new(0, 1), default);
            Assert.Equal((!isAway, !isAway), Press());
            Assert.Equal(!isAway, _devices.Pad.LeftStick != default);
            // Released even while away, so that the press in the last round is a new one and not a
            // button still held.
            _devices.Pad.Release(PadButton.South);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]   // minimised: then no step passes meanwhile
    public void Whoever_comes_back_with_a_button_still_held_has_not_pressed_it_here(bool isSeen)
    {
        _devices.AreAway = true;
        // Press runs a whole step while the window is away; the other branch only reports the
        // button, and the first step comes after the return.
        if (isSeen) Press();
        else _devices.Pad.Press(PadButton.South);
        _devices.AreAway = false;
        // The button is reported as down again without a release in between, so it stays ignored
        // until it has been let go.
        Assert.Equal((false, false), Press());
        _devices.Pad.Release(PadButton.South);
        Assert.Equal((true, true), Press());
    }

    [Fact]
    public void What_was_used_last_decides()
    {
        // Both sticks are .25 from the centre, which is too little to count as use.
        _devices.Pad.Tilt(new(-.2f, .15f), new(0, .25f));   // worn sticks at rest
        _devices.BeginStep();
        Assert.Equal(DeviceKind.MouseAndKeys, _devices.LastUsed.Value);
        _devices.Pad.Tilt(new(.9f, 0), default);
        _devices.BeginStep();
        Assert.Equal(DeviceKind.Pad, _devices.LastUsed.Value);
        _devices.Pad.Tilt(default, default);
        // A move of 5 leaves the pad in charge; going on to 15 hands over to the mouse.
        _devices.Mouse.MoveTo(new(5, 0));          // only bumped
        _devices.BeginStep();
        Assert.Equal(DeviceKind.Pad, _devices.LastUsed.Value);
        _devices.Mouse.MoveTo(new(15, 0));
        _devices.BeginStep();
        Assert.Equal(DeviceKind.MouseAndKeys, _devices.LastUsed.Value);
    }

    /// <returns>Whether the button counts as pressed in this step, and as held.</returns>
    private (bool WasPressed, bool IsDown) Press()
    {
        _devices.Pad.Press(PadButton.South);
        _devices.BeginStep();
        var south = _devices.Pad[PadButton.South];
        _devices.EndStep();
        return (south.WasPressed, south.IsDown);
    }
}
