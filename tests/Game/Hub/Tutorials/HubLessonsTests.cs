/*
 * Plays the lessons that the hub gives a newcomer after the first won run. Open starts a host and
 * lets the hub come up, by which time the first lesson is running. Lesson, Step and Light read the
 * current state from _game at each use, so they stay right when a test replaces the host.
 * FollowOrPutAway moves things along: it clicks what is lit, or puts away what is in the way, and
 * lets a second pass. Tests repeat it until a certain step, the end of the lesson or a change of
 * scene, and look at the save, the popups or the layout on the way.
 */
using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Errors;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Tutorials;

public sealed class HubLessonsTests : IDisposable
{
    /// <summary>
    /// The last step as Step counts them, from 1.
    /// </summary>
    private const int LastStep = 7;

    private readonly IPreferences _preferences = PreparedSaves.Read("2");   // the first run is won
    /// <summary>
    /// Not readonly, because some tests dispose the host and open another; Dispose then closes the
    /// one that came last.
    /// </summary>
    private GameHost _game;

    public HubLessonsTests()
    {
        _game = Open();
        Get<ISoftMoneyProvider>().Quantity = 200;
    }

    /// <summary>
    /// Empty while no lesson is running, which is what the loops below wait for.
    /// </summary>
    private string Lesson => Get<ITutorialsSaveProvider>().ActiveTutorialIdRx.CurrentValue;

    /// <summary>
    /// The save counts steps from zero, so 0 is step 1 here and 6 is LastStep.
    /// </summary>
    private int Step => Get<ITutorialsSaveProvider>().ActiveTutorialStep + 1;

    private Spotlight Light => _game.Scene.Get<Spotlight>();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void After_the_first_win_a_lesson_leads_from_the_chest_to_the_next_run()
    {
        var steps = new List<int>();
        // The lesson ends by leading into a run, so leaving the hub ends the loop. A step can take
        // several rounds and is noted only once; the list then shows that none was skipped and
        // that they came in order.
        while (_game.Scene.Name == GameScenes.Hub)
        {
            if (!steps.Contains(Step)) steps.Add(Step);
            FollowOrPutAway();
        }
        Assert.Equal([1, 2, 3, 4, 5, 6, LastStep], steps);
        var weapon = Assert.Single(Get<PlayerGachaInventorySave>().GachaItemsInfos);
        Assert.True(weapon is { IsEquipped: true, Level: 2 });
        Assert.True(Get<ITutorialsSaveProvider>().IsCompleted(TutorialIdConstants.MoveHub1));
    }

    [Fact]
    public void Who_holds_a_pad_follows_it_by_one_button()
    {
        // At most 40 presses of 1.5 seconds, so a lesson that gets stuck fails the test instead of
        // running forever.
        for (var presses = 0; presses < 40 && _game.Scene.Name == GameScenes.Hub; presses++) _game.Tap(PadButton.South, seconds: 1.5);
        Assert.True(Assert.Single(Get<PlayerGachaInventorySave>().GachaItemsInfos) is { IsEquipped: true, Level: 2 });
    }

    [Fact]
    public void Only_what_the_lesson_is_about_can_be_pressed_by_mouse_or_keys()
    {
        // Clicked by its place, so the click meets whatever lies there. The shop button below is
        // pressed directly, without the mouse, and must be refused as well.
        _game.Click(Element("HeroButton").Frame.OnCanvas.Centre);
        Assert.Null(Get<IPopupSystem>().GetLastPopup());
        _game.Scene.Get<Button>("ShopButton").Click();
        Assert.Null(Get<IPopupSystem>().GetLastPopup());
        _game.Tap(Key.Right);   // shows where the keys are
        _game.Tap(Key.Enter);
        Assert.NotNull(Get<IPopupSystem>().GetLastPopup());   // the chest
    }

