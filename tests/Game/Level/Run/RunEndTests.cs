/*
 * Checks how a run in the level scene can pause, end or go on: by menu, lost focus, death,
 * revival, victory or a restart of the game. xUnit builds the class anew for each test case, so
 * the constructor starts a game in the hub, enters a mission and hands the test a run that is one
 * second old. Tests then drive the simulated clock through Run, Tap and Click, and read saves and
 * services through Get. Fall and Watch bundle the two long waits, for the question after a death
 * and for an advert. Nothing happens between calls, so the seconds given are part of what is
 * tested.
 */
using System.Numerics;
using Brevane.Engine.Audio;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Sessions;
using Brevane.Tarnwick.Settings;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Tests.Runs;

public sealed class RunEndTests : IDisposable
{
    /// <summary>
    /// Kept in a field because one test opens a second game on the same preferences while the first
    /// is still there.
    /// </summary>
    private readonly IPreferences _preferences = PreparedSaves.Of(PreparedGame.Hub);
    private readonly GameHost _game;

    public RunEndTests()
    {
        _game = new(scene: GameScenes.Hub, machine: new() { Preferences = _preferences });
        _game.Run(seconds: 1);
        // The click needs a hub that has already run for a moment, and the second after it brings
        // the level up before a test begins.
        _game.Click("_startSmMissionButton");
        _game.Run(seconds: 1);
    }

    private bool IsPaused => Get<IPauseService>().IsPaused.Value;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Esc_or_the_menu_button_pauses_the_run_and_lets_it_go_on(bool hasPad)
    {
        Tap();
        Assert.True(IsPaused);
        Tap();
        Assert.False(IsPaused);
        // An ended pause is not enough: the popup that came with it has to be gone as well.
        Assert.Null(Get<IPopupSystem>().GetLastPopup());

        void Tap()
        {
            if (hasPad) _game.Tap(PadButton.Menu, seconds: .3);
            else _game.Tap(Key.Escape, seconds: .3);
        }
    }

    [Fact]
    public void Whoever_turns_to_another_window_finds_the_run_paused()
    {
        _game.Input.AreAway = true;
        _game.Run(seconds: .1);
        Assert.True(IsPaused);
        // Coming back is followed by a single Esc. Had the return itself ended the pause, that Esc
        // would open the menu again and the last check would fail.
        _game.Input.AreAway = false;
        _game.Tap(Key.Escape, seconds: .3);
        Assert.False(IsPaused);
    }

    [Fact]
    public void A_pad_that_runs_out_of_power_leaves_nobody_standing_among_enemies()
    {
        var pad = _game.Input.Pad;
        pad.IsConnected = true;
        pad.Tilt(Vector2.UnitX, default);
        _game.Run(seconds: .1);
        // Shows that plugging in and tilting do not pause by themselves, so the pause below comes
        // from the lost connection.
        Assert.False(IsPaused);
        pad.IsConnected = false;
        pad.Tilt(default, default);
        _game.Run(seconds: .1);
        Assert.True(IsPaused);
    }

    [Fact]
    public void A_run_that_is_given_up_leads_to_the_hub()
    {
        _game.Tap(Key.Escape, seconds: .3);
        _game.Click("_giveUpButton");
        // Index 1 is the second button of the question, the one that confirms giving up.
        ClickPopup(1);
        _game.Run(seconds: 1);

        Assert.Equal(GameScenes.Hub, _game.Scene.Name);
        Assert.False(Get<LevelParametersSave>().IsOnLevel);
    }

    [Fact]
    public void A_mission_that_is_tried_again_has_other_music()
    {
        // Read before the first run is given up, as the second mission replaces it.
        var music = Get<ISoundPlayer>().Surroundings;
        _game.Tap(Key.Escape, seconds: .3);
        _game.Click("_giveUpButton");
        ClickPopup(1);
        _game.Run(seconds: 1);
        _game.Click("_startSmMissionButton");
        _game.Run(seconds: 1);
        Assert.NotEqual(music, Get<ISoundPlayer>().Surroundings);
    }

