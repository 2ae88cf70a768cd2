using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Attacks;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Tests.Heroes;

/// <summary>Counts in steps how fast the hero answers. There are 60 in a second.</summary>
public class HeroFeelTests
{
    private const float Speed = 4.9f / 60;

    [Fact]
    public void A_key_moves_the_hero_in_the_next_step_and_stops_it_in_the_one_after_its_release()
    {
        using var room = new HeroInRoom();
        room.Game.Press(Key.D);
        room.Game.Step();
        Assert.Equal(Speed, room.Place.X, .001f);
        room.Game.Release(Key.D);
        room.Game.Step();
        room.Game.Step();
        Assert.Equal(Speed, room.Place.X, .001f);
    }

    [Theory]
    [InlineData(Key.D, Key.W, 9.7f, 9.7f)]
    [InlineData(Key.Left, Key.Down, -9.7f, -9.7f)]
    public void The_hero_slides_along_walls(Key across, Key along, float x, float y)
    {
        using var room = new HeroInRoom();
        room.Game.Press(across);
        room.Game.Press(along);
        room.Game.Run(seconds: 4);
        Assert.Equal(x, room.Place.X, .01f);
        Assert.Equal(y, room.Place.Y, .01f);
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(-2, 3)]
    [InlineData(0, -3)]
    public void Shots_leave_the_tip_of_the_weapon_and_hit_whom_the_hero_looks_at(float x, float y)
    {
        using var room = new HeroInRoom();
        var dummy = room.PutDummy(x, y);
        room.Game.Run(seconds: .1);
        Assert.Equal(Vector2.Normalize(new(x, y)), room.Hero.Forward);
        room.Game.Press(MouseButton.Left);
        var steps = 0;
        while (room.Shots.Length == 0 && steps < 60)
        {
            room.Game.Step();
            steps++;
        }
        Assert.InRange(steps, 1, 7);
        var tip = room.Hero.Figure.Muzzle - new Vector2(0, .45f);
        Assert.All(room.Shots, shot => Assert.InRange(Vector2.Distance(shot.Read<AmmoSpawnPosition>().Position, tip), 0, .2f));
        room.Game.Run(seconds: 1);
        Assert.True(dummy.Read<Health>().Value < 1000);
    }

    [Fact]
    public void A_shot_is_heard_and_flashes_in_its_own_step_and_its_hit_is_heard_too()
    {
        using var room = new HeroInRoom();
        room.PutDummy(3, 0);
        room.Game.Press(MouseButton.Left);
        while (room.Game.Scene.Root.FindBelow<ShotFigure>() is null)
        {
            Assert.Empty(room.Sounds.Played);
            room.Game.Step();
        }
        Assert.Equal(["ArrowOut"], room.Sounds.Played);
        Assert.True(room.Game.Scene.Get<Bursts>().IsSeen("shot.flash"));
        room.Game.Run(seconds: .3);
        Assert.Contains("ArrowHit", room.Sounds.Played);
    }

    [Fact]
    public void The_hero_attacks_as_fast_as_its_attack_speed_allows_while_the_button_is_held()
    {
        using var room = new HeroInRoom();
        room.PutDummy(3, 0);
        var attacks = 0;
        room.Hero.Figure.Arms.Reached += name => attacks += name == "OnAttackEvent" ? 1 : 0;
        room.Game.Press(MouseButton.Left);
        room.Game.Run(seconds: 2.9);
        Assert.Equal(5, attacks);   // one at once, and one every two thirds of a second
        room.Game.Release(MouseButton.Left);
        room.Game.Run(seconds: 1);
        Assert.Equal(5, attacks);
    }

    [Fact]
    public void A_click_a_little_before_the_next_attack_still_counts()
    {
        using var room = new HeroInRoom();
        var attacks = 0;
        room.Hero.Figure.Arms.Reached += name => attacks += name == "OnAttackEvent" ? 1 : 0;
        Click();
        room.Game.Run(seconds: .6);
        Click();
        room.Game.Run(seconds: .5);
        Assert.Equal(2, attacks);

        void Click()
        {
            room.Game.Press(MouseButton.Left);
            room.Game.Release(MouseButton.Left);
            room.Game.Step();
        }
    }

    [Fact]
    public void A_dash_begins_at_once_cannot_be_hurt_and_carries_the_hero_five_units()
    {
        using var room = new HeroInRoom();
        room.Game.Press(Key.Space);
        room.Game.Step();
        Assert.Equal(4 * Speed, room.Place.X, .01f);
        Assert.False(room.Hero.Entity.Has<CanReceiveDamage>());
        room.Game.Run(seconds: .5);
        Assert.InRange(room.Place.X, 4.8f, 5.3f);
        Assert.True(room.Hero.Entity.Has<CanReceiveDamage>());
        Assert.True(room.Hero.Entity.Has<CanAttackTag>());
        Assert.Equal(Vector2.Zero, room.Hero.SceneObject.Get<Body>().Collider.Velocity);
    }

