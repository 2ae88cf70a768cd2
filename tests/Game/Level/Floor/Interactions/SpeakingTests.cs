/*
 * Checks what the hero is offered when he comes near somebody or something that has a text. The
 * first two tests create an object in a HeroInRoom, let the game run for a moment and read the
 * current interactive object from its container. The last builds a whole floor instead and reads
 * the text from the plate's InteractionArea.
 */
using System.Numerics;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Tests.Heroes;
using Brevane.Tarnwick.Tests.Rooms;

namespace Brevane.Tarnwick.Tests.Interactions;

public class SpeakingTests
{
    [Fact]
    public void The_hero_can_speak_to_who_stands_in_a_room()
    {
        using var room = new HeroInRoom();
        room.Game.Scene.Root.CreateAt<Npc>(new Vector2(0, 1.2f), Npc.TemplateOf("ChestSeller"));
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
        Assert.Equal("plate.5", plate.Text);   // first of all that doors open after the fight
        // Without a verb there is nothing to press for, so the attack button must stay active.
        Assert.Null(plate.Verb);
        Assert.True(room.Game.Scene.Root.FindChild("ManualAttackButton")!.IsActiveInScene);
    }

    [Theory]
    [InlineData("Start_Arbour", true)]
    [InlineData("Start_Hall", false)]
    public void Only_a_plate_beside_a_pit_speaks_of_pits(string name, bool hasPit)
    {
        using var game = new GameHost();
        var (floor, _) = Surroundings.Of(new RoomModel("", name, RoomType.Battle), game.Get<RoomTemplates>());
        game.Get<FloorBuilder>().Build(floor, LevelEnvironment.Castle);
        // The plate is looked for only after the floor is built, handed to the container and run
        // for a moment.
        game.Get<FloorSpawnContainer>().Set(floor, null!, isLast: false, isBoss: false);
        game.Run(seconds: .1);
        var text = Assert.Single(game.Scene.Root.FindAllBelow<InfoPlate>()).SceneObject.Get<InteractionArea>().Text;
        // Both ways count: beside a pit the text must be one of these two, and elsewhere it must
        // be neither.
        Assert.Equal(hasPit, text is "plate.1" or "plate.9");
    }
}