    [Fact]
    public void No_arrow_lies_on_a_button()
    {
        var seen = 0;
        // Looks at the arrows in view before each move. What counts is the centre of an arrow: it
        // may lie within no active button.
        for (; _game.Scene.Name == GameScenes.Hub; FollowOrPutAway())
            foreach (var arrow in _game.Scene.Root.FindAllBelow<Piece>().Where(piece => piece.SceneObject is { Name: "lessonArrow", IsActiveInScene: true }))
            {
                var place = arrow.SceneObject.Get<Element>().Frame.OnCanvas.Centre;
                Assert.DoesNotContain(
                    _game.Scene.Root.FindAllBelow<Button>(), button => button.SceneObject.IsActiveInScene && button.Element.Frame.OnCanvas.Contains(place));
                seen++;
            }
        // Without this the test would also pass if no arrow had been found at all.
        Assert.True(seen >= LastStep);
    }

    [Fact]
    public void No_chest_from_a_run_comes_between_a_newcomer_and_his_lesson()
    {
        // A chest that would otherwise be offered on coming to the hub. It must neither open a
        // popup nor be used up, so it is still in the save afterwards.
        Get<PlayerTimeChestsSave>().TimeLootBoxInfos.Add(new() { LootId = "timelootbox.common.loot" });
        _game.Scene.Signals.Fire(MoveToHubSignal.Default);
        _game.Run(seconds: 2);
        Assert.Equal(TutorialIdConstants.MoveHub1, Lesson);
        Assert.Null(Get<IPopupSystem>().GetLastPopup());
        Assert.Single(Get<PlayerTimeChestsSave>().TimeLootBoxInfos);
    }

    [Fact]
    public void Marks_stay_small_until_the_player_knows_what_they_are_on()
    {
        Assert.Equal([true, true], Quiet("ShopButton", "MissionButton"));
        _game.Tap(Key.Escape);   // out of the lesson
        // Opening the shop makes its own mark loud; the mission button has not been used and stays
        // quiet.
        _game.Scene.Get<Button>("ShopButton").Click();
        _game.Run(seconds: .5);
        Assert.Equal([false, true], Quiet("ShopButton", "MissionButton"));

        IEnumerable<bool> Quiet(params string[] buttons) => buttons.Select(button => _game.Scene.Get<Piece>(button).Is("quiet"));
    }

    /// <summary>
    /// Each case names the step at which the lesson is disturbed and how. "page closed" is used
    /// only for steps that have a popup open, since the last branch below needs one to close.
    /// </summary>
    [Theory]
    [InlineData(1, "Esc"), InlineData(4, "Esc"), InlineData(LastStep, "Esc")]
    [InlineData(1, "gone"), InlineData(2, "gone"), InlineData(3, "page closed"), InlineData(5, "page closed")]
    [InlineData(2, "other language")]
    public void Whatever_becomes_of_a_lesson_the_hub_stays_open(int step, string end)
    {
        while (Step < step || !Light.SceneObject.IsActiveInScene) FollowOrPutAway();
        // Each branch disturbs the lesson in one way. "gone" switches off all marks the light
        // could point at, and goes over a copy because switching one off may change the
        // collection. "other language" is played by firing the signal for coming to the hub again.
        if (end == "Esc") _game.Tap(Key.Escape);
        else if (end == "gone") foreach (var mark in Get<TutorialAreas>().All.ToArray()) mark.SceneObject.IsActive = false;
        else if (end == "other language") _game.Scene.Signals.Fire(MoveToHubSignal.Default);
        else _game.Scene.Get<PopupShower>().SceneObject.FindBelow<SimplePopup>()!.PressClose();
        // After four seconds the lesson has either ended or lit something again. If it goes on, it
        // is followed to its end, so that the hub can be tried without it.
        _game.Run(seconds: 4);
        if (Lesson != "") Assert.True(Light.SceneObject.IsActiveInScene);   // it goes on with something that can be done
        while (Lesson != "") FollowOrPutAway();
        // A lesson followed to its end may have led into a run, and then there is no hub left to
        // try.
        if (_game.Scene.Name != GameScenes.Hub) return;
        // An open popup is closed first, so that the one found at the end is the settings.
        if (Get<IPopupSystem>().GetLastPopup() is not null) _game.Tap(Key.Escape);
        _game.Scene.Get<Button>("SettingsButton").Click();
        Assert.NotNull(Get<IPopupSystem>().GetLastPopup());
    }

