/*
 * Places something to interact with just above the hero and reads what the game takes as the
 * current object. A person offers a verb for the action button, while a plate only brings its
 * text.
 */
using System.Numerics;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Tests.Heroes;

namespace Brevane.Tarnwick.Tests.Interactions;

public class SpeakingTests
{
    [Fact]
    public void The_hero_can_speak_to_who_stands_in_a_room()
    {
        using var room = new HeroInRoom();
        room.Game.Scene.Root.CreateAt<Npc>(new Vector2(0, 1.2f), Npc.Folder + "ChestSeller/ChestSeller");
        room.Game.Run(seconds: .2);
        Assert.Equal("ui.label.talk", room.Get<ICurrentInteractiveObjectContainer>().CurrentRx.CurrentValue?.Verb);
    }

    [Fact]
    public void A_plate_is_read_and_keeps_nobody_from_shooting()
    {
        using var room = new HeroInRoom();
        room.Game.Scene.Root.CreateAt(new Vector2(0, 1.2f), "Prefabs/Environment/Props/Props1X1/InfoPlate");
        room.Game.Run(seconds: .2);
        var plate = room.Get<ICurrentInteractiveObjectContainer>().CurrentRx.CurrentValue!;
        Assert.StartsWith("plate.", plate.Text);
        // Without a verb there is nothing to press, so the attack button keeps its place.
        Assert.Null(plate.Verb);
        Assert.True(room.Game.Scene.Root.FindChild("ManualAttackButton")!.IsActiveInScene);
    }
}
