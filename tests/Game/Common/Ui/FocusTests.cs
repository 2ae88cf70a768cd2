/*
 * Drives the settings screen by keyboard, mouse and pad, mostly through one OpenScreen, and checks
 * where the focus goes and which buttons it presses. The constructor subscribes to the buttons, so
 * a press adds the button's name to _clicked and a test can compare names in order. xUnit builds a
 * new instance per test, so the list starts empty and the window has just been open for half a
 * second. Open makes the canvas a window afresh, which lets a test put keys or a pad into some
 * state just before the window appears.
 */
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tests.Ui;

public sealed class FocusTests : IDisposable
{
    private readonly OpenScreen _screen = new("Screens/17-settings");
    private readonly List<string> _clicked = [];

    public FocusTests()
    {
        // The half second lets the opening moments pass; a test that is about those moments calls
        // Open again.
        Open();
        _screen.Game.Run(seconds: .5);
        foreach (var button in _screen.Root.FindAllBelow<Button>()) button.Clicked += () => _clicked.Add(button.SceneObject.Name);
    }

    public void Dispose() => _screen.Dispose();

    [Fact]
    public void Arrows_go_from_button_to_button_and_enter_presses()
    {
        _screen.Game.Tap(Key.Down);   // the first one only shows where the focus is
        Assert.True(_screen.Canvas.IsFocusShown);
        // Eight steps after the showing one end on _quitButton, and one Up from there is
        // _vkButton. Escape then adds _closeButton without an arrow having led there.
        for (var steps = 0; steps < 8; steps++) _screen.Game.Tap(Key.Down);
        _screen.Game.Tap(Key.Enter);
        _screen.Game.Tap(Key.Up);
        _screen.Game.Tap(Key.Enter);
        _screen.Game.Tap(Key.Escape);
        Assert.Equal(["_quitButton", "_vkButton", "_closeButton"], _clicked);
    }

    [Fact]
    public void An_arrow_to_the_left_does_not_lead_up()
    {
        using var hub = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });
        hub.Run(seconds: 1);
        // Brings up the focus first; MoveFocus then sets it on the gift, so the test does not
        // depend on the way there.
        hub.Tap(Key.Down);
        var (canvas, gift) = (hub.Scene.Get<Canvas>(), hub.Scene.Get<Button>("DailyBonusButton"));
        canvas.MoveFocus(gift);
        hub.Tap(Key.Left);   // the settings stand above it, with their middle more to the left
        Assert.Same(gift, canvas.Chosen);
    }

    [Fact]
    public void The_frame_goes_when_the_mouse_is_moved()
    {
        _screen.Game.Tap(Key.Down);
        _screen.Game.Point(new(300, 300));
        _screen.Game.Step();
        Assert.False(_screen.Canvas.IsFocusShown);
        _screen.Game.Tap(Key.Enter);   // shows it again, but presses nothing unseen
        Assert.Empty(_clicked);
    }

    [Fact]
    public void Whoever_holds_a_pad_sees_at_once_what_it_would_press()
    {
        // Nothing is chosen after a plain opening. With a pad button pressed just before, a choice
        // is there as soon as the window has had its first frame.
        Assert.Null(_screen.Canvas.Chosen);
        Open(before: () => _screen.Game.Input.Pad.Press(PadButton.Menu));
        Assert.NotNull(_screen.Canvas.Chosen);
    }

    [Fact]
    public void A_held_arrow_repeats_after_a_while()
    {
        _screen.Game.Tap(Key.Up);
        for (var steps = 0; steps < 8; steps++) _screen.Game.Tap(Key.Up);
        // Held for a whole second, Down has to give enough steps to come back to _quitButton,
        // where the other test arrives with eight taps.
        _screen.Game.Press(Key.Down);
        _screen.Game.Run(1);
        _screen.Game.Release(Key.Down);
        _screen.Game.Tap(Key.Enter);
        Assert.Equal(["_quitButton"], _clicked);
    }

    [Fact]
    public void Whoever_walks_as_a_window_opens_finds_the_first_choice_and_walks_on_from_it_anew()
    {
        _screen.Game.Tap(Key.Down);
        // The stick is tilted before the window opens and stays so for a second, which must not
        // move the choice. Only after a frame at rest does the same tilt count as a new step.
        Open(before: () => _screen.Game.Input.Pad.Tilt(new(0, -1), default));
        var first = _screen.Canvas.Chosen;
        Assert.NotNull(first);
        _screen.Game.Run(seconds: 1);
        Assert.Same(first, _screen.Canvas.Chosen);
        _screen.Game.Input.Pad.Tilt(default, default);
        _screen.Game.Step();
        _screen.Game.Input.Pad.Tilt(new(0, -1), default);
        _screen.Game.Step();
        Assert.NotSame(first, _screen.Canvas.Chosen);
    }

    [Fact]
    public void Whoever_dashes_as_a_window_opens_presses_nothing_in_it_before_he_has_seen_it()
    {
        _screen.Game.Tap(Key.Down);
        Open();
        // These four presses fall in the time just after opening and must be ignored; .2 seconds
        // later the same button presses exactly once.
        for (var dashes = 0; dashes < 4; dashes++) _screen.Game.Tap(PadButton.South, seconds: .1);
        Assert.Empty(_clicked);
        _screen.Game.Run(seconds: .2);
        _screen.Game.Tap(PadButton.South);
        Assert.Single(_clicked);
    }

    [Theory]
    [InlineData(PadButton.Menu, 1)]
    [InlineData(PadButton.North, 0)]   // he uses something, and a question comes up
    public void Whoever_has_called_a_window_can_answer_at_once(PadButton called, int answers)
    {
        // The pad button goes down while no window is open. After Menu the very next South counts
        // as an answer, after North it is still ignored.
        Open(before: () => _screen.Game.Input.Pad.Press(called));
        _screen.Game.Tap(PadButton.South);
        Assert.Equal(answers, _clicked.Count);
    }

    [Fact]
    public void Enter_begins_to_write_in_a_field_and_the_next_one_ends_it()
    {
        // With the screen's own children inactive, the new field is what the first Down finds. The
        // loop runs over a copy of the children.
        foreach (var child in _screen.Root.Children.ToArray()) child.IsActive = false;
        var input = _screen.Root.Create("Prefabs/UI/General/Popups/Simple/Elements/InputFields/SimpleInputField").GetBelow<TextInput>();
        _screen.Game.Step();
        var written = "";
        input.Edited += text => written = text;
        _screen.Game.Tap(Key.Down);
        _screen.Game.Tap(Key.Enter);
        Assert.True(input.IsEdited);
        _screen.Game.Input.Keyboard.Type('!');
        _screen.Game.Tap(Key.Enter);
        Assert.Equal((false, "!"), (input.IsEdited, written));
    }

    /// <param name="before">Done while the keys still belong to the world.</param>
    private void Open(Action? before = null)
    {
        // The order matters: input from before gets a frame of its own while the canvas is no
        // window, and the second frame lets the canvas take up the window. Without the first step,
        // both would arrive in the same frame.
        _screen.Canvas.IsWindow = false;
        before?.Invoke();
        _screen.Game.Step();
        _screen.Canvas.IsWindow = true;
        _screen.Game.Step();
    }
}
