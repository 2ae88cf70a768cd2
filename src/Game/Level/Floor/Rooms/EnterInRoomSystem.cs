using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Enemies.Parties;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Sounds;
using R3;

namespace Brevane.Tarnwick.Rooms;

/// <summary>Wakes the room that the hero enters, and locks him in until its party is beaten.</summary>
internal sealed class EnterInRoomSystem(
    SignalBus signals,
    IFloorSpawnContainer floor,
    ILevelProgressProvider progress,
    ICharactersContainer characters,
    EntityManager entities,
    IDungeonSegmentStatisticsProvider statistics,
    IHeroSafeModeProvider safeMode,
    IPartyRoomService parties,
    IActPartySaveProvider record,
    ISoundEffectPlayer sounds) : IInitializable, IDisposable
{
    private const string LockSound = "RoomLock", OpenSound = "RoomOpen";

    private readonly SerialDisposable _fight = new();
    private IDisposable? _subscription;

    public void Initialize() => _subscription = signals.SubscribeRx<EnterInRoomSignal>(Cross);

    public void Dispose()
    {
        _subscription?.Dispose();
        _fight.Dispose();
    }

    private void Cross(EnterInRoomSignal signal)
    {
        if (floor.FindRoom(signal.RoomInstanceId) is not { } room) return;
        if (signal.IsEnter) Enter(room);
        else entities.Create().Set(new DeactivationByRoomId(room.InstanceId));
    }

    private void Enter(IRoomSpawnHelper room)
    {
        record.EnterInRoom(room.InstanceId);
        if (characters.HeroRx.CurrentValue is { } hero) hero.CurrentRoomInstanceId = room.InstanceId;
        if (room.CurrentRoom.RoomType == RoomType.Battle) signals.Fire(new EnterInBattleRoomSignal());
        if (room.IsBattle && !progress.IsClearedRoom(room.InstanceId)) Fight(room);
        entities.Create().Set(new ActivateByRoomId(room.InstanceId));
    }

    private void Fight(IRoomSpawnHelper room)
    {
        parties.StartParty(room, room.InstanceId);
        if (!parties.IsPartyEnd.CurrentValue) Lock(room);
        // It may be over already, if nobody came.
        _fight.Disposable = parties.IsPartyEnd.Where(isOver => isOver).Take(1).Subscribe(_ => Clear(room));
    }

    private void Lock(IRoomSpawnHelper room)
    {
        safeMode.SetSafeMode(false);
        foreach (var exit in room.Exits) exit.Close();
        sounds.PlayEvent(LockSound);
    }

    private void Clear(IRoomSpawnHelper room)
    {
        if (room.CurrentRoom.RoomType == RoomType.Battle) statistics.CompletedBattleRooms++;
        foreach (var exit in room.Exits) exit.Open();
        if (!floor.IsBossLevel) sounds.PlayEvent(OpenSound);   // there, the boss's fall is heard
        safeMode.SetSafeMode(true);
        signals.Fire(new BattleRoomClearedSignal(room.InstanceId));
    }
}
