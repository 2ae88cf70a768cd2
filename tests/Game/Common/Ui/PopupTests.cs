/*
 * Exercises the popup system in a running game: order and closing, callbacks, buttons, keys and
 * layout. Configs go in through ForceShow or AddToShowQueue, and the results are read from
 * GetLastPopup or from the views below Shower. Time passes only as the tests step or run the game,
 * so the waits decide whether a press or a fade is still under way. Most tests share _game, while
 * those that expect faults build their own GameHost to catch or ignore the reports.
 */
using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Hud;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Ui;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Tests.Ui;

public sealed class PopupTests : IDisposable
{
    private readonly GameHost _game = new();
    private readonly IPopupSystem _popups;

    public PopupTests() => _popups = _game.Get<IPopupSystem>();

    private SceneObject Shower => _game.Scene.Get<PopupShower>().SceneObject;

    /// <summary>
    /// Searched anew on each use. A popup hidden by the one above it is not among them, which the
    /// tests on hiding rely on.
    /// </summary>
    private List<SimplePopup> Open => Shower.FindAllBelow<SimplePopup>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Queued_popups_come_one_after_the_other_once_nothing_else_is_open()
    {
        // A forced popup shows at once while the queue waits. Closing it brings up first, and
        // closing that brings up second.
        var (forced, first, second) = (new SimplePopupConfig(), new SimplePopupConfig(), new SimplePopupConfig());
        _popups.ForceShow(forced);
        _popups.AddToShowQueue(first);
        _popups.AddToShowQueue(second);
        Assert.Same(forced, _popups.GetLastPopup());
        _popups.Close(forced);
        Assert.Same(first, _popups.GetLastPopup());
        _popups.Close(new SimplePopupConfig());   // never shown
        Assert.Same(first, _popups.GetLastPopup());
        _popups.Close(first);
        _popups.Close(second);
        Assert.Null(_popups.GetLastPopup());
        Assert.False(Shower.IsActive);
    }

    [Fact]
    public void A_forced_popup_lies_above_and_hides_the_one_below_if_it_wants_to()
    {
        var (below, above) = (new SimplePopupConfig(), new SimplePopupConfig { HidePrevPopup = true, IsModal = false });
        _popups.ForceShow(below);
        _popups.ForceShow(above);
        Assert.Same(below, _popups.GetPrevPopup(above));
        Assert.Single(Open);
        // The upper popup is not modal, yet the pointer stays blocked while the other one is still
        // open below it.
        Assert.True(Shower.Get<Element>().Blocks);
        _popups.Close(above);
        // After this frame the one view left is that of the lower popup, shown again.
        _game.Step();
        Assert.Single(Open);
    }

    [Fact]
    public void What_has_closed_is_seen_for_a_moment_but_keeps_the_pointer_from_nothing()
    {
        var popup = new SimplePopupConfig { FillContent = true };
        _popups.ForceShow(popup);
        _game.Run(seconds: .5);
        var canvas = _game.Scene.Get<Canvas>();
        Assert.True(canvas.Covers(canvas.Size / 2));
        _popups.Close(popup);
        // One frame after closing, the popup no longer covers the middle of the canvas although it
        // is still drawn.
        _game.Step();
        Assert.False(canvas.Covers(canvas.Size / 2));
        // The number of things drawn stands for what can be seen: it has to fall within the next
        // .2 seconds.
        var fading = Drawn();
        _game.Run(seconds: .2);
        Assert.True(Drawn() < fading);
    }

    [Fact]
    public void A_popup_without_a_view_is_reported_and_does_not_stop_the_others()
    {
        var told = new List<Exception>();
        using var game = new GameHost(report: (_, fault) => told.Add(fault));
        var popups = game.Get<IPopupSystem>();
        // No view fits this config. The fault has to reach the report, and the queue has to go on
        // to the next popup instead of waiting for this one to close.
        popups.AddToShowQueue(new Strange());
        popups.AddToShowQueue<SimplePopupConfig>();
        Assert.Contains(told, fault => fault.Message.Contains(nameof(Strange)));
        Assert.IsType<SimplePopupConfig>(popups.GetLastPopup());
    }

    [Fact]
    public void A_popup_that_cannot_be_drawn_whole_can_still_be_closed()
    {
        // Faults are ignored here, since the odd element is expected to cause some. The button is
        // added after that element and must still answer to Esc.
        using var game = new GameHost(report: (_, _) => { });
        var popups = game.Get<IPopupSystem>();
        var config = new SimplePopupConfig();
        config.AddElement(new Odd()).AddGreenButton("ui.close", () => popups.Close(config));
        popups.ForceShow(config);
        game.Step();
        game.Press(Key.Escape);
        game.Run(.2);
        Assert.Null(popups.GetLastPopup());
    }

