/*
 * Tests the save manager with real formats and records, but with storage in memory and a loop that
 * is stepped by hand. A Scene holds the records, signals and manager, while the preferences and
 * the loop belong to the test, so Restart can replace the scene and read back what the last one
 * wrote. TryLoad has to come before any save. Requests come by signal or by Save, and the writing
 * itself waits for a step of the loop or for Dispose.
 */
using Brevane.Engine.Loop;
using Brevane.Engine.Signals;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Signals;
using Brevane.Toolkit;
using Brevane.Toolkit.Json;

namespace Brevane.Tarnwick.Tests.Saves;

public sealed class SaveManagerTests : IDisposable
{
    private readonly CountedPreferences _preferences = new();
    private readonly GameLoop _loop = new();
    private Scene _scene;

    /// <summary>
    /// Scene uses the preferences and the loop, which the field initializers have already made.
    /// </summary>
    public SaveManagerTests() => _scene = new(this);

    /// <summary>
    /// Bad in different ways: no JSON, no object at the top, a record that is not an object stored
    /// as text, a field of the wrong type, and a version above the 1.0 that Scene passes in. One
    /// text has a good record before the bad one, to show that a save is refused as a whole.
    /// </summary>
    public static TheoryData<string> BadSaves => new()
    {
        "",
        "null",
        "[]",
        "{",
        """{"LevelParametersSave": 5}""",
        """{"LevelParametersSave": null}""",
        """{"LevelParametersSave": "[]"}""",
        """{"PlayerStatisticSave": "{\"MaxOpenedSegmentIndex\": 3}", "UiNotifications": "{\"IsMissionsRefreshNotificationEnable\": \"x\"}"}""",
        """{"TutorialsContainer": "{\"ActiveTutorialStep\": \"second\"}"}""",
        """{"ApplicationData": "{\"LastSavedGameVersion\": \"99.1\"}"}""",
    };

    private SaveManager Saves => _scene.Saves;

    public void Dispose() => _loop.Dispose();

    [Fact]
    public void Nothing_is_written_before_the_save_is_read_nor_while_it_is_locked()
    {
        // Nothing has been loaded yet, so a write here could replace a save that nobody has looked
        // at.
        SaveNow();
        Assert.Equal(0, _preferences.Writes);

        // False means that there was no save. That is no failure, and from here on writing is
        // allowed.
        Assert.False(Saves.TryLoad().Value);
        _scene.Signals.Fire(UpdateSaveModeSignal.Lock);
        SaveNow();
        Assert.Equal(0, _preferences.Writes);
        // Passing ignoreLock writes in spite of the lock, which is still on.
        Saves.Save(isInstant: true, ignoreLock: true);
        Run(steps: 1);
        Assert.Equal(1, _preferences.Writes);
    }

    [Fact]
    public void Changes_in_a_row_are_written_once_and_a_stream_of_them_every_five_seconds()
    {
        Saves.TryLoad();
        _scene.Signals.Fire(UpdateSaveSignal.Defer);
        Run(steps: 1);
        _scene.Signals.Fire(UpdateSaveSignal.Defer);
        // Two seconds of quiet after the second request, enough for the two to become one write.
        Run(steps: 120);
        Assert.Equal(1, _preferences.Writes);

        // Eleven seconds with a request in every step. Waiting for quiet would never end, so
        // writes come after about 5 and 10 seconds, and with the one before that makes 3.
        for (var step = 0; step < 60 * 11; step++)
        {
            _scene.Signals.Fire(UpdateSaveSignal.Defer);
            Run(steps: 1);
        }
        Assert.Equal(3, _preferences.Writes);
    }

    [Fact]
    public void A_step_is_kept_whole_whoever_asks_in_the_middle_of_it()
    {
        Saves.TryLoad();
        _scene.Signals.Fire(UpdateSaveSignal.Immediately);
        // Changed between two requests of the same step. The single write comes at the next step
        // and has to contain it.
        Get<SoundSettingsSave>().IsSoundsOff = true;
        _scene.Signals.Fire(UpdateSaveSignal.Immediately);
        Assert.Equal(0, _preferences.Writes);
        Run(steps: 1);
        Assert.Equal(1, _preferences.Writes);

        Restart();
        Saves.TryLoad();
        Assert.True(Get<SoundSettingsSave>().IsSoundsOff);
    }

