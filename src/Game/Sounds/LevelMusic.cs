using Brevane.Engine.Audio;
using Brevane.Engine.Composition;
using Brevane.Engine.Signals;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Sounds;

/// <summary>Chooses the music by the look of the floor, and while a boss lives by that.</summary>
internal sealed class LevelMusic(
    ISoundPlayer sounds, SignalBus signals, IFloorSpawnContainer floor, ILevelProgressProvider progress, IDungeonMissionsProvider missions)
    : IInitializable, IDisposable
{
    private const string Boss = "Boss";

    private readonly CompositeDisposable _life = [];

    public void Initialize()
    {
        signals.SubscribeRx<EnterFirstRoomSignal>(_ => PlayUsual()).AddTo(_life);
        signals.SubscribeRx<EnterInRoomSignal>(Enter).AddTo(_life);
        signals.SubscribeRx<BattleRoomClearedSignal>(_ => PlayUsual()).AddTo(_life);
    }

    public void Dispose()
    {
        _life.Dispose();
        sounds.Surroundings = "";
    }

    private void PlayUsual() => sounds.Surroundings = missions.CurrentMission?.EnvironmentModel?.EnvironmentName ?? "";

    private void Enter(EnterInRoomSignal signal)
    {
        if (!signal.IsEnter || floor.FindRoom(signal.RoomInstanceId) is not { IsBattle: true } room) return;
        var hasBoss = floor.IsBossLevel || room.CurrentRoom.RoomType == RoomType.MiniBoss;
        if (hasBoss && !progress.IsClearedRoom(room.InstanceId)) sounds.Surroundings = Boss;
    }
}
