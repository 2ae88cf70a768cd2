using Brevane.Engine.Audio;
using Brevane.Engine.Ecs;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Disposal;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Settings;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Tests.Runs;

namespace Brevane.Tarnwick.Tests.Sounds;

public sealed class GameSoundsTests : IDisposable
{
    private readonly SilentPlayer _device = new();
    private readonly GameHost _game;

    public GameSoundsTests() => _game = new(machine: new Machine { Sounds = _device });

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Each_scene_has_its_sounds_and_its_music_alone()
    {
        var banks = Get<ISoundBankManager>();
        banks.HubSceneLoaded();
        Load(isHub: true);
        Assert.Equal(["HubAmbientPlay"], _device.Played);
        banks.LevelSceneLoaded();
        Load(isHub: false);
        Assert.Equal(["HubAmbientPlay", "HubAmbientStop", "LevelAmbientPlay"], _device.Played);
        Assert.Equal(["Common", "LevelSounds", "UICommon"], _device.Banks.Order());
    }

    [Fact]
    public void A_new_player_hears_the_run_from_its_first_room()
    {
        using var game = new GameHost(machine: new Machine { Sounds = _device }, scene: GameScenes.Start);
        game.Press(Key.Enter);
        game.Run(seconds: 3);
        Assert.Equal(GameScenes.Level, game.Scene.Name);
        Assert.Contains("LevelSounds", _device.Banks);
        Assert.Equal("LevelAmbientPlay", _device.Played.Last(sound => sound.Contains("Ambient")));
        Assert.Equal("Castle", _device.Surroundings);
    }

    [Fact]
    public void Switched_off_nothing_sounds_and_switched_on_the_music_comes_back()
    {
        var settings = Get<ISoundSettingsProvider>();
        settings.SetSettings(isOff: true);
        settings.SetSettings(isOff: false);
        Assert.Empty(_device.Played);   // no scene has been loaded yet
        settings.SetSettings(isOff: true);
        Load(isHub: false);
        Get<ISoundEffectPlayer>().PlayEvent("ArrowHit");
        Assert.Empty(_device.Played);
        settings.SetSettings(isOff: false);
        Assert.Equal(["LevelAmbientPlay"], _device.Played);
    }

    [Theory]
    [InlineData(PreparedGame.Hub, "hub.loop.qoa", "hearth.loop.qoa")]
    [InlineData(PreparedGame.InRun, "watch.loop.qoa", "vaults.loop.qoa", "watch.danger.loop.qoa")]   // the first run begins anew, with the next piece
    public void Sounds_that_were_off_at_the_start_come_on_with_the_music_of_the_place_alone(PreparedGame prepared, params string[] expected)
    {
        var mixer = new Mixer();
        var machine = new Machine
        {
            Sounds = new SoundPlayer(Path.Combine(GameHost.ContentFolder, "sound"), mixer, new Random(1)),
            Preferences = PreparedSaves.Of(prepared),
        };
        using (var before = new GameHost(machine: machine, scene: GameScenes.Hub))
        {
            before.Run(seconds: .5);
            before.Get<ISoundSettingsProvider>().SetSettings(isOff: true);
            before.Get<ISaveManager>().Save(isInstant: true);
        }
        using var game = new GameHost(machine: machine, scene: GameScenes.Start);
        game.Press(Key.Enter);
        game.Run(seconds: 3);
        Assert.Empty(Music());
        game.Get<ISoundSettingsProvider>().SetSettings(isOff: false);
        game.Run(seconds: .5);
        Assert.Equal(expected, Music());

        IEnumerable<string> Music() => mixer.Playing.Where(file => file.Contains("loop"));
    }

    [Fact]
    public void The_music_knows_a_fight_and_steps_back_in_a_pause()
    {
        using var game = Begin(mission: 23, _device);
        Assert.Equal(("Deep", false), (_device.Surroundings, _device.IsTense));
        var room = game.Get<IFloorSpawnContainer>().Rooms.First(room => room.IsBattle);
        game.Hero.Entity.Set(new Health(1_000_000));
        game.Enter(room);
        Assert.Equal((true, 1), (_device.IsTense, _device.LoopVolume));
        game.Get<IPauseService>().PauseGame();
        Assert.Equal((false, .5f), (_device.IsTense, _device.LoopVolume));
        game.Get<IPauseService>().ResumeGame();
        Assert.Equal((true, 1), (_device.IsTense, _device.LoopVolume));
        game.Beat(room);
        Assert.False(_device.IsTense);
    }

    [Fact]
    public void The_items_key_answers_without_an_item()
    {
        _game.Run(seconds: .5);
        _game.Press(Key.Q);
        _game.Run(seconds: .1);
        Assert.Single(_device.Played, "NotReady");
    }

