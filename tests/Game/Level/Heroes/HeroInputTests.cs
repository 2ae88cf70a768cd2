using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Runs;

namespace Brevane.Tarnwick.Tests.Heroes;

/// <summary>A click on a button presses it, and leaves the fight to all other devices.</summary>
public class HeroInputTests
{
    [Theory]
    [InlineData("key")]
    [InlineData("pad")]
    [InlineData("pad east")]
    [InlineData("mouse")]
    public void After_a_click_on_a_button_each_device_attacks_and_not_before(string device)
    {
        using var room = new HeroInRoom();
        var attacks = 0;
        room.Hero.Figure.Arms.Reached += name => attacks += name == "OnAttackEvent" ? 1 : 0;
        room.Get<IPausePopupPresenter>().Show();
        room.Game.Run(seconds: 1);
        PointAt(room, "_continueButton");
        room.Game.Press(MouseButton.Left);
        room.Game.Run(seconds: .1);
        room.Game.Release(MouseButton.Left);
        room.Game.Run(seconds: 1);
        Assert.Equal(0, attacks);

        room.Game.Point(new(640, 300));
        Press(room, device);
        room.Game.Run(seconds: 1);
        Assert.InRange(attacks, 1, 2);
    }

    [Fact]
    public void The_button_that_leads_out_of_the_pause_attacks_only_when_pressed_again()
    {
        using var room = new HeroInRoom();
        room.Get<IPausePopupPresenter>().Show();
        room.Game.Run(seconds: 1);
        Press(room, "pad east");
        room.Game.Await(() => !room.Get<IPauseService>().IsPaused.Value, atMost: 1);
        room.Game.Run(seconds: .1);
        Assert.False(room.Get<IManualAttackButton>().IsHeld);
        room.Game.Input.Pad.Release(PadButton.East);
        Press(room, "pad east");
        room.Game.Step();
        Assert.True(room.Get<IManualAttackButton>().IsHeld);
    }

    [Theory]
    [InlineData("key")]
    [InlineData("pad")]
    public void While_the_mouse_holds_a_button_the_others_attack(string device)
    {
        using var room = new HeroInRoom();
        room.Game.Run(seconds: .1);
        PointAt(room, "ShiftAbilityButton");
        room.Game.Press(MouseButton.Left);
        for (var steps = 0; steps < 6; steps++)
        {
            room.Game.Step();
            Assert.False(room.Get<IManualAttackButton>().IsHeld);
        }
        Press(room, device);
        room.Game.Step();
        Assert.True(room.Get<IManualAttackButton>().IsHeld);
    }

    [Theory]
    [InlineData("key")]
    [InlineData("pad")]
    [InlineData("mouse")]
    public void Whoever_attacks_goes_on_beside_something_to_use(string device)
    {
        using var room = new HeroInRoom();
        room.Game.Point(new(640, 300));
        Press(room, device);
        room.Game.Run(seconds: .2);
        var thing = room.Game.Scene.Root.AddChild("Thing", room.Place);
        thing.Add(new Body(new() { HalfSize = new(.5f), IsTrigger = true, Listens = true, Owner = thing }));
        thing.Add(new InteractionArea());
        room.Game.Await(() => room.Get<ICurrentInteractiveObjectContainer>().CurrentRx.CurrentValue is not null, atMost: 1);
        room.Game.Step();
        Assert.True(room.Get<IManualAttackButton>().IsHeld);
    }

    private static void PointAt(HeroInRoom room, string button) => room.Game.Point(room.Game.Scene.Get<Element>(button).Frame.OnCanvas.Centre);

    private static void Press(HeroInRoom room, string device)
    {
        if (device == "key") room.Game.Press(Key.J);
        else if (device == "pad") room.Game.Input.Pad.Press(PadButton.RightTrigger);
        else if (device == "pad east") room.Game.Input.Pad.Press(PadButton.East);
        else room.Game.Press(MouseButton.Left);
    }
}
