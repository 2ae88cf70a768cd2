/*
 * Follows the player from the title into the hub or a run and back, also with damaged, outdated or
 * unwritable saves. The host is built at the first use of Game, so a test can write a save or put
 * a host of its own in place before that. The preferences belong to the test and outlive the host:
 * disposing of it and setting the field to null makes the next use start the game again from what
 * was saved. OpenHub is the usual way in. Get asks the current game, so its services are fetched
 * anew after a restart.
 */
using Brevane.Engine.Audio;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Links;
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Sessions;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Hub;

public sealed class WayIntoTheGameTests : IDisposable
{
    private readonly MemoryPreferences _preferences = new();
    private GameHost? _game;

    private static readonly UrlConstants Links = new() { Market = "https://tarnwick.example", SupportMail = "support@tarnwick.example" };

    /// <summary>
    /// Builds the default host once and then returns it. A save that has to be there from the start
    /// must be written before the first use.
    /// </summary>
    private GameHost Game => _game ??= new(scene: GameScenes.Start, machine: new() { Preferences = _preferences, Links = Links });

    public void Dispose() => _game?.Dispose();

    [Fact]
    public void A_new_game_leads_from_the_title_straight_into_the_first_run()
    {
        Tap();
        Game.Run(seconds: 1);

        Assert.Equal(GameScenes.Level, Game.Scene.Name);
        // Loads the save again, so that the checks below speak of what was written and not only of
        // what the running game holds.
        Get<ISaveManager>().TryLoad();
        var run = Get<ILevelParametersSaveProvider>();
        Assert.True(run.IsOnLevel);
        Assert.Equal(1, run.CurrentSegmentIndex);
        Assert.Equal("dungeon.castle", run.CurrentEnvironmentId);
    }