    [Fact]
    public void What_changes_while_locked_is_not_kept_even_if_a_save_was_asked_for_before()
    {
        Saves.TryLoad();
        _scene.Signals.Fire(UpdateSaveSignal.Defer);
        _scene.Signals.Fire(UpdateSaveModeSignal.Lock);
        // The request came before the lock, so this step may still write, but with the state from
        // before the change below.
        Run(steps: 1);
        Get<SoundSettingsSave>().IsSoundsOff = true;

        Restart();

        // True shows that the earlier request did reach the storage, so the next line is not
        // passed by an empty save.
        Assert.True(Saves.TryLoad().Value);
        Assert.False(Get<SoundSettingsSave>().IsSoundsOff);
    }

    [Fact]
    public void A_save_under_way_is_finished_before_the_scene_ends()
    {
        Saves.TryLoad();
        Get<SoundSettingsSave>().IsSoundsOff = true;
        _scene.Signals.Fire(UpdateSaveSignal.Defer);

        // The loop has not moved since the request, so it is Dispose that has to write.
        Restart();

        Assert.True(Saves.TryLoad().Value);
        Assert.True(Get<SoundSettingsSave>().IsSoundsOff);
    }

    [Fact]
    public void A_save_that_fails_is_told_once_and_tried_again_at_the_end_of_the_scene()
    {
        var told = 0;
        _scene.Signals.SubscribeRx<SaveFailedSignal>(() => told++);
        Saves.TryLoad();
        // From here the storage refuses each write by returning false.
        Get<SoundSettingsSave>().IsSoundsOff = _preferences.IsFull = true;
        for (var time = 0; time < 3; time++) SaveNow();
        // Three saves fail in a row, but the player is told of the first alone.
        Assert.Equal(1, told);

        _preferences.IsFull = false;
        // No new request is made: the manager still knows that its last write failed and tries
        // again in Dispose.
        Restart();
        Assert.True(Saves.TryLoad().Value);
        Assert.True(Get<SoundSettingsSave>().IsSoundsOff);
    }

    [Fact]
    public void Every_record_comes_back_as_it_was()
    {
        PreparedSaves.Write(PreparedGame.End, _preferences);
        // Loaded before the records are changed, as loading would otherwise overwrite the changes.
        Saves.TryLoad();
        var mission = Get<DungeonMissionsSave>().StoryModeMission;
        (mission.Id, mission.IsStarted, mission.QuestInfo) = ("story.35", true, new() { Id = "quest", Goals = { new() { TargetAmount = 7 } } });
        Get<DungeonSegmentStatisticsSave>().StatisticsPerLevel[2] = new() { UsedQuestsItems = 3 };
        Get<ActParametersSave>().LastStrengthIndex[EnemyClass.Tank] = 4;
        Get<AdMarathonSave>().RewardIndex = 5;
        SaveNow();
        var written = _preferences.Read("Game");

        Restart();

        Assert.True(Saves.TryLoad().Value);
        SaveNow();
        // Comparing the whole text finds a field that is lost or altered on the way, without
        // naming each one.
        Assert.Equal(written, _preferences.Read("Game"));
        // The texts would also be equal if both lacked the goal, so one deep value is checked by
        // itself.
        Assert.Equal(7, Get<DungeonMissionsSave>().StoryModeMission.QuestInfo!.Goals[0].TargetAmount);
    }

    [Theory]
    [MemberData(nameof(BadSaves))]
    public void A_save_that_cannot_be_used_can_be_set_aside_and_the_game_is_new(string text)
    {
        _preferences.Write("Game", text);

        Assert.True(Saves.TryLoad().IsFaulted);
        // A save that could not be read blocks writing until Reset, so the player's file is not
        // lost to an empty game.
        SaveNow();
        Assert.Equal(text, _preferences.Read("Game"));   // nothing is written over it
        Assert.True(Saves.Reset());
        // Reset has moved the bad text to another key, and the manager now finds no save under its
        // own.
        Assert.False(Saves.TryLoad().Value);

        Assert.Equal(text, _preferences.Read("Game.set-aside"));
        // One of the texts holds a good 3 for this field before its bad record. It must not remain
        // in the new game.
        Assert.Equal(0, Get<PlayerStatisticSave>().MaxOpenedSegmentIndex);
        SaveNow();
        Restart();
        Assert.True(Saves.TryLoad().Value);
    }