    [Fact]
    public void A_dash_goes_where_the_key_leads_that_is_pressed_with_it()
    {
        using var room = new HeroInRoom();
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
        room.Game.Run(seconds: 2.93);
        var place = room.Place;
        Tap();
        Assert.Equal(place, room.Place);
        room.Game.Run(seconds: .5);
        Assert.InRange(room.Place.X - place.X, 4, 5.3f);

        void Tap()
        {
            room.Game.Press(Key.Space);
            room.Game.Release(Key.Space);
            room.Game.Step();
        }
    }

    [Fact]
    public void Between_fights_the_weapon_is_lowered_and_shoots_nobody()
    {
        using var room = new HeroInRoom();
        room.PutDummy(3, 0);
        room.Get<IHeroSafeModeProvider>().SetSafeMode(true);
        room.Game.Press(MouseButton.Left);
        room.Game.Press(Key.A);
        room.Game.Run(seconds: .5);
        Assert.Equal(-Vector2.UnitX, room.Hero.Forward);
        Assert.Empty(room.Shots);
        room.Get<IHeroSafeModeProvider>().SetSafeMode(false);
        room.Game.Run(seconds: .2);
        Assert.NotEmpty(room.Shots);
    }

    [Fact]
    public void A_pause_holds_a_dash_where_it_is_and_then_lets_it_end()
    {
        using var room = new HeroInRoom();
        room.Game.Press(Key.Space);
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
        room.Game.Run(seconds: 1);
        Assert.False(room.Hero.Entity.Has<CanReceiveDamage>());
        room.Game.Run(seconds: 2);
        Assert.True(room.Hero.Entity.Has<CanReceiveDamage>());
    }

    [Fact]
    public void A_hero_who_has_to_stand_to_attack_stands()
    {
        using var room = new HeroInRoom();
        room.Get<IPlayerMovementDataContainer>().IsPlayerStoppingDuringAttack = true;
        room.Game.Press(Key.D);
        room.Game.Press(MouseButton.Left);
        room.Game.Release(MouseButton.Left);
        room.Game.Run(seconds: .25);
        Assert.InRange(room.Place.X, 0, 2 * Speed);
        room.Game.Run(seconds: .5);
        Assert.InRange(room.Place.X, 1, 2.5f);
    }

    [Theory]
    [InlineData(HeroIdProvider.CrossbowmanBram)]
    [InlineData(HeroIdProvider.Selma)]
    public void A_power_attack_is_aimed_let_go_and_then_rests(string heroId)
    {
        using var room = new HeroInRoom(heroId);
        var dummies = new[] { room.PutDummy(2, 0), room.PutDummy(3.5f, 0) };
        var behind = room.PutDummy(-2, 0);
        room.Game.Input.Pad.Tilt(default, Vector2.UnitX);
        room.Game.Run(seconds: .3);
        Assert.Equal(Vector2.UnitX, room.Hero.Forward);
        room.Game.Input.Pad.Tilt(default, default);
        room.Game.Run(seconds: 1);
        Assert.All(dummies, dummy => Assert.True(dummy.Read<Health>().Value < 1000));
        Assert.Equal(1000, behind.Read<Health>().Value);
        Assert.False(room.Hero.Entity.Has<PlayerAutoAttackBlockTag>());
        Assert.False(room.Hero.Entity.Has<PlayerSkillAttackTag>());
        Assert.False(room.Hero.Entity.Has<AttackTag>());
    }

    [Theory]
    [InlineData(Key.J, "ArrowOut")]
    [InlineData(Key.K, "PowerArrowOut")]
    public void Whoever_has_no_mouse_attacks_by_keys(Key key, string sound)
    {
        using var room = new HeroInRoom();
        var dummy = room.PutDummy(0, 3);
        room.Game.Run(seconds: .2);
        room.Game.Press(key);
        room.Game.Run(seconds: .3);
        room.Game.Release(key);
        room.Game.Run(seconds: 1);
        Assert.Contains(sound, room.Sounds.Played);
        Assert.True(dummy.Read<Health>().Value < 1000);
    }