    [Fact]
    public void A_game_killed_in_the_middle_keeps_what_the_lesson_gave_and_goes_on_with_the_rest()
    {
        while (Step < 3) FollowOrPutAway();
        Assert.False(Get<ISaveManager>().IsSaveLock);
        // The texts are copied before the host is disposed. Whatever is written while it closes
        // does not reach the new game, just as when the process is killed.
        var killed = new MemoryPreferences();
        foreach (var key in (string[])["Game", "Consent"]) killed.Write(key, _preferences.Read(key)!);
        _game.Dispose();
        _game = Open(killed);
        Assert.Single(Get<PlayerGachaInventorySave>().GachaItemsInfos);
        Assert.Equal(TutorialIdConstants.MoveHub1, Lesson);
        _game.Run(seconds: 1);
        // The game was killed at step 3 but goes on at step 2: what the chest gave is kept, so
        // step 1 is not repeated, while the later steps are taken up again.
        Assert.Equal(2, Step);   // the chest is open
    }

    [Theory]
    [InlineData(1280, 960), InlineData(2560, 1080), InlineData(960, 540)]
    public void The_light_follows_what_it_shows_in_every_window(int width, int height)
    {
        while (Step < 2 || !Light.SceneObject.IsActiveInScene) FollowOrPutAway();
        // Drawing on a stage of this size tells the game its window; the second after it lets the
        // light and the panel settle in their new places.
        var stage = new Stage { Camera = new(default, new(width, height), 1) };
        _game.Draw(stage);
        _game.Run(seconds: 1);
        var (hole, panel) = (Assert.Single(Light.Holes), Element("_generalPanel").Frame.OnCanvas);
        Assert.True(Vector2.Distance(Element("InventoryButton").Frame.OnCanvas.Centre, hole.Centre) < 10);
        // Cut gives the part two rectangles share. No area shared with the hole means that the
        // panel does not cover the button, and a panel unchanged by cutting it to the canvas lies
        // wholly inside the window.
        Assert.Equal(0, panel.Cut(hole).Width * panel.Cut(hole).Height);
        Assert.Equal(panel, panel.Cut(Rect.Between(0, 0, _game.Scene.Get<Canvas>().Size.X, _game.Scene.Get<Canvas>().Size.Y)));
    }

    [Fact]
    public void A_step_can_speak_in_the_middle_of_the_window_or_say_nothing()
    {
        // The first lesson is already shown after Open, so Shown has a value to take apart.
        var presenter = Get<TutorialPresenter>();
        var (tutorial, step, answer) = presenter.Shown!.Value;
        Present(TutorialTextPosition.Centering);
        Assert.Equal(_game.Scene.Get<Canvas>().Size / 2, Element("_generalPanel").Frame.OnCanvas.Centre);
        Present(TutorialTextPosition.None);
        Assert.True(Light.SceneObject.IsActiveInScene && !Element("_generalPanel").SceneObject.IsActiveInScene);

        void Present(TutorialTextPosition position)
        {
            // Shows the same lesson again from a copy in which all steps have the given position,
            // so it does not matter which step is current and the lesson's own data stay as they
            // are.
            presenter.Present((TutorialModel)tutorial with { Steps = [.. tutorial.Steps.Select(one => (TutorialStepModel)one with { TextPosition = position })] }, step, answer);
            _game.Run(seconds: 1);
        }
    }

