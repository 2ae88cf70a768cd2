/*
 * Plays a new player's first run and checks which lesson is active, what begins it and what ends
 * it. Begin starts the game at the start scene, BeginAndAccept also answers the popup there, and
 * the tests then fire the level's signals by hand instead of fighting. Lesson reads the active id
 * from the tutorials' save, where an empty string means that no lesson is on. Lessons follow an
 * order, so a test about a later one has to play through the earlier ones or mark them as
 * completed first.
 */
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Hints;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Tests.Hints;

public class FirstLessonsTests
{
    private const string Walk = "id.move.tutorial", Shoot = "id.tutorial.manual.attack", KeepMoving = "id.tutorial.keep.moving", Dash = "id.tutorial.second.skill";

    [Fact]
    public void A_new_player_learns_one_thing_after_the_other_and_the_game_saves_on()
    {
        using var game = BeginAndAccept();
        Assert.Equal(Walk, Lesson(game));
        // Saving must stay open while a lesson is shown.
        Assert.False(IsLocked(game));
        game.Press(Key.W);
        game.Run(seconds: .1);
        Assert.Equal(Walk, Lesson(game));   // it goes on with the way to the next room
        // The walking lesson ends with the arrival in a battle room, not with the first step.
        game.Scene.Signals.Fire(new EnterInBattleRoomSignal());
        Assert.Equal("", Lesson(game));

        game.Scene.Signals.Fire(new EnemyInAttackRadiusTrigger());
        Assert.Equal(Shoot, Lesson(game));
        game.Scene.Signals.Fire(ManualAttackSignal.Default);
        // The same trigger that brought up the shooting lesson brings the next one, now that the
        // shot has completed the first.
        game.Scene.Signals.Fire(new EnemyInAttackRadiusTrigger());
        Assert.Equal(KeepMoving, Lesson(game));
        // No signal is fired for this lesson. It ends once its reading time is over, and the extra
        // tenth of a second carries the test past that limit.
        game.Run(seconds: TutorialSystem.ReadingTime + .1);
        Assert.Equal("", Lesson(game));

        game.Scene.Signals.Fire(new EnterInBattleRoomSignal());
        Assert.Equal(Dash, Lesson(game));
        game.Scene.Signals.Fire(new UseSecondSkillSignal());
        Assert.Equal("", Lesson(game));
        Assert.Null(game.Get<HintBoard>().Shown.Value);
    }

    [Fact]
    public void A_hint_names_the_device_in_use_and_changes_with_it()
    {
        using var game = BeginAndAccept();
        var texts = game.Get<ITextSource>();
        foreach (var (device, word) in new[] { (DeviceKind.Pad, "stick"), (DeviceKind.Touch, "thumb"), (DeviceKind.MouseAndKeys, "W, A, S") })
        {
            // Only the last used device is changed, while the lesson stays the same. The label
            // holds a text key, so the sentence has to be looked up before its words can be
            // checked.
            game.Input.LastUsed.Value = device;
            Assert.Contains(word, texts.Find((string)game.Scene.Root.FindChild("lesson")!.Get<Piece>()["text"]!));
        }
    }

    [Fact]
    public void Pictures_stand_beside_the_sentence_and_leave_with_it()
    {
        using var game = BeginAndAccept();
        var paper = game.Scene.Root.FindChild("lesson")!;
        // The size of the paper with a lesson that is only text, kept to compare with at the end.
        var plain = paper.Get<Element>().Frame.OnCanvas;
        game.Press(Key.W);
        game.Run(seconds: .1);
        game.Release(Key.W);
        // The short way to the dash lesson: walking ends, an enemy comes within reach, the shot is
        // made and the next fight begins. The second reach trigger is left out, so the lesson
        // about moving on does not come in between.
        foreach (var signal in new object[] { new EnterInBattleRoomSignal(), new EnemyInAttackRadiusTrigger(), ManualAttackSignal.Default, new EnterInBattleRoomSignal() })
            game.Scene.Signals.Fire(signal);
        game.Run(seconds: .5);
        Assert.Equal(Dash, Lesson(game));
        var whole = paper.Get<Element>().Frame.OnCanvas;
        // Elements without a sprite are passed over, so only pictures that really show something
        // are counted.
        var pictures = paper.FindAllBelow<Picture>().Where(picture => picture.Sprite is not null).Select(picture => picture.Frame.OnCanvas).ToArray();
        Assert.Equal(2, pictures.Length);
        // From left to right come the first picture, the second and then the sentence, with a gap
        // between each.
        Assert.True(pictures[0].Right < pictures[1].X && pictures[1].Right < paper.FindChild("_text")!.Get<Element>().Frame.OnCanvas.X);
        Assert.All(pictures, picture => Assert.True(whole.Y < picture.Y && picture.Bottom < whole.Bottom));

        game.Scene.Signals.Fire(new UseSecondSkillSignal());
        game.Scene.Signals.Fire(new CanTakeArtifactSignal());
        game.Run(seconds: .5);
        // The paper has grown for the pictures and must shrink back to the size measured at the
        // start, or the next hint would stand on a sheet too large for it.
        Assert.Equal((plain.Width, plain.Height), (paper.Get<Element>().Frame.OnCanvas.Width, paper.Get<Element>().Frame.OnCanvas.Height));
        Assert.Empty(paper.FindAllBelow<Picture>());
    }

