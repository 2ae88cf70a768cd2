/*
 * Steers the sound player through three values: which music plays, whether it is tense and how
 * loud it is. Signals about rooms set the two fight flags, and Tell derives tension and volume
 * from these, the pause and the boss's health. During a boss fight this is repeated every frame,
 * because health changes without a signal here. A cleared room resets the flags and brings back
 * the usual piece.
 */
using Brevane.Engine.Audio;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Enemies;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Sounds;

/// <summary>
/// Chooses the music by the place, and while a boss lives by that: the master of a floor has a piece of his own.
/// It rises in a fight, against a boss when that is nearly beaten, and steps back in a pause.
/// </summary>
internal sealed class LevelMusic(
    ISoundPlayer sounds,
    SignalBus signals,
    IFloorSpawnContainer floor,
    ILevelProgressProvider progress,
    Visits visits,
    IStoryModeProgressProvider story,
    IPauseService pause,
    ICharactersContainer characters,
    EntityManager entities) : IInitializable, IDisposable
{
    private const string LesserBoss = "Boss", LastHalls = "Royal";
    private const int LastAct = 4;
    private const float VolumeInPause = .5f, NearlyBeaten = 1 / 3f;

    private readonly CompositeDisposable _life = [];
    private readonly Query _bosses = Query.All<BossTag, Health>().In(entities);
    /// <summary>
    /// The second is only set along with the first, and both are cleared together.
    /// </summary>
    private bool _isFight, _isBossFight;

    /// <summary>The last floors of the last act remember the halls that it began in.</summary>
    private string Usual => story.CurrentAct >= LastAct && floor.IsLastFloor ? LastHalls : MissionMusic.Of(visits.Place, visits.ToPlace);

    public void Initialize()
    {
        signals.SubscribeRx<EnterFirstRoomSignal>(_ => PlayUsual()).AddTo(_life);
        signals.SubscribeRx<EnterInRoomSignal>(Enter).AddTo(_life);
        signals.SubscribeRx<BattleRoomClearedSignal>(_ => PlayUsual()).AddTo(_life);
        pause.IsPaused.Subscribe(_ => Tell()).AddTo(_life);
        Observable.EveryUpdate().Where(_ => _isBossFight).Subscribe(_ => HearBoss()).AddTo(_life);
    }

    public void Dispose()
    {
        // The sound player would otherwise keep the last tension and perhaps the halved volume of
        // a pause.
        _life.Dispose();
        (sounds.Surroundings, sounds.IsTense, sounds.LoopVolume) = ("", false, 1);
    }

    private void PlayUsual()
    {
        // Before Tell, which reads both flags.
        _isFight = _isBossFight = false;
        Tell();
        sounds.Surroundings = Usual;
    }

    private void HearBoss()
    {
        Tell();
        // Looked for every frame, so a boss who appears only after the hero has entered is found
        // too. The comparison avoids setting the same piece again.
        foreach (var (_, room) in characters.EnemiesRx)
            for (var index = 0; index < room.Count; index++)
                if (room[index] is Enemy { IsBoss: true } boss && sounds.Surroundings != boss.EnemyId) sounds.Surroundings = boss.EnemyId;
    }

    private void Tell()
    {
        // An ordinary fight is tense throughout, a boss fight only near its end, and a pause takes
        // the tension away in both.
        var isPaused = pause.IsPaused.Value;
        (sounds.IsTense, sounds.LoopVolume) = (_isFight && !isPaused && (!_isBossFight || IsBossNearlyBeaten()), isPaused ? VolumeInPause : 1);
    }

    private bool IsBossNearlyBeaten()
    {
        // One boss below a third of his health is enough: of 300, 90 counts and 120 does not.
        foreach (var boss in _bosses)
            if (boss.Read<Health>() is var health && health.Value < health.Max * NearlyBeaten) return true;
        return false;
    }

    private void Enter(EnterInRoomSignal signal)
    {
        // Leaving a room, rooms without a battle and those already cleared change nothing.
        if (!signal.IsEnter || floor.FindRoom(signal.RoomInstanceId) is not { IsBattle: true } room || progress.IsClearedRoom(room.InstanceId)) return;
        _isFight = true;
        _isBossFight = floor.IsBossLevel || room.CurrentRoom.RoomType == RoomType.MiniBoss;
        Tell();
        // On a boss floor the usual piece plays on until HearBoss finds the boss and puts on his
        // own.
        if (_isBossFight && !floor.IsBossLevel) sounds.Surroundings = LesserBoss;
    }
}
