using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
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
    public void Who_stands_in_a_room_says_one_thing_after_the_other_once_he_is_spoken_to()
    {
        using var room = new HeroInRoom();
        var cook = room.Get<ILevelGameEntitiesProvider>().GetLevelGameEntities().Npc.First(npc => npc.Id == "npc.cook");
        room.Game.Scene.Root.CreateAt<Npc>(new Vector2(0, 1.2f), Npc.TemplateOf(cook.PrefabName)).NpcModel = cook;
        room.Game.Run(seconds: .2);
        var current = room.Get<ICurrentInteractiveObjectContainer>().CurrentRx;
        Assert.Equal(("ui.label.talk", null), (current.CurrentValue?.Verb, current.CurrentValue?.Text));
        Assert.Equal(["npc.cook.1", "npc.cook.2", "npc.cook.1"], Enumerable.Range(0, 3).Select(_ => Ask()));

        string? Ask()
        {
            room.Game.Press(Key.E);
            room.Game.Step();
            room.Game.Release(Key.E);
            room.Game.Step();
            return current.CurrentValue?.Text;
        }
    }

    [Fact]
    public void A_plate_is_read_and_keeps_nobody_from_shooting()
    {
        using var room = new HeroInRoom();
        room.Game.Scene.Root.CreateAt(new Vector2(0, 1.2f), "Prefabs/Environment/Props/Props1X1/InfoPlate");
        room.Game.Run(seconds: .2);
        var plate = room.Get<ICurrentInteractiveObjectContainer>().CurrentRx.CurrentValue!;
        Assert.Equal("plate.5", plate.Text);   // first of all that doors open after the fight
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
        game.Get<FloorSpawnContainer>().Set(floor, null!, isLast: false, isBoss: false);
        game.Run(seconds: .1);
        var text = Assert.Single(game.Scene.Root.FindAllBelow<InfoPlate>()).SceneObject.Get<InteractionArea>().Text;
        Assert.Equal(hasPit, text is "plate.1" or "plate.9");
    }
}