    [Fact]
    public void What_a_save_has_too_much_is_left_out()
    {
        // Too much here are a record that the game does not have, type names that must not be
        // followed, and a field that the record lacks.
        _preferences.Write("Game", """
            {
              "Future": "{}",
              "LootboxesPools": "{\"$type\": \"System.IO.FileInfo, System.Runtime\", \"RewardsPools\": [{\"$type\": \"Gone\", \"Id\": \"a\"}], \"More\": 1}"
            }
            """);

        Assert.True(Saves.TryLoad().Value);
        Assert.Equal("a", Assert.Single(Get<LootboxPoolSave>().RewardsPools).Id);
    }

    [Fact]
    public void What_a_save_leaves_open_is_as_in_a_new_game_and_lists_have_no_holes()
    {
        // Null and empty text stand where lists, numbers and objects belong. They give way to the
        // defaults, and of the three currency entries just the one with a quantity of 5 remains.
        _preferences.Write("Game", """
            {
              "PlayerStatisticSave": "{\"MaxOpenedSegmentIndex\": null, \"AvailableModes\": null}",
              "PlayerCurrencySave": "{\"CurrencyInfos\": [null, \"\", {\"Quantity\": 5}]}",
              "DungeonMission": "{\"DungeonMissionInfos\": null, \"StoryModeMission\": \"\"}"
            }
            """);

        Assert.True(Saves.TryLoad().Value);
        Assert.Empty(Get<PlayerStatisticSave>().AvailableModes);
        Assert.Equal(5u, Assert.Single(Get<PlayerCurrencySave>().CurrencyInfos).Quantity);
        Assert.NotNull(Get<DungeonMissionsSave>().StoryModeMission);
        Assert.Empty(Get<DungeonMissionsSave>().DungeonMissionInfos);
    }