    [Fact]
    public void A_closing_popup_may_close_itself_again_and_one_may_close_as_it_opens()
    {
        var config = new SimplePopupConfig();
        var closed = 0;
        // Closes the popup while it is still being shown, and the close callback then closes it
        // once more. The count of 1 shows that the second Close does not call back again;
        // otherwise the two would call each other without end.
        config.OnShowCallback = () => _popups.Close(config);
        config.OnCloseCallback = () =>
        {
            closed++;
            _popups.Close(config);
        };
        _popups.ForceShow(new SimplePopupConfig());
        _popups.ForceShow(config);
        Assert.Equal(1, closed);
        // The popup below is the one left, so closing twice did not take it along.
        Assert.Single(Open);
    }

    [Fact]
    public void A_button_swells_and_then_does_what_it_is_for_also_during_a_pause()
    {
        // With the scene's time standing still, the swelling and the delayed press must run on a
        // time of their own.
        _game.Scene.Loop.TimeScale = 0;
        var pressed = 0;
        var config = new SimplePopupConfig();
        config.AddWhiteText("ui.popup.hubshop.buy.confirm").AddRow(row => row.AddGreyButton("ui.no").AddGreenButton("ui.yes", () => pressed++));
        _popups.ForceShow(config);
        _game.Run(.3);
        var buttons = Shower.FindAllBelow<IButtonPopupComponent>().Select(component => component.Button).ToList();
        // The grey button was given no action and cannot be pressed; the green one has one and
        // can.
        Assert.Equal([false, true], buttons.Select(button => button.IsInteractable));
        Click(buttons[1]);
        // The second click comes while the first is still swelling. Nothing has happened yet at
        // that point, and after .2 seconds the action has run once, not twice.
        Click(buttons[1]);
        Assert.Equal(0, pressed);
        _game.Run(.2);
        Assert.Equal(1, pressed);
        Assert.Equal(Vector2.One, buttons[1].SceneObject.LocalScale);
    }

    [Fact]
    public void A_click_never_goes_through_a_popup_to_the_one_below()
    {
        var (below, pressed) = (new SimplePopupConfig { FillContent = true }, 0);
        below.AddGreenButton("ui.yes", () => pressed++);
        _popups.ForceShow(below);
        _game.Run(.5);
        var button = Shower.FindAllBelow<IButtonPopupComponent>().Single().Button;
        var message = new SimplePopupConfig();
        message.AddWhiteText("ui.popup.hubshop.buy.confirm");
        _popups.ForceShow(message);
        // Clicks where the covered button lies, once just as the message opens and once when it
        // has been open for half a second. Neither may reach it.
        Click(button);
        _game.Run(.5);
        Click(button);
        _game.Run(.5);
        Assert.Equal(0, pressed);

        _popups.Close(message);
        _game.Run(.5);
        // The same click now works, which shows that the message alone kept it away before.
        Click(button);
        _game.Run(.5);
        Assert.Equal(1, pressed);
    }

    [Fact]
    public void Enter_alone_answers_one_question_after_the_other()
    {
        var (first, second, answers) = (new SimplePopupConfig(), new SimplePopupConfig(), 0);
        first.AddGreenButton("ui.yes", () => _popups.ForceShow(second));
        second.AddGreenButton("ui.yes", () => answers++);
        _popups.ForceShow(first);
        // The second Enter answers the first question, which opens the next, and the third answers
        // that one. The new popup therefore needs no extra press to show its focus.
        for (var times = 0; times < 3; times++)   // the first one only shows where the keys are
        {
            _game.Run(.5);
            _game.Press(Key.Enter);
            _game.Step();
            _game.Release(Key.Enter);
        }
        _game.Run(.5);
        Assert.Equal(1, answers);
    }

    [Fact]
    public void Esc_presses_the_only_button()
    {
        var config = new SimplePopupConfig();
        config.AddGreenButton("ui.close", () => _popups.Close(config));
        _popups.ForceShow(config);
        _game.Step();
        _game.Press(Key.Escape);
        // Long enough for the button to swell before its action closes the popup.
        _game.Run(.2);
        Assert.Null(_popups.GetLastPopup());
    }