    [Theory]
    [InlineData(HeroIdProvider.CrossbowmanBram)]
    [InlineData(HeroIdProvider.Selma)]
    public void The_hero_looks_where_its_power_attack_goes_until_that_is_over(string heroId)
    {
        using var room = new HeroInRoom(heroId);
        room.PutDummy(3, 0);
        room.Hero.Entity.Add<PlayerAttackEndTag>();   // left by a dash that cut the one before short
        var power = room.Get<IAttackJoystickComponent>();
        power.Press();
        power.Aim(-Vector2.UnitX);
        power.Release();
        room.Game.Run(seconds: .25);
        Assert.Equal(-1, room.Hero.Forward.X);
        Assert.True(room.Hero.Entity.Has<PlayerSkillAttackTag>());
        room.Game.Run(seconds: .25);
        Assert.Equal(1, room.Hero.Forward.X);
        Assert.False(room.Hero.Entity.Has<PlayerSkillAttackTag>());
    }

    [Fact]
    public void A_held_attack_goes_on_as_soon_as_the_power_attack_is_over()
    {
        using var room = new HeroInRoom();
        room.Game.Press(MouseButton.Left);
        room.Game.Press(MouseButton.Right);
        room.Game.Run(seconds: 1);
        room.Game.Release(MouseButton.Right);
        room.Game.Run(seconds: .4);
        Assert.True(room.Hero.Entity.Has<ManualAttackTriggerTag>());
    }

    [Fact]
    public void The_hero_does_not_aim_at_its_own_power_arrows()
    {
        using var room = new HeroInRoom();
        room.Game.Input.Pad.Tilt(default, Vector2.UnitX);
        room.Game.Step();
        room.Game.Input.Pad.Tilt(default, default);
        for (var step = 0; step < 20; step++)
        {
            room.Game.Step();
            Assert.False(room.Hero.IsAttackRadius.Value);
        }
        Assert.Contains("PowerArrowOut", room.Sounds.Played);
    }

    [Fact]
    public void Whoever_goes_away_from_an_enemy_walks_backwards_but_not_with_a_lowered_weapon()
    {
        using var room = new HeroInRoom();
        room.PutDummy(2, 0);
        room.Game.Press(Key.A);
        room.Game.Run(seconds: .1);
        Assert.True(room.Hero.Figure.Body["SpeedMultiplier"] < 0);
        room.Get<IHeroSafeModeProvider>().SetSafeMode(true);
        room.Game.Run(seconds: .1);
        Assert.True(room.Hero.Figure.Body["SpeedMultiplier"] > 0);
    }

    [Fact]
    public void A_dash_interrupts_the_aim_of_whoever_holds_on()
    {
        using var room = new HeroInRoom();
        var attack = room.Get<IAttackJoystickComponent>();
        room.Game.Input.Pad.Tilt(default, Vector2.UnitY);
        room.Game.Run(seconds: .2);
        room.Game.Press(Key.Space);
        room.Game.Run(seconds: .1);
        Assert.False(attack.IsDragRx.CurrentValue);
        room.Game.Run(seconds: .3);
        Assert.True(attack.IsDragRx.CurrentValue);
        Assert.True(room.Hero.Entity.Has<PlayerAutoAttackBlockTag>());
        room.Game.Input.Pad.Tilt(default, default);
        room.Game.Step();
        Assert.Contains("PowerArrowOut", room.Sounds.Played);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_pause_and_death_take_the_aim_of_the_power_attack_away(bool byPause)
    {
        using var room = new HeroInRoom();
        room.Game.Input.Pad.Tilt(default, Vector2.UnitX);
        room.Game.Run(seconds: .2);
        Assert.True(room.Get<IAttackJoystickComponent>().IsDragRx.CurrentValue);
        if (byPause) room.Get<IPauseService>().PauseGame();
        else room.Hero.Entity.Append(new Damage(1_000_000, DamageType.Base));
        room.Game.Run(seconds: .1);
        Assert.False(room.Get<IAttackJoystickComponent>().IsDragRx.CurrentValue);
        room.Game.Input.Pad.Tilt(default, default);
        room.Get<IPauseService>().ResumeGame();
        room.Game.Run(seconds: .1);
        Assert.DoesNotContain("PowerArrowOut", room.Sounds.Played);
    }

    [Fact]
    public void The_shortest_tap_of_the_power_attack_goes_where_it_pointed()
    {
        using var room = new HeroInRoom();
        room.PutDummy(3, 0);
        var aimed = room.PutDummy(0, 3);
        room.Game.Input.Pad.Tilt(default, Vector2.UnitY);
        room.Game.Step();
        room.Game.Input.Pad.Tilt(default, default);
        room.Game.Run(seconds: .6);
        Assert.True(aimed.Read<Health>().Value < 1000);
    }
}
