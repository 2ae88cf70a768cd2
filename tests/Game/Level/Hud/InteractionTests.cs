/*
 * Puts a usable thing two units beside the hero and checks that the use key and the buttons on the
 * screen follow his distance to it. Each stage presses the key and then compares the count of uses
 * with the two buttons, of which just one may be shown: far away, close by and after the thing is
 * gone.
 */
using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Tests.Heroes;

namespace Brevane.Tarnwick.Tests.Hud;

public class InteractionTests
{
    [Fact]
    public void The_hand_takes_the_place_of_the_attack_button_while_there_is_something_to_use()
    {
        using var room = new HeroInRoom();
        var uses = 0;
        var thing = room.Game.Scene.Root.AddChild("Thing", new(2, 0));
        // The body is a trigger, so it notices the hero without standing in his way.
        thing.Add(new Body(new() { HalfSize = new(.5f), IsTrigger = true, Listens = true, Owner = thing }));
        var area = new InteractionArea();
        area.Used += () => uses++;
        thing.Add(area);
        PressUse();
        Assert.Equal((0, true, false), (uses, IsShown("ManualAttackButton"), IsShown("InteractButton")));

        room.Game.Press(Key.D);
        room.Game.Run(seconds: .4);
        room.Game.Release(Key.D);
        PressUse();
        Assert.True(Vector2.Distance(room.Place, thing.Position) < 1, $"The hero is at {room.Place}.");
        Assert.Equal((1, false, true), (uses, IsShown("ManualAttackButton"), IsShown("InteractButton")));

        // The thing vanishes while the hero is still beside it, so the hand has to go without his
        // walking off.
        thing.Destroy();
        room.Game.Run(seconds: .1);
        PressUse();
        Assert.Equal((1, true, false), (uses, IsShown("ManualAttackButton"), IsShown("InteractButton")));

        void PressUse()
        {
            room.Game.Press(Key.E);
            room.Game.Run(seconds: .1);
            room.Game.Release(Key.E);
            room.Game.Step();
        }

        bool IsShown(string button) => Find(room.Game.Scene.Root, button)!.IsActive;
    }

    /// <summary>
    /// Searches depth first, beginning with the object itself, and gives null if nothing has the
    /// name. Hidden objects are found as well, which IsShown needs to tell that a button is off.
    /// </summary>
    private static SceneObject? Find(SceneObject above, string name) =>
        above.Name == name ? above : above.Children.Select(child => Find(child, name)).FirstOrDefault(found => found is not null);
}