    [Fact]
    public void A_file_cut_off_anywhere_or_with_a_changed_byte_is_known()
    {
        var folder = Directory.CreateTempSubdirectory("tarnwick").FullName;
        try
        {
            var files = new FilePreferences(folder, _ => { });
            var format = new SaveFormat(new JsonSerializerWrapper(), []);
            var file = Path.Combine(folder, "Game.save");
            PreparedSaves.Write(PreparedGame.End, files);
            var whole = File.ReadAllBytes(file);
            // Makes sure that the loop tries many places: at this length, 997 bytes apart, there
            // are at least 51.
            Assert.True(whole.Length > 50_000);
            for (var place = 0; place < whole.Length; place += 997)
            {
                // Place 0 leaves an empty file, which has to be noticed as well.
                File.WriteAllBytes(file, whole[..place]);
                Assert.True(format.Read(files.Read("Game")!).IsFaulted);
                // A fresh copy each time, so that exactly one byte is wrong.
                var changed = whole.ToArray();
                // Flipping one bit makes the byte differ whatever it was before.
                changed[place] ^= 0x20;
                File.WriteAllBytes(file, changed);
                Assert.True(format.Read(files.Read("Game")!).IsFaulted);
            }
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    [Fact]
    public void What_changes_while_a_bag_is_written_comes_with_the_next_save()
    {
        var (format, bag, read) = (new SaveFormat(new JsonSerializerWrapper(), []), new PlayerGachaInventorySave(), new PlayerGachaInventorySave());
        bag.GachaItemsInfos.Add(new() { Id = "blade", Level = 3 });
        bag.ConsumableItems.Add(new() { Id = "scroll", Quantity = 5 });
        // The text itself is asked for after the changes below, so Take must have copied the
        // contents of the bag by now.
        var text = format.Take([bag]);
        // Changes an item, the list and a stack, since a copy of the lists alone would still share
        // the items in them.
        bag.GachaItemsInfos[0].Level = 4;
        bag.GachaItemsInfos.Add(new());
        bag.ConsumableItems[0].Quantity = 6;

        format.Fill(read, format.Read(text.Value).Value[bag.Id]);
        Assert.Equal(("blade", 3), (Assert.Single(read.GachaItemsInfos).Id, read.GachaItemsInfos[0].Level));
        Assert.Equal(5, Assert.Single(read.ConsumableItems).Quantity);
    }

    [Fact]
    public void What_cannot_be_written_stays_as_it_was_and_holds_up_nothing_else()
    {
        var told = 0;
        _scene.Signals.SubscribeRx<SaveFailedSignal>(() => told++);
        Saves.TryLoad();
        Get<PlayerGachaInventorySave>().ConsumableItems.Add(new() { Id = "scroll" });
        // Puts a good version of the bag into the save, which the failing one must fall back on.
        SaveNow();
        // The null entry makes this one record impossible to write, while the sound setting
        // changed next to it must still be saved.
        Get<PlayerGachaInventorySave>().ConsumableItems.Add(null!);
        Get<SoundSettingsSave>().IsSoundsOff = true;
        SaveNow();
        Assert.Equal(1, told);

        Restart();
        Assert.True(Saves.TryLoad().Value);
        // The bag is as it was at the last write that worked, with the scroll and without the
        // null.
        Assert.Equal("scroll", Assert.Single(Get<PlayerGachaInventorySave>().ConsumableItems).Id);
        Assert.True(Get<SoundSettingsSave>().IsSoundsOff);
    }

    /// <summary>
    /// Looks in the current scene, so a record fetched before Restart is not the one that is loaded
    /// afterwards.
    /// </summary>
    private T Get<T>() where T : ISave => _scene.Records.OfType<T>().Single();

    /// <summary>
    /// Sixty steps make one second of game time, which the waiting times in the tests rely on.
    /// </summary>
    private void Run(int steps)
    {
        for (; steps > 0; steps--)
        {
            _loop.Step(1 / 60.0);
            _loop.EndFrame();
        }
    }

    private void SaveNow()
    {
        Saves.Save(isInstant: true);
        // Even an instant save is written at the next step, so one step has to follow.
        Run(steps: 1);
    }

    /// <summary>
    /// Dispose comes first, because it may still write, and the new scene must find that in the
    /// preferences.
    /// </summary>
    private void Restart()
    {
        Saves.Dispose();
        _scene = new(this);
    }

    /// <summary>What each scene has of its own.</summary>
    private sealed class Scene : IExceptionHandler
    {
        /// <summary>
        /// The signals are declared before the manager is made, which receives the bus. Records and
        /// Signals are set by their initializers before this body runs.
        /// </summary>
        public Scene(SaveManagerTests test)
        {
            Signals.Declare<UpdateSaveSignal>();
            Signals.Declare<UpdateSaveModeSignal>();
            Signals.Declare<SaveLoadedSignal>();
            Signals.Declare<SaveFailedSignal>();
            var storage = new PrefsSaveStorageService(test._preferences);
            var format = new SaveFormat(new JsonSerializerWrapper(), []);
            Saves = new(storage, format, new(format, [new LevelJsonSaveValidator()], new(new(1, 0)), this), Records, [], this, Signals, test._loop);
        }

        /// <summary>
        /// Found by reflection, so a new record class takes part in the tests by itself. It needs a
        /// public constructor without parameters, or CreateInstance throws.
        /// </summary>
        public ISave[] Records { get; } =
        [
            .. from type in typeof(ISave).Assembly.GetTypes()
               where type.IsClass && type.IsAssignableTo(typeof(ISave))
               select (ISave)Activator.CreateInstance(type)!,
        ];

        public SignalBus Signals { get; } = new();

        public SaveManager Saves { get; }

        /// <summary>
        /// Reported exceptions are dropped, so that a test can go on after an expected failure and
        /// judge it by results and signals.
        /// </summary>
        public void Handle(Exception exception, bool suppress = false, bool fatal = false)
        {
        }
    }

    /// <summary>
    /// Storage in memory that counts writes of the game's save and can play a full disk.
    /// </summary>
    private sealed class CountedPreferences : IPreferences
    {
        private readonly MemoryPreferences _memory = new();

        public int Writes { get; private set; }

        public bool IsFull { get; set; }

        public Kept Find(string key) => _memory.Find(key);

        public string? ReadEarlier(string key) => null;

        public bool Write(string key, string text)
        {
            // Counts attempts, so a write that is refused because of IsFull counts too. Other keys
            // do not.
            Writes += key == "Game" ? 1 : 0;
            return !IsFull && _memory.Write(key, text);
        }

        /// <summary>
        /// Done at once on the calling thread, so that a test sees the write right after the step
        /// and need not wait for a task.
        /// </summary>
        public Task<bool> WriteSoon(string key, Lazy<string> text) => Task.FromResult(Write(key, text.Value));

        public bool SetAside(string key, string newKey) => _memory.SetAside(key, newKey);
    }
}
