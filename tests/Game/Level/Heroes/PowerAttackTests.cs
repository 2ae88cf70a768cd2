using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Pausing;

namespace Brevane.Tarnwick.Tests.Heroes;

public class PowerAttackTests
{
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
