using Brevane.Engine.Animation;
using Brevane.Engine.Audio;
using Brevane.Engine.Drawing;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui;
using R3;

namespace Brevane.Tarnwick.Runs;

/// <summary>The castle went dark in the first words of the story. When its last master has fallen, the sun rises over it.</summary>
internal sealed class StoryEnd(
    Scene scene, SignalBus signals, IFloorSpawnContainer floor, IDungeonMissionsProvider missions, IStoryModeProgressProvider story, Tweens tweens,
    ISoundPlayer sounds, ArtLibrary art) : IInitializable, IDisposable
{
    /// <summary>By which the music is chosen.</summary>
    private const string Morning = "Morning";

    private const float FallOfBoss = 2.6f, WordsFade = .6f, WordsStay = 3.5f;

    private readonly CompositeDisposable _life = [];

    /// <summary>This floor is the last one of the story.</summary>
    public bool IsHere { get; private set; }

    public void Initialize()
    {
        // The mission is gone from the record when its reward is shown.
        signals.SubscribeRx<StartLevelSignal>(() =>
            IsHere = floor.IsBossLevel && story.IsLastMission && missions.CurrentMission is { IsStoryModeMission: true }).AddTo(_life);
        signals.SubscribeRx<BattleRoomClearedSignal>(_ =>
        {
            if (IsHere) tweens.Start(this, inGameTime: true).Wait(FallOfBoss).Do(Greet);
        }).AddTo(_life);
    }

    public void Dispose() => _life.Dispose();

    private void Greet()
    {
        sounds.Surroundings = Morning;
        scene.Root.Add<Sunrise>();
        var words = scene.Root.ScreenLayer().Create("Screens/34-floor-title/_popupTransform");
        words.FindChild("_text")!.Get<Label>().Show("ui.story.morning");
        words.FindChild("_logo")!.Get<Picture>().Sprite = art.Sprite("icons/daily-cup");
        var element = words.Get<Element>();
        element.Alpha = 0;
        tweens.Start(words, WordsFade, share => element.Alpha = share).Wait(WordsStay).Then(WordsFade, share => element.Alpha = 1 - share).OnEnd(words.Destroy);
    }
}
