using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Shots;
using Brevane.Tarnwick.Vfx;

namespace Brevane.Tarnwick.Tests.Heroes;

/// <summary>Counts in steps how fast the hero answers. There are 60 in a second.</summary>
public class HeroFeelTests
{
    [Fact]
    public void A_key_moves_the_hero_in_the_next_step_and_stops_it_in_the_one_after_its_release()
    {
        using var room = new HeroInRoom();
        room.Game.Press(Key.D);
        room.Game.Step();
        Assert.Equal(HeroInRoom.Step, room.Place.X, .001f);
        room.Game.Release(Key.D);
        room.Game.Step();
        room.Game.Step();
        Assert.Equal(HeroInRoom.Step, room.Place.X, .001f);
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
        var heard = room.Sounds.Played.Where(sound => sound != "PopupOpen");   // a new player's hints
        room.PutDummy(3, 0);
        room.Game.Press(MouseButton.Left);
        while (room.Game.Scene.Root.FindBelow<ShotFigure>() is null)
        {
            Assert.Empty(heard);
            room.Game.Step();
        }
        Assert.Equal(["ArrowOut"], heard);
        Assert.True(room.Game.Scene.Get<Bursts>().IsSeen("shot.flash"));
        room.Game.Run(seconds: .3);
        Assert.Contains("ArrowHit", room.Sounds.Played);
    }

    [Fact]
    public void A_clip_that_tells_only_the_moment_of_the_blow_shoots_too()
    {
        using var room = new HeroInRoom();
        room.Hero.SceneObject.Get<CharacterAnimationEventHandler>().Attack();
        room.Game.Step();
        Assert.NotEmpty(room.Shots);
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
    public void A_hero_who_has_to_stand_to_attack_stands()
    {
        using var room = new HeroInRoom();
        room.Get<IPlayerMovementDataContainer>().IsPlayerStoppingDuringAttack = true;
        room.Game.Press(Key.D);
        room.Game.Press(MouseButton.Left);
        room.Game.Release(MouseButton.Left);
        room.Game.Run(seconds: .25);
        Assert.InRange(room.Place.X, 0, 2 * HeroInRoom.Step);
        room.Game.Run(seconds: .5);
        Assert.InRange(room.Place.X, 1, 2.5f);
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

    [Fact]
    public void What_the_hero_cannot_do_yet_and_that_he_may_soon_die_is_heard()
    {
        using var room = new HeroInRoom();
        for (var dashes = 0; dashes < 2; dashes++)
        {
            room.Game.Press(Key.Space);
            room.Game.Run(seconds: .2);
            room.Game.Release(Key.Space);
        }
        Assert.Equal(1, Times("NotReady"));
        var health = room.Hero.Entity.Read<Health>();
        room.Hero.Entity.Set(health with { Value = health.Max * .2f });
        room.Game.Run(seconds: 3);
        Assert.Equal(3, Times("HeartBeat"));
        room.Hero.Entity.Set(health);
        room.Game.Run(seconds: 2);
        Assert.Equal(3, Times("HeartBeat"));

        int Times(string sound) => room.Sounds.Played.Count(played => played == sound);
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
}
