using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Levels.Rooms;
using Brevane.Tarnwick.Data.Models.Levels.Spawn;

namespace Brevane.Tarnwick.LevelGeneration;

/// <summary>Decides which rooms a floor has, and where each one goes. The same seed gives the same floor.</summary>
internal sealed class FloorPlanner(RoomTemplates templates)
{
    /// <summary>Null if the seed leads into a corner, where no further room fits.</summary>
    /// <param name="need">Goes down by what this floor gives.</param>
    public FloorPlan? TryPlan(IFloorModel floor, int seed, ref QuestRoomsNeed need)
    {
        var attempt = new Attempt(floor, templates, new Random(seed), need);
        if (!attempt.PlaceAll() || attempt.Plan.Overlaps()) return null;
        need = attempt.Need;
        return attempt.Plan;
    }

    private sealed class Attempt(IFloorModel floor, RoomTemplates templates, Random random, QuestRoomsNeed need)
    {
        private readonly SideRoomChoice _sideRooms = new(random);

        public FloorPlan Plan { get; } = new();

        public QuestRoomsNeed Need => need;

        private RoomJoiner Joiner => field ??= new(Plan, templates, random);

        /// <summary>From the exit back to the start, so that the last fight of a fixed order is always there.</summary>
        public bool PlaceAll()
        {
            Plan.Rooms.Add(Joiner.PlaceFirst(Pick(floor.EndRooms.RoomModels), PartyOf(floor.GeneralRoomsQuantity - 1)));
            var middle = ChooseMiddleRooms();
            need = need with { QuestPoints = need.QuestPoints - middle.Sum(room => templates.Load(room).QuestObjectsSpawnPoints.Count) };
            for (var room = middle.Length; room > 0; room--)
                if (!Place(middle[^room], PartyOf(room)) || !PlaceBeside(roomsLeft: room)) return false;
            if (!Place(Pick(floor.StartRooms.RoomModels), PartyOf(0))) return false;
            Plan.Rooms.Reverse();
            return true;
        }

        /// <summary>No room comes again before all others have come.</summary>
        private IRoomModel[] ChooseMiddleRooms()
        {
            var quantity = floor.GeneralRoomsQuantity - 2;
            if (!floor.IsRandomMiddleRoomOrder) return [.. floor.MiddleRooms.Take(1).SelectMany(pool => pool.RoomModels).Reverse().Take(quantity)];
            IRoomModel[] all = [.. floor.MiddleRooms.SelectMany(pool => pool.RoomModels)];
            return [.. Enumerable.Range(0, quantity).SelectMany(_ => all.OrderBy(_ => random.Next())).Take(quantity)];
        }

        private IPartyModel? PartyOf(int room) => floor.PartyOf(room, floor.GeneralRoomsQuantity);

        private bool Place(IRoomModel model, IPartyModel? party)
        {
            if (Joiner.Join(Plan.Rooms[^1], model, party) is not { } room) return false;
            Plan.Rooms.Add(room);
            return true;
        }

        /// <param name="roomsLeft">On this floor, with the one that stands already.</param>
        private bool PlaceBeside(int roomsLeft)
        {
            var isQuest = need.IsDueNow(random);
            need = new(need.MiddleRooms - 1, need.QuestPoints - (isQuest ? 1 : 0), need.KillsTarget);
            var rooms = isQuest ? QuestRooms() : SideRooms(roomsLeft);
            if (rooms.Length == 0) return true;
            var model = Pick(rooms);
            var room = Plan.Rooms[^1];
            room.AdditionalRoom = Joiner.Join(room, model, model.RoomType == RoomType.MiniBoss ? room.PartyModel : null);
            return room.AdditionalRoom is not null;
        }

        private IRoomModel[] QuestRooms() =>
            [.. (floor.QuestRooms?.RoomModels ?? []).Where(room => (room.RoomType == RoomType.MiniBoss) == need.KillsTarget)];

        private IRoomModel[] SideRooms(int roomsLeft)
        {
            if (floor.AdditionalRooms is not { RoomModels.Count: > 0 } pool) return [];
            var type = _sideRooms.Next(roomsLeft);
            var rooms = pool.RoomModels.Where(room => room.RoomType == type).ToArray();
            var others = rooms.Where(room => Plan.AllRooms.All(placed => placed.CurrentRoom.PrefabName != room.PrefabName)).ToArray();
            return others.Length > 0 ? others : rooms;
        }

        private IRoomModel Pick(IReadOnlyList<IRoomModel> rooms) => rooms.RandomElement(random);
    }
}