    [Fact]
    public void A_lesson_that_nobody_follows_ends_by_itself_and_is_noted()
    {
        var faults = new List<string>();
        // Faults go to a list here, so the test can read what the game reports when it gives up on
        // a lesson.
        using var game = BeginAndAccept((_, fault) => faults.Add(fault.Message));
        game.Run(seconds: TutorialSystem.LongestWait + .1);
        Assert.Equal("", Lesson(game));
        // Exactly one fault is expected, and it has to name the lesson that ran out.
        Assert.Contains(Walk, Assert.Single(faults));
    }

    [Fact]
    public void What_a_fight_should_teach_waits_for_the_next_fight_but_not_for_ever()
    {
        var faults = new List<string>();
        using var game = BeginAndAccept((_, fault) => faults.Add(fault.Message));
        var known = game.Get<ITutorialsSaveProvider>();
        // With the three earlier lessons completed, the next fight goes straight to the dash.
        foreach (var lesson in new[] { Walk, Shoot, KeepMoving }) known.CompleteTutorial(lesson);
        // A fight that is cleared without a dash takes the lesson away but does not complete it,
        // so it is back in the second and third fight. Only after the third is it given up: one
        // fault is reported and the lesson counts as completed.
        for (var fight = 1; fight <= 3; fight++)
        {
            game.Scene.Signals.Fire(new EnterInBattleRoomSignal());
            Assert.Equal(Dash, Lesson(game));
            game.Scene.Signals.Fire(new BattleRoomClearedSignal(99));
            Assert.Equal("", Lesson(game));
        }
        Assert.Contains(Dash, Assert.Single(faults));
        Assert.True(known.IsCompleted(Dash));
    }

    [Fact]
    public void No_fight_is_taught_where_it_is_over()
    {
        using var game = BeginAndAccept();
        foreach (var lesson in new[] { Walk, Shoot, KeepMoving }) game.Get<ITutorialsSaveProvider>().CompleteTutorial(lesson);
        // The room is noted as cleared before the signal is fired, because the lesson is decided
        // on when the signal comes.
        game.Get<ILevelProgressProvider>().AddClearedRoomId(game.Hero.CurrentRoomInstanceId);
        game.Scene.Signals.Fire(new EnterInBattleRoomSignal());
        Assert.Equal("", Lesson(game));
    }

    [Fact]
    public void A_game_closed_in_the_first_lesson_takes_it_up_again()
    {
        var preferences = new MemoryPreferences();
        // The first game is closed as soon as the lesson is up. Both games share the same
        // preferences, which is all that carries over from one to the other.
        using (BeginAndAccept(preferences: preferences)) { }
        // Begin is enough this time: the lesson has to come back without the popup being answered
        // again.
        using var game = Begin(preferences);
        Assert.Equal(Walk, Lesson(game));
    }

    [Fact]
    public void Who_falls_in_the_first_run_is_taught_again()
    {
        using var game = BeginAndAccept();
        game.Press(Key.W);
        game.Run(seconds: .1);
        game.Release(Key.W);
        game.Scene.Signals.Fire(new EnterInBattleRoomSignal());
        // The walking lesson is over at this point, so seeing it again after the death shows that
        // the lessons have started anew.
        Assert.Equal("", Lesson(game));
        game.Get<IStageEndRewardPopupPresenter>().Present(EndSegmentWay.Death);
        game.Run(seconds: 3);
        Assert.Equal((GameScenes.Level, Walk), (game.Scene.Name, Lesson(game)));
    }

    [Fact]
    public void Who_has_played_before_gets_no_lessons()
    {
        // This save is already in a run, and the same signals that teach a new player must bring
        // up nothing.
        using var game = new GameHost(scene: GameScenes.Level, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.InRun) });
        game.Run(seconds: 1);
        game.Scene.Signals.Fire(new EnemyInAttackRadiusTrigger());
        game.Scene.Signals.Fire(new EnterInBattleRoomSignal());
        Assert.Equal("", Lesson(game));
    }

    /// <summary>
    /// Starts the game with the given preferences and presses a key to get past the start scene.
    /// The two runs give the scenes time to load, and the caller has to dispose the host.
    /// </summary>
    private static GameHost Begin(MemoryPreferences preferences, Action<object, Exception>? report = null)
    {
        var game = new GameHost(scene: GameScenes.Start, report: report, machine: new() { Preferences = preferences });
        game.Run(seconds: 1);
        game.Press(Key.Space);
        game.Run(seconds: 2);
        return game;
    }

    /// <summary>
    /// Without preferences of its own a test gets empty ones, which makes it a new player.
    /// </summary>
    private static GameHost BeginAndAccept(Action<object, Exception>? report = null, MemoryPreferences? preferences = null)
    {
        var game = Begin(preferences ?? new(), report);
        // The last button of the popup is the one that accepts. The popup has to be up by now,
        // since indexing from the end of an empty list throws.
        game.Scene.Get<PopupShower>().SceneObject.FindAllBelow<ButtonPopupComponent>()[^1].SceneObject.Get<Button>().Click();
        game.Run(seconds: 2);   // until the floor's title has gone
        return game;
    }

    private static string Lesson(GameHost game) => game.Get<ITutorialsSaveProvider>().ActiveTutorialIdRx.CurrentValue;

    private static bool IsLocked(GameHost game) => game.Get<ISaveManager>().IsSaveLock;
}