    [Fact]
    public void Enter_pressed_once_too_often_does_not_give_up_the_run()
    {
        _game.Tap(Key.Escape, seconds: .3);
        _game.Click("_giveUpButton");
        // Three rounds of half a second's wait and one Enter. The wait gives the question time to
        // accept a key, so it is its preselected answer that is tested and not just a press that
        // came too early.
        for (var times = 0; times < 3; times++)
        {
            _game.Run(seconds: .5);
            _game.Tap(Key.Enter, seconds: .3);
        }
        _game.Run(seconds: 1);
        Assert.Equal(GameScenes.Level, _game.Scene.Name);
        Assert.True(Get<LevelParametersSave>().IsOnLevel);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_hammers_on_when_he_falls_buys_nothing_before_he_has_stopped(bool hasPad)
    {
        (Get<IHardMoneyProvider>().Quantity, Get<PlayerLevelSave>().ResurrectedByAdCounter) = (150, 1);
        _game.Hero.Entity.Append(new Damage(1_000_000, DamageType.Base));
        // Waits for the very moment of the pause instead of a fixed time, because the presses
        // below are measured from when the question appears.
        _game.Await(() => IsPaused);
        _game.Run(seconds: .1);
        // The point is taken once, so that the mouse hits the same spot of the canvas whatever
        // state the button is in.
        var place = _game.Scene.Get<Button>("_hardButton").Element.Frame.OnCanvas.Centre;
        for (var presses = 0; presses < 5; presses++) Press();
        Assert.Equal(150u, Get<IHardMoneyProvider>().Quantity);
        // Presses with about .3 seconds between them buy nothing, however many there are. This
        // adds another .3, and after a rest of some .6 seconds the next press counts: 150 - 100 =
        // 50.
        _game.Run(seconds: .3);
        Press();
        Assert.Equal(50u, Get<IHardMoneyProvider>().Quantity);

        void Press()
        {
            if (hasPad) _game.Tap(PadButton.South);
            else _game.Click(place);
            _game.Run(seconds: .3);
        }
    }

    [Fact]
    public void Whoever_has_seen_the_question_answers_it_by_Enter_as_soon_as_that_has_shown_what_it_would_choose()
    {
        (Get<IHardMoneyProvider>().Quantity, Get<PlayerLevelSave>().ResurrectedByAdCounter) = (150, 1);
        Fall();
        // The first Enter leaves the 150 crystals alone and merely shows the choice; the second
        // one pays 100.
        _game.Tap(Key.Enter, seconds: .2);
        Assert.Equal(150u, Get<IHardMoneyProvider>().Quantity);
        _game.Tap(Key.Enter, seconds: .2);
        Assert.Equal(50u, Get<IHardMoneyProvider>().Quantity);
    }

    [Fact]
    public void A_fallen_hero_gets_up_for_crystals_as_long_as_there_are_any()
    {
        (Get<IHardMoneyProvider>().Quantity, Get<PlayerLevelSave>().ResurrectedByAdCounter) = (150, 1);
        Fall();
        _game.Click("_hardButton");
        Assert.False(IsPaused);
        Assert.Equal(50u, Get<IHardMoneyProvider>().Quantity);

        _game.Run(seconds: 3);   // safe for a moment
        Fall();
        _game.Click("_hardButton");   // 300 are asked for now
        // The 50 crystals left do not reach the new price, so the click changes nothing and the
        // question stays open for the way home.
        Assert.True(IsPaused);
        _game.Click("_home");
        _game.Run(seconds: 1);
        Assert.Equal(GameScenes.Hub, _game.Scene.Name);
    }

    [Fact]
    public void A_tip_raises_a_fallen_hero_once_in_a_run_and_whoever_pays_instead_keeps_it_for_the_next_fall()
    {
        Get<IHardMoneyProvider>().Quantity = 1000;
        Fall();
        // Pays although the advert is on offer too: 1000 - 100 = 900. That the advert still works
        // at the second fall proves that paying did not use it up.
        _game.Click("_hardButton");
        Assert.Equal((false, 900u), (IsPaused, Get<IHardMoneyProvider>().Quantity));
        _game.Run(seconds: 3);   // safe for a moment
        Fall();
        Watch("_adRewardButton");
        Assert.False(IsPaused);
        _game.Run(seconds: 3);   // safe for a moment
        // Takes away the waiting time between adverts, so that a hidden button can only mean that
        // this run has had its one revival by advert.
        Get<AdvertsSave>().NextAt = default;
        Fall();
        Assert.False(_game.Scene.Root.FindChild("_adRewardButton")!.IsActive);
        Assert.True(_game.Scene.Root.FindChild("_hardButton")!.IsActive);
    }

    [Fact]
    public void A_tip_that_is_gone_leaves_the_way_to_pay()
    {
        (Get<IHardMoneyProvider>().Quantity, Get<PlayerLevelSave>().ResurrectedByHardCounter) = (1000, 0);
        Fall();
        // Set after the fall, while the question is already open with its advert button. The click
        // then finds the advert out of reach, hides the button and leaves the hero down, so paying
        // must still work.
        Get<AdvertsSave>().NextAt = Get<IUserSessionsProvider>().Played + TimeSpan.FromMinutes(5);
        _game.Click("_adRewardButton");
        Assert.False(_game.Scene.Root.FindChild("_adRewardButton")!.IsActive);
        _game.Click("_hardButton");
        Assert.False(IsPaused);
    }

    [Fact]
    public void A_pad_that_asks_for_a_tip_that_is_gone_goes_on_at_paying_not_at_the_way_home()
    {
        Get<IHardMoneyProvider>().Quantity = 1000;
        // One press before the fall, so that the player is already on the pad when the question
        // opens.
        _game.Tap(PadButton.South, seconds: .5);
        Fall();
        Get<AdvertsSave>().NextAt = Get<IUserSessionsProvider>().Played + TimeSpan.FromMinutes(5);
        // The first press asks for the missing advert, the second lands on whatever is chosen
        // next. Paying leaves 1000 - 100 = 900 in the level; had the choice moved to the way home,
        // the scene would be the hub.
        for (var presses = 0; presses < 2; presses++) _game.Tap(PadButton.South, seconds: .6);
        Assert.Equal((GameScenes.Level, false, 900u), (_game.Scene.Name, IsPaused, Get<IHardMoneyProvider>().Quantity));
    }

    [Fact]
    public void Whoever_only_changes_the_language_plays_on_without_another_question()
    {
        // The seed tells the same floor from a newly generated one, which the scene's name alone
        // could not.
        var floor = Get<LevelParametersSave>().LevelGenerationSeed;
        Get<IConfirmLanguageChangePopupPresenter>().Present(LanguageCode.Russian);
        _game.Click(_game.Scene.Root.FindAllBelow<ButtonPopupComponent>().Last().SceneObject.Get<Button>());
        _game.Run(seconds: 2);
        Assert.Equal((GameScenes.Level, floor), (_game.Scene.Name, Get<LevelParametersSave>().LevelGenerationSeed));
    }

    [Fact]
    public void Whoever_ends_the_game_before_he_is_asked_whether_he_gets_up_is_asked_nothing_else_then()
    {
        _game.Hero.Entity.Append(new Damage(1_000_000, DamageType.Base));
        // Far shorter than the 2.5 seconds that Fall allows, so the game is left before the
        // question has come up.
        _game.Run(seconds: .2);
        using var again = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = _preferences });
        // The second game starts in the hub and gets no input. The button of the question can
        // therefore only appear because the fall was already in the shared preferences.
        again.Await(() => again.Scene.Root.FindChild("_home") is not null);
    }

    [Theory]
    [InlineData(true, "_adRewardButton")]
    [InlineData(false, "_hardButton")]
    public void A_pad_begins_at_getting_up_whatever_that_costs(bool hasTip, string wanted)
    {
        (Get<IHardMoneyProvider>().Quantity, Get<PlayerLevelSave>().ResurrectedByAdCounter) = (150, hasTip ? 0 : 1);
        // A counter of 0 leaves the revival by advert open, 1 marks it as used. The press then
        // puts the player on the pad before the fall.
        _game.Tap(PadButton.South, seconds: .5);
        Fall();
        _game.Run(seconds: 2);
        // Climbs from one button of the popup to the canvas that holds it and asks that canvas for
        // its choice. With nothing chosen the name is null and the check fails.
        Assert.Equal(wanted, _game.Scene.Root.FindChild("_home")!.FindAbove<Canvas>()!.Chosen?.SceneObject.Name);
    }

    [Fact]
    public void Esc_gives_no_last_chance_away()
    {
        Get<PlayerLevelSave>().ResurrectedByHardCounter = 3;   // all that crystals can buy
        Fall();
        _game.Tap(Key.Escape, seconds: .3);
        _game.Run(seconds: 1);
        // Works only if the question is still open after Esc, since the button has to be there to
        // be clicked.
        Watch("_adRewardButton");
        Assert.Equal((GameScenes.Level, false), (_game.Scene.Name, IsPaused));
    }

    [Fact]
    public void Whoever_still_attacks_by_the_pad_as_he_falls_for_the_last_time_sees_that_he_has()
    {
        (Get<PlayerLevelSave>().ResurrectedByHardCounter, Get<PlayerLevelSave>().ResurrectedByAdCounter) = (3, 1);
        _game.Hero.Entity.Append(new Damage(1_000_000, DamageType.Base));
        while (!IsPaused) _game.Tap(PadButton.East, seconds: .1);
        // East attacks during the run but leads home from this popup. These presses follow
        // straight on the attacks and must not count; after half a second of rest one more does.
        for (var attacks = 0; attacks < 3; attacks++) _game.Tap(PadButton.East, seconds: .1);
        _game.Run(seconds: .5);
        Assert.True(_game.Scene.Name == GameScenes.Level && _game.Scene.Root.FindChild("_home") is not null);
        _game.Tap(PadButton.East, seconds: 1);
        Assert.Equal(GameScenes.Hub, _game.Scene.Name);
    }

    [Fact]
    public void An_advert_pays_a_won_run_twice()
    {
        Get<IStageEndRewardPopupPresenter>().Present(EndSegmentWay.Win);
        _game.Run(seconds: 1);
        // Read a second after the win, when the run's own pay is already in. With 540 owned and 40
        // of it from this run, the advert makes 580, and collecting afterwards leaves it at 580.
        var (before, gold) = (Get<ISoftMoneyProvider>().Quantity, Get<ILevelLootContainer>().AllLoot.First(line => line.Id == "currency.soft").Quantity);
        Watch("adButton");
        Assert.Equal(before + gold, Get<ISoftMoneyProvider>().Quantity);
        Assert.False(_game.Scene.Root.FindChild("adButton")!.IsActive);
        _game.Click("collectGoldButton");
        _game.Run(seconds: 1);
        Assert.Equal((GameScenes.Hub, before + gold), (_game.Scene.Name, Get<ISoftMoneyProvider>().Quantity));
    }

    [Fact]
    public void Whoever_dashes_through_the_gate_and_on_still_sees_what_the_run_has_paid()
    {
        Get<IStageEndRewardPopupPresenter>().Present(EndSegmentWay.Win);
        // Five quick presses, 1.5 seconds in all, must not close the reward. After the short rest
        // below a single one does.
        for (var dashes = 0; dashes < 5; dashes++) _game.Tap(PadButton.South, seconds: .3);
        Assert.Equal(GameScenes.Level, _game.Scene.Name);
        _game.Run(seconds: .3);
        _game.Tap(PadButton.South, seconds: 1);
        Assert.Equal(GameScenes.Hub, _game.Scene.Name);
    }

    [Fact]
    public void Whoever_has_won_does_not_lose_to_an_old_wound()
    {
        Get<IStageEndRewardPopupPresenter>().Present(EndSegmentWay.Win);
        // Written out instead of calling Fall, which demands the very pause that must not come
        // here. The wait is the same 2.5 seconds, long enough for a death to show.
        _game.Hero.Entity.Append(new Damage(1_000_000, DamageType.Base));
        _game.Run(seconds: 2.5);
        Assert.False(IsPaused);
        Assert.Equal(EndSegmentWay.Win, Get<LevelParametersSave>().EndSegmentWay);
    }

    private void Watch(string button)
    {
        // The button has to be on the scene already. The 3.2 seconds let the advert run until its
        // reward can be collected, and only that last click grants it.
        _game.Click(button);
        _game.Run(seconds: 3.2);
        _game.Click("_collectButton");
    }

    private void Fall()
    {
        // One blow far beyond the hero's health. Just after a revival he cannot be hurt, so
        // callers that let him fall again run three seconds first; otherwise the check below
        // fails.
        _game.Hero.Entity.Append(new Damage(1_000_000, DamageType.Base));
        _game.Run(seconds: 2.5);
        Assert.True(IsPaused);
    }

    /// <summary>Presses a button of the uppermost simple popup.</summary>
    private void ClickPopup(int index)
    {
        // With no simple popup open the index throws, so a question that failed to appear is
        // noticed here. The button index counts from 0.
        var popup = _game.Scene.Get<PopupShower>().SceneObject.FindAllBelow<SimplePopup>()[^1];
        popup.SceneObject.FindAllBelow<ButtonPopupComponent>()[index].SceneObject.Get<Button>().Click();
        _game.Run(seconds: .3);
    }

    private T Get<T>() => _game.Get<T>();
}
