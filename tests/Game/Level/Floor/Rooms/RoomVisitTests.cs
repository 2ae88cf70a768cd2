/*
 * Walks the hero through the game's rooms to find places he cannot reach, doors that catch him and
 * enemies that appear too close. Two tests go over the room files on disk: each model gets a
 * RoomVisit of its own, so they can run in parallel, and each fault becomes a line of text, so one
 * failure names all the rooms concerned. The others play single scenes in the room Castle_Cross.
 */
using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Levels;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Enemies.Parties;
using Brevane.Tarnwick.Loot;

namespace Brevane.Tarnwick.Tests.Rooms;

public class RoomVisitTests
{
    /// <summary>From so far away they come to the hero.</summary>
    private const float PullOfHearts = 2;

    /// <summary>
    /// The type of a room comes from its folder, not from its file. A folder that is missing here
    /// is not tested.
    /// </summary>
    private static readonly Dictionary<string, RoomType> Folders = new()
    {
        ["BattleLevels"] = RoomType.Battle, ["SimpleRooms"] = RoomType.Simple, ["LootboxLevels"] = RoomType.Lootbox,
        ["ArtifactRooms"] = RoomType.Artifact, ["ItemsShopLevels"] = RoomType.ItemShop, ["QuestLevels"] = RoomType.Quest,
    };

    [Fact]
    public void The_hero_can_walk_to_all_that_a_room_holds() => Assert.Empty(Rooms().AsParallel().SelectMany(FindOutOfReach));

    [Fact]
    public void Who_walks_aslant_through_a_door_is_not_held_by_what_stands_beside_it() => Assert.Empty(Rooms().AsParallel().SelectMany(FindStuck));

    /// <param name="dashAt">How far before the door the hero begins to dash. 0 if he walks.</param>
    [Theory]
    [InlineData(ExitType.VerticalLeft, Key.D, Key.A, 0)]
    [InlineData(ExitType.VerticalRight, Key.A, Key.D, 1)]
    [InlineData(ExitType.HorizontalTop, Key.S, Key.W, 2.5f)]
    public void Doors_close_behind_the_hero_and_he_cannot_dash_out_again(ExitType side, Key inward, Key outward, float dashAt)
    {
        using var visit = new RoomVisit(new RoomModel("", "Castle_Cross", RoomType.Battle));
        // So much health that the enemies cannot end the test by killing him.
        visit.Hero.Entity.Set(new Health(1_000_000));
        var door = visit.Room.OpenExits.Single(exit => exit.ExitType == side);
        visit.Hero.SceneObject.Position = visit.InDoorway(door, 4);
        visit.Game.Press(inward);
        for (var step = 0; step < 120; step++)
        {
            // The product is his distance outside the door. He starts at 4, so with a dashAt of 1
            // Space goes down once he is less than 1 away; with 0 he only walks.
            if (dashAt > 0 && Vector2.Dot(visit.Hero.Position - visit.InDoorway(door), side.Outward) < dashAt) visit.Game.Press(Key.Space);
            visit.Game.Step();
        }
        Assert.All(visit.Room.Exits, exit => Assert.True(exit.IsClosed));
        Assert.True(visit.IsHeroInside);

        visit.Game.Release(inward);
        visit.Game.Press(outward);
        // Space is let go between the tries, so each is a new press. Five tries of .6 seconds make
        // 3 seconds of pushing against the closed door.
        for (var tries = 0; tries < 5; tries++)
        {
            visit.Game.Press(Key.Space);
            visit.Game.Run(seconds: .3f);
            visit.Game.Release(Key.Space);
            visit.Game.Run(seconds: .3f);
        }
        Assert.True(visit.IsHeroInside);
    }

    [Fact]
    public void Nobody_appears_beside_the_hero_though_a_wave_fills_all_points_of_a_room()
    {
        using var visit = new RoomVisit(new RoomModel("", "Castle_Cross", RoomType.Battle), enemies: 8);
        foreach (var point in visit.Room.CurrentTemplate.EnemiesSpawnPoints)
        {
            visit.Hero.SceneObject.Position = visit.Room.SpawnPosition + point.Position;
            // Without this the count below would include enemies spawned for the previous point.
            visit.Get<ICharactersContainer>().ClearEnemies();
            visit.Get<IInteractiveCharactersSpawnService>().SpawnEnemies(visit.Room.PartyModel!.WavesParameters[0], visit.Room, visit.Room.InstanceId);
            var enemies = visit.Get<ICharactersContainer>().EnemiesRx[visit.Room.InstanceId];
            Assert.Equal(8, enemies.Count);
            Assert.All(enemies, enemy => Assert.True(Vector2.Distance(enemy.Position, visit.Hero.Position) > 2.5f));
            // Each enemy finds itself at distance 0, so a single match means that no other stands
            // within 1.5.
            Assert.All(enemies, enemy => Assert.Single(enemies, other => Vector2.Distance(enemy.Position, other.Position) < 1.5f));   // or solid ones would lock
        }
    }

