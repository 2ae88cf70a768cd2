using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;

namespace Brevane.Tarnwick.Rooms;

/// <summary>Tells when the hero comes into a room or leaves it. It goes by his place, so nobody can trick it by turning round in a door.</summary>
internal sealed class HeroRoomTracker : SceneComponent
{
    // So far inside, a door that closes behind him cannot catch him.
    private const float ClearOfDoor = .7f;

    [Inject] private readonly ICharactersContainer _characters = null!;
    [Inject] private readonly IFloorSpawnContainer _floor = null!;
    [Inject] private readonly SignalBus _signals = null!;

    private IRoomSpawnHelper? _room;

    protected override void OnStarted() =>
        _signals.SubscribeRx<EnterFirstRoomSignal>(signal => _room = _floor.FindRoom(signal.RoomInstanceId)).AddTo(this);

    protected override void Update()
    {
        if (_characters.HeroRx.CurrentValue is not { } hero) return;
        if (_room is not null && AreaOf(_room, 0).Contains(hero.Position)) return;
        if (_room is { } left)
        {
            _room = null;
            _signals.Fire(new EnterInRoomSignal(left.InstanceId, IsEnter: false));
            return;
        }
        if (RoomAt(hero.Position) is not { } entered) return;
        _room = entered;
        _signals.Fire(new EnterInRoomSignal(entered.InstanceId, IsEnter: true));
    }

    [PutInto(GameScenes.Level)]
    private static void Put(SceneObject scene) => scene.AddChild("Hero's room").Add<HeroRoomTracker>();

    private IRoomSpawnHelper? RoomAt(Vector2 place)
    {
        // Not foreach: between two rooms it looks in every frame, and walking a list that may be of any kind allocates.
        for (var index = 0; index < _floor.AllRooms.Count; index++)
            if (AreaOf(_floor.AllRooms[index], ClearOfDoor).Contains(place)) return _floor.AllRooms[index];
        return null;
    }

    /// <summary>From the middle of its outermost walls, where the doors are.</summary>
    private static Rect AreaOf(IRoomSpawnHelper room, float inset) =>
        new Rect(room.SpawnPosition.X, room.SpawnPosition.Y, room.RoomSize.X - 3, room.RoomSize.Y - 3).Grow(-inset);
}
