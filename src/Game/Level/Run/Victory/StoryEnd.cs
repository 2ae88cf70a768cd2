using Brevane.Engine.Animation;
using Brevane.Engine.Audio;
using Brevane.Tarnwick.Hud;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Signals;
using R3;

namespace Brevane.Tarnwick.Runs;

/// <summary>
/// The castle went dark in the first words of the story. When its last master has fallen, the sun rises over it. That looks like the end, so the
/// win counts as soon as he begins to fall: whoever closes the game before he has left is shown next time what the run has paid.
/// </summary>
internal sealed class StoryEnd(
    Scene scene, SignalBus signals, IFloorSpawnContainer floor, IDungeonMissionsProvider missions, IStoryModeProgressProvider story,
    ILevelParametersSaveProvider run, Tweens tweens, ISoundPlayer sounds) : IInitializable, IDisposable
{
    /// <summary>From the end of the last battle until the sun is up.</summary>
    public const float Seconds = SecondsOfNight + Sunrise.Seconds;

    /// <summary>By which the music is chosen.</summary>
    private const string Morning = "Morning";

    private const float SecondsOfNight = 2, WordsStay = 4;

    private readonly CompositeDisposable _life = [];

    /// <summary>This floor is the last one of the story.</summary>
    public bool IsHere { get; private set; }

    public void Initialize()
    {
        // The mission is gone from the record when its reward is shown.
        signals.SubscribeRx<StartLevelSignal>(() =>
        {
            IsHere = floor.IsBossLevel && story.IsLastMission && missions.CurrentMission is { IsStoryModeMission: true };
            if (run.IsWon) tweens.Start(this, inGameTime: true).Do(Leave);
        }).AddTo(_life);
        signals.SubscribeRx<BattleRoomClearedSignal>(_ =>
        {
            if (IsHere) tweens.Start(this, inGameTime: true).Wait(SecondsOfNight).Do(Greet);
        }).AddTo(_life);
    }

    public void Dispose() => _life.Dispose();

    /// <summary>To be called as the boss begins to fall: nobody waits until he lies before he leaves.</summary>
    public void BossFalls()
    {
        if (!IsHere) return;
        run.IsWon = true;
        signals.Fire(UpdateSaveSignal.Immediately);
    }

    private void Leave()
    {
        sounds.Surroundings = Morning;
        scene.Get<LevelGround>().Dawn = 1;
        signals.Fire(new ExitGateCollisionSignal());
    }

    private void Greet()
    {
        sounds.Surroundings = Morning;
        scene.Root.Add<Sunrise>();
        scene.Get<LevelTitlePopupPresenter>().Show("ui.story.morning", "icons/daily-cup", WordsStay);
    }
}