    [Fact]
    public void Nobody_is_taught_what_he_knows_or_cannot_pay()
    {
        // Ends the first lesson, so that the hub's start could bring the second. It cannot be paid
        // for and does not begin; once a hero has gained a level, it counts as completed without
        // having been shown.
        _game.Tap(Key.Escape);
        _game.Scene.Signals.Fire(new HubStartSignal());
        Assert.Equal("", Lesson);   // the hero's next level needs crystals
        _game.Scene.Signals.Fire(new HeroLvlUpSignal("player.crossbowman"));
        Assert.True(Get<ITutorialsSaveProvider>().IsCompleted(TutorialIdConstants.MoveHub2));
    }

    [Fact]
    public void A_lesson_that_is_in_no_table_ends_and_is_reported()
    {
        _game.Tap(Key.Escape);
        var faults = new List<string>();
        // Listens before the lesson is started, so a fault noted at any point from there on is
        // caught. The list must hold exactly one.
        Get<FaultLog>().Noted += fault => faults.Add(fault.Message);
        Get<ITutorialsSaveProvider>().StartTutorial("id.tutorial.gone");
        _game.Scene.Signals.Fire(new HeroLvlUpSignal("player.crossbowman"));
        Assert.Equal("", Lesson);
        Assert.Equal(["Tutorial mode is null! Id: id.tutorial.gone"], faults);
    }

    [Theory]
    [InlineData(true, "")]
    [InlineData(false, TutorialIdConstants.MoveHub2)]
    public void A_lesson_waits_until_the_player_has_said_whether_his_run_goes_on(bool goesOn, string expected)
    {
        _game.Tap(Key.Escape);   // the first lesson
        // Makes the second lesson affordable, so that only the open question about the run can
        // hold it back.
        Get<IUserInventory>().AddConsumable(new() { Id = "id.consumable.experience.white.1.1", Rank = 1, Quantity = 500 });   // for the second
        _game.Scene.Get<Button>("_startSmMissionButton").Click();
        _game.Run(seconds: 1);
        _game.Dispose();
        // Opens on the same preferences, where a run has been begun but not finished, so the game
        // asks whether it goes on.
        _game = Open();
        _game.Run(seconds: 3);

        // The last button says that the run goes on, the one before it that it does not. Only the
        // second answer lets the lesson begin; in both cases it is not yet completed.
        _game.Scene.Root.FindAllBelow<Button>()[goesOn ? ^1 : ^2].Click();
        _game.Run(seconds: 3);
        Assert.Equal((expected, false), (Lesson, Get<ITutorialsSaveProvider>().IsCompleted(TutorialIdConstants.MoveHub2)));
    }

    [Fact]
    public void Who_has_been_in_the_hub_before_there_were_lessons_gets_none()
    {
        _game.Dispose();
        // This save has been in the hub but knows no lessons. None may start, and a lesson such as
        // PowerAttack must count as done.
        _game = Open(PreparedSaves.Of(PreparedGame.Hub));
        Assert.Equal("", Lesson);
        Assert.True(Get<ITutorialsSaveProvider>().IsCompleted(TutorialIdConstants.PowerAttack));
    }

    /// <summary>
    /// Without preferences of its own the host gets those of the test, and so goes on from what an
    /// earlier one saved. Reports are ignored here; the test on an unknown lesson listens to the
    /// FaultLog instead.
    /// </summary>
    private GameHost Open(IPreferences? preferences = null)
    {
        var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = preferences ?? _preferences }, report: (_, _) => { });
        game.Run(seconds: 1);
        return game;
    }

    private void FollowOrPutAway()
    {
        // Matches only a visible light with at least one hole and takes the first. A hidden light,
        // or one without holes, leads to PutAway.
        if (Light is { SceneObject.IsActiveInScene: true, Holes: [var hole, ..] }) _game.Click(hole.Centre);
        else _game.PutAway();
        _game.Run(seconds: 1);
    }

    private Element Element(string name) => _game.Scene.Get<Element>(name);

    private T Get<T>() => _game.Get<T>();
}