    [Fact]
    public void The_music_of_a_boss_rises_when_it_is_nearly_beaten()
    {
        using var game = Begin(mission: 10, _device);
        game.Hero.Entity.Set(new Health(1_000_000));
        for (var floor = 0; floor < 5 && !game.Get<IFloorSpawnContainer>().IsBossLevel; floor++)
        {
            game.BeatAll();
            game.Touch(game.Scene.Get<ExitGate>());
            game.Run(seconds: 1);
        }
        game.Enter(game.Get<IFloorSpawnContainer>().Rooms.Single(room => room.IsBattle));
        game.Run(seconds: 1);
        Assert.Equal(("enemy.slime.boss.red", false), (_device.Surroundings, _device.IsTense));
        foreach (var boss in Query.All<BossTag, Health>().In(game.Scene.World.Entities))
            boss.Set(boss.Read<Health>() with { Value = boss.Read<Health>().Max * .3f });
        game.Run(seconds: .1);
        Assert.True(_device.IsTense);
    }

    [Theory]
    [InlineData(11, "Garden")]
    [InlineData(25, "Moon")]
    [InlineData(36, "Royal")]
    [InlineData(37, "Autumn")]
    public void Each_act_has_music_of_its_own(int mission, string piece)
    {
        using var game = Begin(mission, _device);
        Assert.Equal(piece, _device.Surroundings);
    }

    [Fact]
    public void No_two_missions_in_a_row_share_their_music()
    {
        var content = Get<IGeneralGameEntitiesProvider>().GetGeneralsGameEntities();
        var visits = new Dictionary<string, int>();
        var pieces = content.StoryModeMissionModels.OrderBy(mission => mission.MissionIndex).Select(mission =>
        {
            var place = EnvironmentLook.Of(content.EnvironmentsModels.Single(model => model.Id == mission.EnvironmentId).EnvironmentName, mission.Act).Tiles;
            visits[place] = visits.GetValueOrDefault(place) + 1;
            return MissionMusic.Of(place, visits[place] - 1);
        }).ToList();
        Assert.All(pieces.Zip(pieces.Skip(1)), row => Assert.NotEqual(row.First, row.Second));
        var loops = SoundEntry.ReadAll(Path.Combine(GameHost.ContentFolder, "sound", "sounds.json"))["LevelAmbientPlay"].Loops!;
        Assert.All(pieces.Where(piece => piece != "Castle"), piece => Assert.Contains(piece, loops.Keys));
    }

    [Fact]
    public void Buttons_are_heard_in_a_run_too()
    {
        var mixer = new Mixer();
        using var game = Begin(mission: 2, new SoundPlayer(Path.Combine(GameHost.ContentFolder, "sound"), mixer, new Random(1)));
        game.Press(Key.Escape);
        game.Run(seconds: .5);
        game.Scene.Get<Button>("_soundButton").Click();   // off
        game.Scene.Get<Button>("_soundButton").Click();
        game.Run(seconds: .05);
        Assert.Contains(mixer.Playing, file => file.StartsWith("Click"));
    }

    [Fact]
    public void What_a_won_run_pays_is_heard()
    {
        var mixer = new Mixer();
        using var game = Begin(mission: 2, new SoundPlayer(Path.Combine(GameHost.ContentFolder, "sound"), mixer, new Random(1)));
        game.Get<IStageEndRewardPopupPresenter>().Present(EndSegmentWay.Win);
        game.Run(seconds: .5);
        Assert.Contains(mixer.Playing, file => file.StartsWith("RewardShow"));
    }

    [Fact]
    public void A_shot_is_heard_when_it_hits_and_shows_its_end_before_it_goes()
    {
        var shot = _game.Scene.Root.AddChild("Shot");
        var (arrow, blast) = (shot.AddChild("Arrow"), shot.AddChild("Blast"));
        arrow.Add<DeactivateBeforeDestroy>();
        blast.Add<ActivateBeforeDestroy>();
        blast.IsActive = false;
        var presenter = shot.Add<DestroyPresenter>();
        var sounds = shot.AddChild("Sounds").Add<AmmoSoundEventHandler>();
        sounds.TryPlaySoundForEvent(AmmoFxEvent.OnHit);
        sounds.Init(Get<ISoundEffectPlayer>(), new Dictionary<AmmoFxEvent, string> { [AmmoFxEvent.OnHit] = "ArrowHit" });
        foreach (var moment in Enum.GetValues<AmmoFxEvent>()) sounds.TryPlaySoundForEvent(moment);
        Assert.Equal(["ArrowHit"], _device.Played);

        presenter.ScheduleDestroy();
        Assert.Equal((false, true), (arrow.IsActive, blast.IsActive));
        _game.Run(seconds: .9);
        Assert.False(shot.IsDestroyed);
        _game.Run(seconds: .2);
        Assert.True(shot.IsDestroyed);
    }

    private static GameHost Begin(int mission, ISoundPlayer sounds)
    {
        var game = new GameHost(machine: new Machine { Sounds = sounds, Preferences = PreparedSaves.Read($"{mission}") }, scene: GameScenes.Hub);
        game.Run(seconds: .5);
        game.Get<IStoryModeService>().StartMission();
        game.Run(seconds: 2);
        Assert.Equal(GameScenes.Level, game.Scene.Name);
        return game;
    }

    private T Get<T>() => _game.Get<T>();

    private void Load(bool isHub)
    {
        foreach (var handler in Get<IReadOnlyList<ISceneLoadedHandler>>()) handler.SceneLoadedHandler(isHub);
    }
}
