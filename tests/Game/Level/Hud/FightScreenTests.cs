using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Effects.Visuals;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Hud;
using Brevane.Tarnwick.Tests.Enemies;
using Brevane.Tarnwick.Tests.Heroes;

namespace Brevane.Tarnwick.Tests.Hud;

public class FightScreenTests
{
    [Fact]
    public void On_a_touch_screen_one_thumb_walks_while_the_other_shoots_and_aims()
    {
        using var room = new HeroInRoom();
        var touch = room.Game.Input.Touch;
        var dummy = room.PutDummy(3, 0);
        touch.Press(1, new(200, 500));   // shows the controls for touch
        room.Game.Run(seconds: .1);
        touch.Release(1);
        room.Game.Run(seconds: .1);

        touch.Press(1, new(200, 500));
        room.Game.Step();
        touch.Move(1, new(200, 400));
        touch.Press(2, PlaceOf("ManualAttackButton"));
        room.Game.Run(seconds: .5);
        Assert.True(room.Place.Y > 1, $"The hero is at {room.Place}.");
        Assert.True(dummy.Read<Health>().Value < 1000);

        touch.Release(2);
        room.Game.Run(seconds: 1);
        var power = PlaceOf("AttackJoystick");
        touch.Press(3, power);
        room.Game.Step();
        touch.Move(3, power - new Vector2(80, 0));
        room.Game.Run(seconds: .2);
        Assert.Equal(-Vector2.UnitX, room.Hero.Forward);

        Vector2 PlaceOf(string button) => room.Game.Scene.Get<Element>(button).Frame.OnCanvas.Centre;
    }

    [Fact]
    public void A_second_finger_takes_nothing_from_the_first()
    {
        using var room = new HeroInRoom();
        var touch = room.Game.Input.Touch;
        touch.Press(1, new(640, 300));   // shows the controls for touch
        room.Game.Run(seconds: .1);
        touch.Release(1);
        room.Game.Run(seconds: .1);

        var shoot = room.Game.Scene.Get<Element>("ManualAttackButton").Frame.OnCanvas.Centre;
        touch.Press(1, new(200, 500));
        touch.Press(2, shoot);
        room.Game.Step();
        touch.Move(1, new(200, 400));
        room.Game.Step();
        touch.Press(3, new(100, 300));
        touch.Press(4, shoot);
        room.Game.Step();
        touch.Move(3, new(150, 300));
        room.Game.Step();
        touch.Release(3);
        touch.Release(4);
        room.Game.Run(seconds: .1);
        Assert.Equal((Vector2.UnitY, true), (room.Get<IMoveJoystickComponent>().Direction, room.Get<IManualAttackButton>().IsHeld));
    }

    [Theory]
    [InlineData(465.4f, "465 / 465")]
    [InlineData(200, "200 / 465")]
    [InlineData(.2f, "1 / 465")]
    [InlineData(-.2f, "0 / 465")]
    public void Nobody_has_more_health_than_all_of_it_and_who_lives_has_some(float health, string text)
    {
        using var room = new HeroInRoom();
        room.Hero.Entity.Set(new Health(465.4f) { Value = health });
        room.Game.Run(seconds: .1);
        room.Game.Draw(new() { Camera = new(default, new(1280, 720), 1) });   // which writes the texts
        Assert.Equal(text, room.Game.Scene.Get<Label>("healthText").Text);
    }

    [Fact]
    public void The_panel_of_a_boss_tells_what_it_suffers_from()
    {
        using var arena = new Arena();
        var suffering = arena.Spawn("enemy.golem.boss", new(0, 6)).EntityVfxManager.RootVfxContainer.Get<EffectIconContainer>();
        suffering.ChangeEffectCount("effect.burning", 2);
        arena.Game.Run(seconds: 1);   // he has landed
        var icon = Assert.Single(arena.Game.Scene.Get<Listing>("effects").SceneObject.Children).Get<Piece>();
        Assert.Equal(("icons/effect/burning", "2"), (icon["icon"], icon["amount"]));
        suffering.ChangeEffectCount("effect.burning", 0);
        arena.Game.Run(seconds: .1);
        Assert.Empty(arena.Game.Scene.Get<Listing>("effects").SceneObject.Children);
    }

    [Theory]
    [InlineData("softMoney", "enemy.rat", 4, true)]
    [InlineData("LevelBossHealth", "enemy.rat", 4, false)]
    [InlineData("LevelBossHealth", "enemy.golem.boss", 1, false)]   // while he comes, his name is to be read
    [InlineData("LevelBossHealth", "enemy.golem.boss", 4, true)]
    public void Whom_the_hero_has_to_see_is_seen_through_a_panel(string panel, string enemy, double age, bool isFaint)
    {
        using var arena = new Arena();
        var boss = (Enemy)arena.Spawn("enemy.golem.boss", new(0, -6));
        arena.Game.Run(seconds: 1);
        var stage = new Stage { Camera = new(default, new(1280, 720), 1) };
        var cover = arena.Game.Scene.Root.FindAllBelow<FadingPanel>().First(faint => faint.SceneObject.Name == panel).SceneObject.Get<Element>();
        var hidden = enemy == boss.EnemyId ? boss : (Enemy)arena.Spawn(enemy, new(6, 0));
        while ((age -= .1) > 0)
        {
            arena.Game.Draw(stage);
            hidden.SceneObject.Position = stage.Camera.Centre - new Vector2(0, .3f) +
                (cover.Frame.OnCanvas.Centre - stage.Canvas / 2) * new Vector2(1, -1) / stage.Camera.PixelsPerCell;
            arena.Game.Draw(stage);
            arena.Game.Run(seconds: .1);
        }
        Assert.Equal(isFaint, cover.Alpha < 1);
    }

    [Theory]
    [InlineData(MouseButton.Left, "ManualAttackButton")]
    [InlineData(MouseButton.Right, "AttackJoystick")]
    public void A_button_shakes_when_the_hero_cannot_do_what_the_mouse_asks_for(MouseButton pressed, string button)
    {
        using var room = new HeroInRoom();
        room.Get<IHeroSafeModeProvider>().SetSafeMode(true);
        room.Game.Run(seconds: .1);
        var control = room.Game.Scene.Get<Element>(button).SceneObject;
        Assert.Equal(Vector2.Zero, control.LocalPosition);
        room.Game.Press(pressed);
        room.Game.Run(seconds: .1);
        Assert.NotEqual(Vector2.Zero, control.LocalPosition);
    }
}