    [Fact]
    public void The_panel_is_as_high_as_its_elements_and_texts_wrap_in_it()
    {
        // Without animation the panel has its final size after a single step.
        var config = new SimplePopupConfig { UseAnimation = false };
        config.AddWhiteText("One", isLocalizable: false).AddWhiteText(string.Join(' ', Enumerable.Repeat("word", 40)), isLocalizable: false);
        _popups.ForceShow(config);
        _game.Step();
        var panel = Shower.FindChild("_container")!.Get<Element>().Frame;
        var texts = Shower.FindAllBelow<ITextPopupComponent>().Select(text => ((SceneComponent)text).SceneObject.Get<Element>().Frame.OnCanvas).ToList();
        Assert.Equal(720, panel.Size.X);
        // Forty words have to wrap into several lines, so the second text is much higher than the
        // single line of the first.
        Assert.True(texts[1].Height > 2.5f * texts[0].Height);
        // The last text ends 44 above the lower edge of the panel, so the panel has grown with its
        // contents.
        Assert.Equal(panel.OnCanvas.Bottom - 44, texts[1].Bottom, .01f);
        Assert.Equal(360, panel.OnCanvas.Centre.Y, .01f);
    }

    [Fact]
    public void The_controls_of_a_fight_come_back_with_the_last_popup_that_hides_them()
    {
        var (first, second) = (new SimplePopupConfig { HideElements = true }, new SimplePopupConfig { HideElements = true });
        var controls = _game.Scene.Get<FightScreen>().SceneObject;
        _popups.ForceShow(first);
        _popups.ForceShow(second);
        Assert.False(controls.IsActive);
        _popups.Close(second);
        // One popup that hides the controls is still open, so closing the other must not bring
        // them back.
        Assert.False(controls.IsActive);
        _popups.Close(first);
        Assert.True(controls.IsActive);
    }

    [Fact]
    public void Icons_have_the_size_that_is_asked_for()
    {
        var config = new SimplePopupConfig();
        config.AddRoundButton("ui.label.sound", "sound-on", iconWidth: 60, iconHeight: 90)
            .AddElement(new AbilityIcon { SpriteAtlasPath = SimplePopupConstants.PopupButtonIcons, ImageName = "sound-on", PreferredSize = SimplePopupConstants.SizeOf(150, 120) });
        _popups.ForceShow(config);
        _game.Run(.5);
        // Sizes come out at two thirds of what is asked for: 60 by 90 becomes 40 by 60, and 150 by
        // 120 below becomes 100 by 80.
        Assert.Equal(new(40, 60), Shower.FindChild("_icon")!.Get<Element>().Frame.Size);
        var icon = Shower.FindAllBelow<Picture>().Single(picture => picture.SceneObject.Name == "image");
        Assert.Equal(new(100, 80), icon.Frame.Size);
        Assert.NotNull(icon.Sprite);
    }

    [Fact]
    public void The_length_of_frames_can_be_written_on_a_label()
    {
        var text = Shower.Create("Screens/03-hub/_scroll").FindChild("_act")!;
        text.Add<FPSDisplay>();
        // Keeps Shower active, as it is switched off while no popup is open, and the label hangs
        // below it.
        _popups.ForceShow(new SimplePopupConfig());
        _game.Run(2);
        _game.Draw(new() { Camera = new(default, new(1280, 720), 1) });
        // A frame lasts a sixtieth of a second, which is 16.7 milliseconds.
        Assert.Equal("16.7 ms (60 fps)", text.Get<Label>().Text);
    }

    [Fact]
    public void A_plain_bar_shows_its_part_at_once()
    {
        var part = Shower.Create("Screens/03-hub/_scroll");
        var line = part.FindChild("_progressLineTransform")!;
        // Named before the CanvasBar is added to its parent; the values set on that bar then show
        // on this line.
        line.Name = "_foregroundImage";
        var bar = line.Parent!.AddView<CanvasBar>();
        bar.SetValue(30, 120);
        Assert.Equal(.25f, line.Get<Bar>().Value);
        // A maximum of zero must give an empty bar and not the result of a division by zero.
        // Above, 30 of 120 gives .25.
        bar.SetValue(1, 0);
        Assert.Equal(0, line.Get<Bar>().Value);
    }

    [Fact]
    public void A_toast_closes_itself()
    {
        _popups.ForceShow(new ErrorPopupConfig("ui.popup.hero.notEnoughResources"));
        // The toast is still there after half a second and has gone after a whole one.
        _game.Run(.5);
        Assert.NotNull(_popups.GetLastPopup());
        _game.Run(.5);
        Assert.Null(_popups.GetLastPopup());
    }

    private int Drawn()
    {
        var stage = new Stage { Camera = new(default, new(1280, 720), 1) };
        _game.Draw(stage);
        return stage.Interface.Count;
    }

    private void Click(Button button) => _game.Click(button.Element.Frame.OnCanvas.Centre);

    private sealed class Odd : IPopupElement;

    private sealed class Strange : IPopupConfig
    {
        public bool IsModal => true;
    }
}
