/*
 * Steers the shared sound player from room and pause signals. Surroundings picks the music, while
 * Tell works out tension and volume from the fight flag and the pause. Entering an uncleared
 * battle room raises the flag, and clearing it or entering the first room lowers it and brings
 * back the floor's own music.
 */
using Brevane.Engine.Audio;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Sounds;

/// <summary>Chooses the music by the look of the floor, and while a boss lives by that. It knows a fight, and steps back in a pause.</summary>
internal sealed class LevelMusic(
    ISoundPlayer sounds,
    SignalBus signals,
    IFloorSpawnContainer floor,
    ILevelProgressProvider progress,
    IDungeonMissionsProvider missions,
    IStoryModeProgressProvider story,
    IPauseService pause) : IInitializable, IDisposable
{
    private const string Boss = "Boss";
    private const float VolumeInPause = .5f;

    private readonly CompositeDisposable _life = [];
    /// <summary>
    /// Kept apart from the pause, so that the tension returns when a fight goes on after one.
    /// </summary>
    private bool _isFight;

    public void Initialize()
    {
        signals.SubscribeRx<EnterFirstRoomSignal>(_ => PlayUsual()).AddTo(_life);
        signals.SubscribeRx<EnterInRoomSignal>(Enter).AddTo(_life);
        signals.SubscribeRx<BattleRoomClearedSignal>(_ => PlayUsual()).AddTo(_life);
        pause.IsPaused.Subscribe(_ => Tell()).AddTo(_life);
    }

    public void Dispose()
    {
        // The subscriptions end first, so that no late signal overwrites the values reset below.
        _life.Dispose();
        (sounds.Surroundings, sounds.IsTense, sounds.LoopVolume) = ("", false, 1);
    }

    private void PlayUsual()
    {
        // Must come before Tell, which reads it.
        _isFight = false;
        Tell();
        sounds.Surroundings = EnvironmentLook.Of(missions.CurrentMission?.EnvironmentModel?.EnvironmentName ?? "", story.CurrentAct).Tiles;
    }

    /// <summary>
    /// Sets both values together. A fight in a pause gives no tension and volume .5; after the
    /// pause it is tense again at volume 1.
    /// </summary>
    private void Tell()
    {
        var isPaused = pause.IsPaused.Value;
        (sounds.IsTense, sounds.LoopVolume) = (_isFight && !isPaused, isPaused ? VolumeInPause : 1);
    }

    private void Enter(EnterInRoomSignal signal)
    {
        // Leaving a room, a room without a battle and one already cleared change nothing.
        if (!signal.IsEnter || floor.FindRoom(signal.RoomInstanceId) is not { IsBattle: true } room || progress.IsClearedRoom(room.InstanceId)) return;
        _isFight = true;
        Tell();
        // A common fight keeps the floor's music and only grows tense. The boss music stays until
        // PlayUsual replaces it.
        if (floor.IsBossLevel || room.CurrentRoom.RoomType == RoomType.MiniBoss) sounds.Surroundings = Boss;
    }
}
