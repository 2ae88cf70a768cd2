/*
 * Checks the hero's dash: its start, direction and length, his protection meanwhile, and how it
 * goes together with resting, pausing and resurrection. Each test has a HeroInRoom of its own,
 * presses keys and then runs the game for a set time. A key takes effect only when the game steps,
 * so keys pressed before the same step act together.
 */
using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Pausing;

namespace Brevane.Tarnwick.Tests.Heroes;

public class HeroDashTests
{
    [Fact]
    public void A_dash_begins_at_once_cannot_be_hurt_and_carries_the_hero_five_units()
    {
        using var room = new HeroInRoom();
        room.Game.Press(Key.Space);
        room.Game.Step();
        // He has moved after a single step. No direction key is held, and the dash goes to the
        // right.
        Assert.Equal(4 * HeroInRoom.Step, room.Place.X, .01f);
        Assert.False(room.Hero.Entity.Has<CanReceiveDamage>());
        room.Game.Run(seconds: .5);
        Assert.InRange(room.Place.X, 4.8f, 5.3f);
        Assert.Equal(4.9f, room.Hero.EndShiftPosition.X, .1f);
        // Protection must end with the dash, or he could not be hurt any more. Attacking must be
        // possible again, and no speed may be left to carry him on.
        Assert.True(room.Hero.Entity.Has<CanReceiveDamage>());
        Assert.True(room.Hero.Entity.Has<CanAttackTag>());
        Assert.Equal(Vector2.Zero, room.Hero.SceneObject.Get<Body>().Collider.Velocity);
    }

    [Fact]
    public void A_dash_goes_where_the_key_leads_that_is_pressed_with_it()
    {
        using var room = new HeroInRoom();
        // W is down before the step in which the dash begins; without it he would go along X, as
        // in the test above.
        room.Game.Press(Key.W);
        room.Game.Press(Key.Space);
        room.Game.Run(seconds: .2);
        Assert.Equal(0, room.Place.X, .01f);
        Assert.True(room.Place.Y > 3);
    }

    [Fact]
    public void A_dash_pressed_a_little_too_early_begins_as_soon_as_the_hero_has_rested()
    {
        using var room = new HeroInRoom();
        Tap();
        // Just short of the rest that a dash needs: the second tap does not move him at once, but
        // it is remembered and carried out when the rest is over.
        room.Game.Run(seconds: 2.93);
        var place = room.Place;
        Tap();
        Assert.Equal(place, room.Place);
        room.Game.Run(seconds: .5);
        // The lower bound is 4 because the remaining wait uses up part of the .5 seconds.
        Assert.InRange(room.Place.X - place.X, 4, 5.3f);

        void Tap()
        {
            // Pressed and let go before the step, so the dash must start from a press that is no
            // longer held.
            room.Game.Press(Key.Space);
            room.Game.Release(Key.Space);
            room.Game.Step();
        }
    }

    [Fact]
    public void A_pause_holds_a_dash_where_it_is_and_then_lets_it_end()
    {
        using var room = new HeroInRoom();
        room.Game.Press(Key.Space);
        // Stops in the middle of the dash. The 5 seconds of pause must not count as dash time, or
        // it would end short of 4.8.
        room.Game.Run(seconds: .1);
        var place = room.Place;
        room.Get<IPauseService>().PauseGame();
        room.Game.Run(seconds: 5);
        Assert.Equal(place, room.Place);
        room.Get<IPauseService>().ResumeGame();
        room.Game.Run(seconds: .5);
        Assert.InRange(room.Place.X, 4.8f, 5.3f);
        Assert.True(room.Hero.Entity.Has<CanReceiveDamage>());
    }

    [Fact]
    public void A_dash_does_not_take_the_protection_after_a_resurrection_away()
    {
        using var room = new HeroInRoom();
        room.Get<IPlayerEntityService>().Resurrect();
        room.Game.Press(Key.Space);
        // The dash is long over after 1 second, and its end would normally make him vulnerable.
        // The longer protection has to outlast it, and is gone after 3 seconds in all.
        room.Game.Run(seconds: 1);
        Assert.False(room.Hero.Entity.Has<CanReceiveDamage>());
        room.Game.Run(seconds: 2);
        Assert.True(room.Hero.Entity.Has<CanReceiveDamage>());
    }
}