    private static RoomModel[] Rooms() => [..
        from folder in Folders
        from file in Directory.GetFiles(Path.Combine(GameHost.ContentFolder, "Rooms", folder.Key), "*.txt")
        select new RoomModel("", Path.GetFileNameWithoutExtension(file), folder.Value)];

    private static IEnumerable<string> FindStuck(RoomModel model)
    {
        using var visit = new RoomVisit(model, enemies: 0);
        foreach (var door in visit.Room.OpenExits)
            foreach (var ahead in (Vector2[])[door.ExitType.Outward, -(Vector2)door.ExitType.Outward])
                foreach (var aside in (Vector2[])[door.ExitType.Along, -(Vector2)door.ExitType.Along])
                {
                    // The opening of a door to the top or bottom begins half a cell later.
                    var middle = visit.InDoorway(door) + (door.ExitType.Outward.Y == 0 ? default : new(.5f, 0));
                    // He starts 1.3 before the middle when going out and 2.5 when coming in, and
                    // .6 to the side away from which he drifts, so his way crosses the opening
                    // aslant.
                    visit.Hero.SceneObject.Position = middle - ahead * (ahead == door.ExitType.Outward ? 1.3f : 2.5f) - aside * .6f;
                    visit.Walk(ahead + aside, seconds: 1);
                    var way = visit.Hero.Position - middle;
                    // Only progress through the door counts, not the drift to the side. Less than
                    // .2 beyond the middle means that something held him.
                    if (Vector2.Dot(way, ahead) < .2f)
                        yield return $"{model.PrefabName}: {door.ExitType}, towards {ahead + aside}, at {visit.Hero.Position - visit.Room.SpawnPosition}";
                }
    }

    private static IEnumerable<string> FindOutOfReach(IRoomModel model)
    {
        using var visit = new RoomVisit(model);
        var (origin, room) = (visit.Room.SpawnPosition, visit.Room.CurrentTemplate);
        // The search starts in the corridor, so whatever it reaches in the room can be reached
        // through a door. It needs a room with at least one open exit.
        var reached = visit.WalkFrom(visit.InDoorway(visit.Room.OpenExits.First(), outward: 3));
        Vector2[] things =
        [
            .. room.LootBoxSpawnPoints, .. room.ArtifactSpawnPoints, .. room.QuestObjectsSpawnPoints, .. room.NpcSpawnPoints.Select(npc => npc.Position),
            .. room.ExitGate is { } gate ? [gate] : Array.Empty<Vector2>(),
        ];
        // The array asks LootPlaces while the visit is still open. The queries returned below run
        // only after it has been disposed of, so they must need nothing but room data and
        // positions.
        Vector2[] drops = [.. room.TrapsSpawnPoints.Select(pit => visit.Get<LootPlaces>().Nearest(origin + pit.Position))];
        return things.Where(thing => !IsReached(origin + thing, 1)).Select(thing => $"{room.Name}: what stands at {thing}")
            .Concat(room.EnemiesSpawnPoints.Where(enemy => !IsReached(origin + enemy.Position, .2f)).Select(enemy => $"{room.Name}: the enemy at {enemy.Position}"))
            .Concat(visit.Room.OpenExits.Where(exit => !IsReached(visit.InDoorway(exit, outward: 3), .2f)).Select(exit => $"{room.Name}: {exit.ExitType}"))
            .Concat(drops.Where(drop => !IsReached(drop, PullOfHearts)).Select(drop => $"{room.Name}: what was dropped over a pit and lies at {drop - origin}"));

        // Searched points lie .25 apart, so a free place has one within about .18. A distance of
        // .2 therefore asks that the hero can stand there himself, while 1 lets him stand beside a
        // thing.
        bool IsReached(Vector2 place, float distance) => reached.Any(step => Vector2.Distance(step, place) <= distance);
    }
}