    [Fact]
    public void The_hub_leads_into_battle_and_back()
    {
        OpenHub();

        Click("_startSmMissionButton");
        Game.Run(seconds: .5);
        Assert.Equal(GameScenes.Level, Game.Scene.Name);

        Game.Scene.Signals.Fire(MoveToHubSignal.Default);
        Game.Run(seconds: 1);
        Assert.Equal(GameScenes.Hub, Game.Scene.Name);
        Assert.False(Game.Scene.Get<LoadScreen>().SceneObject.IsActive);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_presses_again_and_again_at_the_title_still_sees_the_hub(bool hasPad)
    {
        PreparedSaves.Write(PreparedGame.Hub, _preferences);
        // Each press lasts .12 seconds, and they go on for as long as the load screen is up. A
        // press that got through to the hub would start a run there, and the scene would no longer
        // be the hub two seconds later.
        do
        {
            if (hasPad) Game.Tap(PadButton.South, seconds: .12);
            else Game.Tap(Key.Enter, seconds: .12);
        }
        while (Game.Scene.Get<LoadScreen>().SceneObject.IsActive);
        Game.Run(seconds: 2);
        Assert.Equal(GameScenes.Hub, Game.Scene.Name);
    }

    [Fact]
    public void At_the_title_a_pad_leads_into_the_game_and_not_to_the_browser()
    {
        List<Uri> opened = [];
        PreparedSaves.Write(PreparedGame.Hub, _preferences);
        var links = new UrlConstants { News = "https://tarnwick.example" };
        // Addresses that the game opens are added to the list, so no browser starts. The news
        // address and the language together bring up the button that the pad must not end on.
        _game = new(scene: GameScenes.Start, machine: new() { Preferences = _preferences, Language = new(LanguageCode.Russian), Links = links, Browse = opened.Add });
        Assert.True(Game.Scene.Get<Button>("_vkButton").SceneObject.IsActiveInScene);
        // Two steps down and a press, half a second each. The focus has to stay with the way into
        // the game, although a visible button leads to a page.
        foreach (var button in (PadButton[])[PadButton.Down, PadButton.Down, PadButton.South]) Game.Tap(button, seconds: .5);
        Game.Run(seconds: 1);
        Assert.Equal((GameScenes.Hub, 0), (Game.Scene.Name, opened.Count));
    }

    [Theory]
    [InlineData(LanguageCode.Russian, true)]
    [InlineData(LanguageCode.English, false)]
    public void The_titles_words_pulse_for_readers_of_our_pages_but_no_button_leads_there_before_there_is_one(LanguageCode language, bool pulse)
    {
        _game = new(scene: GameScenes.Start, machine: new() { Preferences = _preferences, Language = new(language), Links = new() });
        Game.Run(seconds: 1);
        // A scale above 1.1 after one second shows that the text is pulsing.
        Assert.Equal(pulse, Game.Scene.Get<Label>("_playText").SceneObject.LocalScale.X > 1.1f);
        // The game already stands at the title here. The save that OpenHub writes still counts,
        // because it is read on the way in.
        OpenHub();
        Assert.False(Game.Scene.Root.FindChild("CommunityButton")!.IsActive);
        Game.Click("SettingsButton");
        Assert.False(Game.Scene.Root.FindChild("_communityButtonsGo")!.IsActive);
    }

    [Fact]
    public void Until_the_first_run_is_won_no_way_leads_through_the_village()
    {
        _preferences.Write("Consent", bool.FalseString);
        Tap();
        Assert.Equal(["story_castle"], PlacesOnTheWay());
        Game.Scene.Signals.Fire(MoveToHubSignal.Default);   // as after a defeat
        Assert.Equal(["story_castle"], PlacesOnTheWay());

        // Starts the game again over the same preferences, now with a save whose first run is won.
        // The way then leads past the tavern.
        _game!.Dispose();
        _game = null;
        PreparedSaves.Write(PreparedGame.Hub, _preferences);
        Tap();
        Assert.Equal(["story_tavern"], PlacesOnTheWay());

        // Takes 60 single steps and notes the backdrop in each one in which the load screen is up.
        // The set holds every picture once, so one entry means that nothing else was seen in
        // between.
        HashSet<string?> PlacesOnTheWay()
        {
            HashSet<string?> places = [];
            for (var steps = 0; steps < 60; steps++)
            {
                Game.Step();
                if (Game.Scene.Get<LoadScreen>().SceneObject is { IsActive: true } screen) places.Add(screen.GetBelow<LivingScene>().Backdrop);
            }
            return places;
        }
    }

    [Fact]
    public void A_new_act_has_begun_for_good_even_if_the_game_is_killed_right_then()
    {
        OpenHub();
        foreach (var mission in (int[])[10, 11]) Get<IStoryModeProgressProvider>().TrySetNextMission(mission);
        Click("_startSmMissionButton");   // takes the rewards
        Click("_startSmMissionButton");
        Game.Run(seconds: .5);
        // Reads the stored text itself. The test neither saves nor closes the game, so the mission
        // can only be there if starting the run wrote it at once.
        Assert.Contains("mission.11", _preferences.Read("Game"));
    }

    [Fact]
    public void A_run_that_has_ended_is_put_away_and_one_that_was_interrupted_is_offered()
    {
        OpenHub();
        var run = Get<ILevelParametersSaveProvider>();
        (run.IsOnLevel, run.IsLevelCompleted, run.EndSegmentWay) = (true, true, EndSegmentWay.Death);
        Assert.Null(ReturnToHub());
        Assert.False(Get<ILevelParametersSaveProvider>().IsOnLevel);

        Click("_startSmMissionButton");
        Game.Run(seconds: 1);
        Assert.NotNull(ReturnToHub());
        Tap(Key.Escape);
        Game.Run(seconds: .5);
        Assert.True(Get<ILevelParametersSaveProvider>().IsOnLevel);   // a slip of the finger must not end it

        // A segment that no longer exists cannot be gone on with, so this run is dropped without a
        // question.
        Get<ILevelParametersSaveProvider>().CurrentSegmentId = "gone with an update";
        Assert.Null(ReturnToHub());
        Assert.False(Get<ILevelParametersSaveProvider>().IsOnLevel);

        IPopupConfig? ReturnToHub()
        {
            // Saved at once and only then sent to the hub, so that the changes just made to the
            // run are part of what the hub finds. The result is the window that is open there, or
            // null.
            Get<ISaveManager>().Save(isInstant: true);
            Game.Scene.Signals.Fire(MoveToHubSignal.Default);
            Game.Run(seconds: 1);
            return Get<IPopupSystem>().GetLastPopup();
        }
    }

    [Fact]
    public void The_first_run_goes_on_in_another_language_and_from_its_second_floor_on_after_a_break()
    {
        Tap();
        Game.Run(seconds: 1);
        var run = Get<ILevelParametersSaveProvider>();
        var seed = run.LevelGenerationSeed;
        // Leaving the first run on its first floor leads straight back into it. The same seed
        // shows that the floor is the one from before and not a new one.
        Game.Scene.Signals.Fire(MoveToHubSignal.Default);
        Game.Run(seconds: 1);
        Assert.Equal((GameScenes.Level, seed), (Game.Scene.Name, Get<ILevelParametersSaveProvider>().LevelGenerationSeed));

        Game.Scene.Signals.Fire(EndLevelSignal.NextLevel);
        Game.Run(seconds: 1);
        // The second floor has a seed of its own, which has to be the same after the restart.
        seed = Get<ILevelParametersSaveProvider>().LevelGenerationSeed;
        Restart();
        Assert.Equal(GameScenes.Hub, Game.Scene.Name);
        // From the second floor on, the hub comes first and offers the run. The first Enter shows
        // where the keys are, the second accepts.
        Tap(Key.Enter);
        Tap(Key.Enter);
        Game.Run(seconds: 1);
        run = Get<ILevelParametersSaveProvider>();
        Assert.Equal((GameScenes.Level, 1, seed), (Game.Scene.Name, run.CurrentLevelIndex, run.LevelGenerationSeed));

        void Restart()
        {
            _game!.Dispose();
            _game = null;
            Tap();
            Game.Run(seconds: 1);
        }
    }

    [Fact]
    public void Whoever_clicks_on_at_the_title_does_not_give_up_the_run_that_waits()
    {
        PreparedSaves.Write(PreparedGame.InRun, _preferences);
        // The saved game is a JSON text inside another one, so its quotes have a backslash before
        // them, and the raw strings match that. Floor 1 in place of 0 makes the hub offer the run.
        _preferences.Write("Game", _preferences.Read("Game")!.Replace("""CurrentLevelIndex\": 0""", """CurrentLevelIndex\": 1"""));
        Tap();
        Game.Run(seconds: 1);
        // Measures where the button that gives up the run lies. The game is then started afresh,
        // so that the clicks fall on this spot from the title on.
        var no = Game.Scene.Root.FindAllBelow<ButtonPopupComponent>()[0].Button.Element.Frame.OnCanvas.Centre;
        _game!.Dispose();
        _game = null;
        for (var clicks = 0; clicks < 7; clicks++) Click();
        // After seven clicks a quarter of a second apart the offer is open and has not been
        // answered. A click meant for the title must not decide about the run.
        Assert.NotNull(Get<IPopupSystem>().GetLastPopup());
        Game.Run(seconds: .5);
        Assert.True(Get<ILevelParametersSaveProvider>().IsOnLevel);
        // The same spot does end the run once the offer has stood for a while. This also proves
        // that the earlier clicks were aimed at the button.
        Click();
        Assert.False(Get<ILevelParametersSaveProvider>().IsOnLevel);

        void Click()
        {
            Game.Click(no);
            Game.Run(seconds: .25);
        }
    }

    [Fact]
    public void Whose_mission_an_update_took_away_goes_on_from_the_last_one_that_is_open()
    {
        PreparedSaves.Write(PreparedGame.Middle, _preferences);
        // Two changes to the saved text: the current mission gets an id that no longer exists, and
        // the act is marked as complete. The story has to fall back to mission 15 and open the act
        // again.
        _preferences.Write("Game", _preferences.Read("Game")!.Replace("mission.15", "gone").Replace("""IsActCompleted\": false""", """IsActCompleted\": true"""));
        _game = new(scene: GameScenes.Hub, machine: new() { Preferences = _preferences });
        Game.Run(seconds: 1);
        var story = Get<IStoryModeProgressProvider>();
        Assert.Equal((15, false), (story.CurrentMissionIndex, story.IsActComplectedRx.CurrentValue));
    }

    [Fact]
    public void A_new_player_is_asked_once_for_a_rating()
    {
        OpenHub();
        Get<IStoryModeProgressProvider>().TrySetNextMission(5);
        Assert.Null(Get<IPopupSystem>().GetLastPopup());
        Get<IStoryModeProgressProvider>().TrySetNextMission(6);
        // Reaching mission 6 brings the question, mission 5 did not. Coming back to the hub with
        // mission 6 still current must not bring it again.
        Assert.Single(Game.Scene.Root.FindAllBelow<RateUsPage>());

        Game.Scene.Signals.Fire(MoveToHubSignal.Default);
        Game.Run(seconds: 1);
        Assert.Equal(6, Get<IStoryModeProgressProvider>().CurrentMissionIndex);
        Assert.Null(Get<IPopupSystem>().GetLastPopup());
    }

    [Fact]
    public void A_damaged_save_is_told_and_the_game_begins_anew()
    {
        // An opening brace alone is not valid JSON, so reading the save fails.
        _preferences.Write("Game", "{");
        List<Exception> faults = [];
        _game = new(scene: GameScenes.Hub, machine: new() { Preferences = _preferences }, report: (_, fault) => faults.Add(fault));
        Game.Run(seconds: 5);
        // Even after five seconds the hub has not moved on to the new game. It waits until the
        // player has closed the message.
        Assert.Equal(GameScenes.Hub, Game.Scene.Name);   // until it is read
        Tap(Key.Enter);   // shows where the keys are
        Tap(Key.Enter);
        Game.Run(seconds: .5);

        Assert.Contains("cannot be read", Assert.Single(faults).Message);
        Assert.Equal(GameScenes.Level, Game.Scene.Name);
        // The text that could not be read is kept under another key, so starting anew does not
        // destroy it.
        Assert.Equal("{", _preferences.Read("Game.set-aside"));
    }

    [Fact]
    public void With_a_full_disk_the_player_knows_and_can_play()
    {
        _game = new(scene: GameScenes.Start, machine: new() { Preferences = new FullDisk() });
        Tap();
        Game.Run(seconds: 2);
        Game.Draw(new() { Camera = new(default, new(1280, 720), 1) });

        Assert.Equal(GameScenes.Level, Game.Scene.Name);
        Assert.NotNull(Get<ICharactersContainer>().HeroRx.CurrentValue);
        // The run has begun but stands still while the message is open, so the hero comes to no
        // harm as the player reads.
        Assert.True(Get<IPauseService>().IsPaused.Value);
        Assert.NotNull(Game.Scene.Root.FindAllBelow<Label>().FirstOrDefault(label => label.Text.StartsWith("Your progress isn't being saved")));

        // Closes one window after another until none is left and lets the game run for .2 seconds
        // after each. The pause has to end with the last of them.
        for (; Get<IPopupSystem>().GetLastPopup() is { } window; Game.Run(seconds: .2)) Get<IPopupSystem>().Close(window);
        Assert.False(Get<IPauseService>().IsPaused.Value);
    }

    [Fact]
    public void The_next_mission_is_described_in_the_same_way_after_a_restart()
    {
        OpenHub();
        var length = Length();
        Get<ISaveManager>().Save(isInstant: true);
        _game!.Dispose();
        _game = null;
        Tap();
        Game.Run(seconds: .5);
        // The fixed word keeps the comparison below from passing with two empty texts.
        Assert.Equal("Short", length);
        Assert.Equal(length, Length());

        string Length()
        {
            Game.Draw(new() { Camera = new(default, new(1280, 720), 1) });
            return Game.Scene.Get<Label>("_durationValue").Text;
        }
    }

    [Fact]
    public void Keys_and_a_pad_do_what_the_mouse_does()
    {
        OpenHub();
        Tap(Key.Up);      // shows where the keys are: on the green button
        Tap(Key.Up);      // to the purse above it, which leads to the shop
        Tap(Key.Enter);
        Game.Run(seconds: .5);
        Assert.NotNull(Get<IPopupSystem>().GetLastPopup());

        Tap(Key.Escape);
        Game.Run(seconds: .5);
        Assert.Null(Get<IPopupSystem>().GetLastPopup());

        Game.Tap(PadButton.Down);
        // South presses the green button, which starts the run just as a click does.
        Game.Tap(PadButton.South, seconds: .5);
        Assert.Equal(GameScenes.Level, Game.Scene.Name);
    }

    [Fact]
    public void Sounds_that_were_switched_off_stay_off_at_the_next_start()
    {
        var sounds = new SilentPlayer();
        PreparedSaves.Write(PreparedGame.Hub, _preferences);
        _game = new(scene: GameScenes.Start, machine: new() { Preferences = _preferences, Sounds = sounds });
        // Shows that sounds do play at the title as long as nobody has switched them off.
        Assert.Contains("HubAmbientPlay", sounds.Played);
        Tap();
        Game.Run(seconds: 1);
        Click("SettingsButton");
        Game.Step();
        Click("_soundSwitch");
        Assert.Equal(0, sounds.Volume);
        _game.Dispose();

        // The variable is given the new player in the same expression, so the checks below look at
        // that one. Its volume of 0 comes from the saved setting and cannot be left over from the
        // first start.
        _game = new(scene: GameScenes.Start, machine: new() { Preferences = _preferences, Sounds = sounds = new SilentPlayer() });
        Assert.Equal(0, sounds.Volume);
        Tap();
        Game.Run(seconds: 1);
        // Checked again in the hub, because loading the game must not turn the sound up again.
        Assert.Equal(0, sounds.Volume);
    }

    [Fact]
    public void A_letter_to_the_makers_says_what_they_need_to_know()
    {
        List<Uri> opened = [];
        PreparedSaves.Write(PreparedGame.Hub, _preferences);
        _game = new(scene: GameScenes.Hub, machine: new() { Preferences = _preferences, Links = Links, Browse = opened.Add });
        Game.Run(seconds: 1);
        Click("SettingsButton");
        Game.Step();
        Click("_feedbackButton");

        var mail = Assert.Single(opened);
        Assert.Equal("mailto", mail.Scheme);
        // In a mail address a plus is an ordinary character and not a space. Spaces have to be
        // written as %20, or the letter would be full of plus signs.
        Assert.DoesNotContain("+", mail.Query);
        Assert.Contains("UserId: " + Get<IIdentificationProvider>().UserId, Uri.UnescapeDataString(mail.Query));
    }

    [Theory]
    [InlineData("segment.01")]
    [InlineData("dungeon.castle")]
    [InlineData("story.01")]
    public void A_run_of_which_an_update_has_taken_something_away_is_drawn_anew(string gone)
    {
        PreparedSaves.Write(PreparedGame.InRun, _preferences);
        // Every place where the id stands in the save is changed, so the run points to something
        // the game no longer knows. The cases take away a segment, a dungeon and a story in turn.
        _preferences.Write("Game", _preferences.Read("Game")!.Replace(gone, "gone"));
        _game = new(machine: new() { Preferences = _preferences });
        Game.Run(seconds: 2);

        Assert.Equal(GameScenes.Level, Game.Scene.Name);
        // A hero in the level shows that a floor was really built, not merely that the scene was
        // opened.
        Assert.NotNull(Get<ICharactersContainer>().HeroRx.CurrentValue);
    }

    [Fact]
    public void A_floor_that_cannot_be_built_leads_to_the_title_which_says_why()
    {
        PreparedSaves.Write(PreparedGame.InRun, _preferences);
        // Floor 99 is beyond the end of the run. Unlike a missing id this is not drawn anew:
        // building fails, one fault is reported and the title shows a message.
        _preferences.Write("Game", _preferences.Read("Game")!.Replace("""CurrentLevelIndex\": 0""", """CurrentLevelIndex\": 99"""));
        List<Exception> faults = [];
        _game = new(machine: new() { Preferences = _preferences }, report: (_, fault) => faults.Add(fault));
        Game.Run(seconds: 1);

        Assert.Equal("The run has no such floor.", Assert.Single(faults).Message);
        Assert.Equal(GameScenes.Start, Game.Scene.Name);
        Assert.NotNull(Get<IPopupSystem>().GetLastPopup());
    }

    /// <summary>
    /// Brings the game from the title to the hub and checks that it has arrived with the load
    /// screen gone, so that later clicks do not meet that screen.
    /// </summary>
    private void OpenHub()
    {
        PreparedSaves.Write(PreparedGame.Hub, _preferences);
        Tap();
        Game.Run(seconds: 1);
        Assert.Equal(GameScenes.Hub, Game.Scene.Name);
        Assert.False(Game.Scene.Get<LoadScreen>().SceneObject.IsActive);
    }

    private void Tap(Key key = Key.Space) => Game.Tap(key);

    /// <summary>
    /// Calls the button's own click by name without moving the pointer, so it does not test whether
    /// something lies over the button.
    /// </summary>
    private void Click(string name) => Game.Scene.Get<Button>(name).Click();

    private T Get<T>() => Game.Get<T>();

    /// <summary>Nothing can be kept but in memory.</summary>
    private sealed class FullDisk : IPreferences
    {
        private readonly MemoryPreferences _memory = new();

        public Kept Find(string key) => _memory.Find(key);

        public string? ReadEarlier(string key) => null;

        /// <summary>
        /// The text does go into memory, but the answer is turned round: a write that worked is
        /// reported as failed. The game can read back what it wrote and still learns that nothing
        /// is being kept.
        /// </summary>
        public bool Write(string key, string text) => !_memory.Write(key, text);

        /// <summary>
        /// Builds the text and writes it at once, then returns a finished task with the same
        /// answer, so nothing is left to wait for.
        /// </summary>
        public Task<bool> WriteSoon(string key, Lazy<string> text) => Task.FromResult(Write(key, text.Value));

        /// <summary>
        /// Setting a text aside fails as well, since that too would need room on the disk.
        /// </summary>
        public bool SetAside(string key, string newKey) => false;
    }
}
