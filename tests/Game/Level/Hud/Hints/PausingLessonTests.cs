/*
 * Checks the pause that the shooting lesson puts on a fight when the first enemy comes within
 * reach. Begin sets up a hero who has already learned to walk, and BeginLesson adds an enemy
 * beside him and waits until the fight stands still. From there the tests look at what ends the
 * pause: a shot, a new step, the time limit or the pause menu. The pause and the hint are checked
 * apart, because the hint may outlast the pause.
 */
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Hints;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Tests.Heroes;
using Brevane.Tarnwick.Tutorials;

namespace Brevane.Tarnwick.Tests.Hints;

/// <summary>The first enemy that comes within reach.</summary>
public class PausingLessonTests
{
    [Theory]
    [InlineData("mouse")]
    [InlineData("key")]
    [InlineData("pad")]
    [InlineData("button on the screen")]
    public void A_fight_waits_for_the_first_shot_and_goes_on_with_it(string device)
    {
        using var room = BeginLesson();
        var attacks = 0;
        // Other events of the figure's animation arrive here too, so only the attack itself is
        // counted.
        room.Hero.Figure.Arms.Reached += name => attacks += name == "OnAttackEvent" ? 1 : 0;
        room.Game.Run(seconds: 3);
        Assert.True(IsPaused(room));
        Tap(room, device);
        Assert.False(IsPaused(room));
        Assert.True(room.Get<ITutorialsSaveProvider>().IsCompleted(TutorialIdConstants.ManualAttack));
        room.Game.Run(seconds: 2);
        // The press that ends the pause is also the first shot. Had the hero attacked during the
        // three seconds before, or had the press counted twice, there would be more than one.
        Assert.Equal(1, attacks);
    }

    [Fact]
    public void A_fight_waits_only_once_there_is_an_enemy_to_be_seen()
    {
        using var room = Begin();
        var enemy = room.PutDummy(0, -5);   // within reach, but below the window
        room.Game.Run(seconds: 1.5);
        Assert.NotNull(room.Get<HintBoard>().Shown.Value);
        Assert.False(IsPaused(room));
        // The enemy stays within reach and is only moved up into the window, so being seen is the
        // one thing that changes.
        enemy.Write<Position>().Value = new(0, -1.5f);
        room.Game.Run(seconds: 1.5);
        Assert.True(IsPaused(room));
    }

    [Fact]
    public void Who_walks_on_anew_is_not_held_up()
    {
        using var room = Begin();
        // The key goes down before the enemy is there. Holding it on and letting it go both leave
        // the pause alone, and only a new press ends it.
        room.Game.Press(Key.D);
        room.PutDummy(3, 0);
        room.Game.Run(seconds: 2);
        Assert.True(IsPaused(room));   // he has held the key since before
        room.Game.Release(Key.D);
        room.Game.Run(seconds: .1);
        Assert.True(IsPaused(room));
        room.Game.Press(Key.D);
        room.Game.Run(seconds: .1);
        Assert.False(IsPaused(room));
        // Walking frees the player but does not teach the shot, so the hint stays.
        Assert.NotNull(room.Get<HintBoard>().Shown.Value);
    }

    [Fact]
    public void Nor_is_a_thumb_that_comes_anew()
    {
        using var room = Begin();
        var touch = room.Game.Input.Touch;
        touch.Press(0, new(150, 560));
        room.Game.Run(seconds: .1);
        // The thumb is already pulled 40 to the right when the enemy appears, which is the touch
        // counterpart of a key held down.
        touch.Move(0, new(190, 560));
        room.PutDummy(3, 0);
        room.Game.Run(seconds: 2);
        Assert.True(IsPaused(room));   // it has been there since before
        touch.Release(0);
        room.Game.Run(seconds: .1);
        // Putting the thumb down anew is not yet a step. The pause ends with the pull of 60 that
        // follows.
        touch.Press(0, new(200, 500));
        room.Game.Run(seconds: .1);
        Assert.True(IsPaused(room));
        touch.Move(0, new(200, 440));
        room.Game.Run(seconds: .1);
        Assert.False(IsPaused(room));
        // The pull went towards a smaller y on the screen, which is up, and up in the room is a
        // larger y.
        Assert.True(room.Hero.Position.Y > 0);
    }

    [Fact]
    public void A_new_hint_is_heard_once_on_every_device()
    {
        using var room = BeginLesson();
        // The change of device comes after the hint has been heard, and showing it for the other
        // device must not play the sound again.
        room.Game.Input.LastUsed.Value = DeviceKind.Pad;
        room.Game.Run(seconds: 1);
        Assert.Single(room.Sounds.Played, sound => sound == "PopupOpen");
    }

    [Fact]
    public void A_fight_does_not_wait_for_ever()
    {
        using var room = BeginLesson();
        // The pause ends by itself after its longest time, but the lesson is not learned by that
        // and its hint remains.
        room.Game.Run(seconds: ManualAttackTutorObserver.LongestPause + 1);
        Assert.False(IsPaused(room));
        Assert.NotNull(room.Get<HintBoard>().Shown.Value);
    }

    [Fact]
    public void The_pause_menu_stays_in_charge_of_a_fight_that_waits()
    {
        using var room = BeginLesson();
        room.Get<IPausePopupPresenter>().Show();
        // Under the open menu neither the lesson's time limit nor an attack key may set the fight
        // going. Only the menu's own button does, and it leaves no pause of the lesson behind.
        room.Game.Run(seconds: ManualAttackTutorObserver.LongestPause + 1);
        room.Game.Press(Key.J);
        room.Game.Run(seconds: .1);
        room.Game.Release(Key.J);
        Assert.True(IsPaused(room));
        room.Game.Scene.Root.FindChild("_continueButton")!.Get<Button>().Click();
        room.Game.Run(seconds: .5);
        Assert.False(IsPaused(room));
    }

    /// <summary>
    /// The walking lesson is completed beforehand, as it would otherwise stand in front of the one
    /// tested here.
    /// </summary>
    private static HeroInRoom Begin()
    {
        var room = new HeroInRoom();
        room.Get<ITutorialsSaveProvider>().CompleteTutorial(TutorialIdConstants.Move);
        return room;
    }

    /// <summary>
    /// Returns only once the fight is paused, so a test that builds on it fails here if the lesson
    /// did not begin.
    /// </summary>
    private static HeroInRoom BeginLesson()
    {
        var room = Begin();
        room.PutDummy(3, 0);
        room.Game.Run(seconds: 1.5);
        Assert.True(IsPaused(room));
        return room;
    }

    /// <summary>
    /// Presses the attack on one device and lets go a moment later. Whichever was pressed, all of
    /// them are released, so no input is held over into the rest of the test. A name that is not
    /// listed falls to the button on the screen.
    /// </summary>
    private static void Tap(HeroInRoom room, string device)
    {
        var game = room.Game;
        switch (device)
        {
            case "mouse": game.Press(MouseButton.Left); break;
            case "key": game.Press(Key.J); break;
            case "pad": game.Input.Pad.Press(PadButton.RightTrigger); break;
            default: room.Get<IManualAttackButton>().Press(); break;
        }
        game.Run(seconds: .05);
        game.Release(MouseButton.Left);
        game.Release(Key.J);
        game.Input.Pad.Release(PadButton.RightTrigger);
        room.Get<IManualAttackButton>().Release();
    }

    private static bool IsPaused(HeroInRoom room) => room.Get<IPauseService>().IsPaused.Value;
}
