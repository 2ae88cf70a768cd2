/*
 * Plays the level scene with an artifact stand in it and checks what becomes of an artifact the
 * hero takes: wearing, swapping, saving, its effects and the end of the run. The constructor
 * starts from a prepared run, moves it to level index 1 with seed 0 and reloads. Every game here
 * shares one set of preferences, which is how a run survives when GoOn disposes one game and
 * begins the next. Stand, Hero, Worn and Get look into the current game at each access, while an
 * object kept from before GoOn belongs to the disposed one.
 */
using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Artifacts;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Shots;
using Brevane.Tarnwick.Tests.Runs;

namespace Brevane.Tarnwick.Tests.Artifacts;

/// <summary>On the second floor of the first run, where a stand is.</summary>
public sealed class ArtifactStandTests : IDisposable
{
    private readonly MemoryPreferences _preferences = new();
    private GameHost _game;

    public ArtifactStandTests()
    {
        PreparedSaves.Write(PreparedGame.InRun, _preferences);
        _game = Begin();
        var run = Get<ILevelParametersSaveProvider>();
        (run.CurrentLevelIndex, run.LevelGenerationSeed) = (1, 0);
        // With the old rooms gone, the reload has only the new index and seed to go by for this
        // floor.
        run.Rooms.Clear();
        GoOn();
    }

    private ArtifactStand Stand => _game.Scene.Get<ArtifactStand>();

    private IHeroController Hero => Get<ICharactersContainer>().HeroRx.CurrentValue!;

    private IEnumerable<IArtifact> Worn => Get<IHeroArtifactProvider>().HeroArtifactsRx;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_the_hero_takes_he_wears_until_the_run_ends()
    {
        // Belongs to the first game, so after each GoOn only its id is compared.
        var artifact = Stand.Artifact!;
        GoOn();
        Assert.Equal(artifact.Id, Stand.Artifact!.Id);
        TakeFromStand();
        Check();
        GoOn();
        Check();

        // Three places have to agree: the list of worn artifacts, the emptied stand, and the bar,
        // whose only button must bring up the artifact's name when clicked. It runs before and
        // after a reload, so the saved state has to give the same picture.
        void Check()
        {
            Assert.Equal([artifact.Id], Worn.Select(worn => worn.Id));
            Assert.Null(Stand.Artifact);
            Assert.Single(_game.Scene.Get<Listing>("ArtifactsBar").SceneObject.Children).Get<Button>().Click();
            Assert.Equal(artifact.Id + ".name", _game.Scene.Get<Piece>("WornArtifact")["text"]);
        }
    }

    [Fact]
    public void Where_one_lay_that_the_game_has_no_more_lies_another_that_is_nowhere_else()
    {
        var (run, left) = (Get<ILevelParametersSaveProvider>(), Stand.Artifact!.Id);
        // Gives the saved entry an id that no model has. Single also fails if the artifact on the
        // stand was not entered in the run exactly once.
        run.LootBoxes.Single(thing => thing.Id == left).Id = "artifact.of.an.older.version";
        // All other models are entered as already placed. That leaves the renamed one as the only
        // id not in the run, so the stand has to come up with it again.
        foreach (var artifact in Get<ILevelGameEntitiesProvider>().GetLevelGameEntities().ArtifactModels)
            if (artifact.Id != left) run.AddLootBox(artifact.Id, default);
        GoOn();
        Assert.Equal(left, Stand.Artifact?.Id);
    }

    [Fact]
    public void Whoever_wears_all_there_are_sees_each_of_them()
    {
        foreach (var artifact in Get<ILevelGameEntitiesProvider>().GetLevelGameEntities().ArtifactModels.Where(artifact => artifact.CanUse(Hero.DbId)))
            if (artifact.Id != "artifact.boots.armored") Get<IArtifactManager>().TakeArtifact(artifact);
        _game.Run(seconds: .1);
        var bar = _game.Scene.Get<Listing>("ArtifactsBar");
        Assert.Equal(Worn.Count(), bar.SceneObject.Children.Count);
        // The last icon may not reach past the right edge of the bar, however many are worn.
        Assert.True(bar.SceneObject.Children[^1].Get<Element>().Frame.OnCanvas.Right <= bar.Frame.OnCanvas.Right);
    }

    [Fact]
    public void In_the_pause_a_pad_comes_to_what_he_wears_and_reads_it()
    {
        var artifact = Stand.Artifact!;
        TakeFromStand();
        _game.Tap(PadButton.Menu);
        // Three steps up from where the selection stands when the pause opens lead to the worn
        // artifact. The one step down further on leaves it, which must hide the panel again.
        for (var ways = 0; ways < 3; ways++) _game.Tap(PadButton.Up);
        var panel = _game.Scene.Root.FindAllBelow<Piece>().Last(piece => piece.SceneObject.Name == "WornArtifact");
        Assert.Equal((true, artifact.Id + ".name"), (panel.SceneObject.IsActiveInScene, panel["text"]));
        _game.Tap(PadButton.Down);
        Assert.False(panel.SceneObject.IsActiveInScene);
        _game.Tap(PadButton.South);
        Assert.False(Get<IPauseService>().IsPaused.Value);   // at once, since the player has called the pause himself
    }

    [Fact]
    public void He_puts_down_the_arrows_in_whose_place_he_takes_others()
    {
        var (fiery, frost) = (Find("artifact.bram.projectile.fiery"), Find("artifact.bram.projectile.frost"));
        Stand.Artifact = fiery;
        TakeFromStand();
        Stand.Artifact = frost;
        _game.Run(seconds: .1);
        // The hero still stands where TakeFromStand has put him, so pressing the key is enough.
        Use();
        CheckFrost();
        // The very same object, as no reload lies between. After GoOn only the ids can be
        // compared.
        Assert.Same(fiery, Stand.Artifact);
        GoOn();
        CheckFrost();
        Assert.Equal(fiery.Id, Stand.Artifact!.Id);
        TakeFromStand();
        Assert.StartsWith(fiery.Id, Hero.Entity.Buffer<TotalDamageModifier>().Single().Id);

        // Frost must have replaced fire in the worn list, in the damage modifiers and in the ammo
        // of the base attack. Single fails if the fiery modifier is still there beside the new
        // one; the modifier's id only has to start with that of the artifact.
        void CheckFrost()
        {
            Assert.Equal([frost.Id], Worn.Select(worn => worn.Id));
            Assert.StartsWith(frost.Id, Hero.Entity.Buffer<TotalDamageModifier>().Single().Id);
            Assert.Equal(((IAmmoArtifact)frost).Model.Id, Get<UnitAmmoProviderBank>().GetUnitAmmoProvider(Hero.Id)!.CurrentBaseAttackAmmo.Id);
        }
    }

    [Fact]
    public void The_ring_of_life_saves_him_once()
    {
        Stand.Artifact = Find("artifact.ring.life");
        TakeFromStand();
        // Health is set to 0 directly instead of being taken by damage. Within the next tenth of a
        // second the ring has to fill it up to Max and be gone from the worn list.
        Hero.Entity.Set(Hero.Entity.Read<Health>() with { Value = 0 });
        _game.Run(seconds: .1);
        var health = Hero.Entity.Read<Health>();
        Assert.Equal(health.Max, health.Value);
        Assert.Empty(Worn);
    }

    [Fact]
    public void With_the_reapers_eye_enemies_drop_more_hearts()
    {
        var luck = Get<LootChanceModifierProvider>();
        var before = luck.Get("loot.heal");
        Stand.Artifact = Find("artifact.amulet.eye");
        TakeFromStand();
        Assert.True(luck.Get("loot.heal") > before);
    }

    [Fact]
    public void The_next_run_begins_without_artifacts()
    {
        TakeFromStand();
        // Walks the whole way out of the run: enemies beaten, gate touched, victory left, and then
        // a new mission started.
        _game.BeatAll();
        _game.Touch(_game.Scene.Get<ExitGate>());
        _game.LeaveVictory();
        Get<IStoryModeService>().StartMission();
        _game.Run(seconds: 2);
        // Makes sure that the empty list is read in a new level; in another scene it would prove
        // nothing.
        Assert.Equal(GameScenes.Level, _game.Scene.Name);
        Assert.Empty(Worn);
    }

    private IArtifact Find(string id) => Get<ILevelGameEntitiesProvider>().GetLevelGameEntities().ArtifactModels.First(artifact => artifact.Id == id);

    private void TakeFromStand()
    {
        // Puts him .8 units from the stand along Y. The run that follows lets the game notice him
        // there before the key is pressed.
        Hero.SceneObject.Position = Stand.SceneObject.Position - new Vector2(0, .8f);
        _game.Run(seconds: .1);
        Use();
    }

    /// <summary>
    /// Time runs after the press and again after the release, so the game sees both. A second call
    /// then counts as a new press.
    /// </summary>
    private void Use()
    {
        _game.Press(Key.E);
        _game.Run(seconds: .1);
        _game.Release(Key.E);
        _game.Run(seconds: .1);
    }

    /// <summary>Leaves the game and comes back to the run.</summary>
    private void GoOn()
    {
        // The order matters: the run is marked for restoring, then written at once, and only then
        // is the game disposed, because Begin reads from the same preferences.
        Get<ILevelSaveManager>().ConfirmRestoreLevelSave(isRestore: true);
        Get<ISaveManager>().Save(isInstant: true);
        _game.Dispose();
        _game = Begin();
    }

    private GameHost Begin()
    {
        var game = new GameHost(scene: GameScenes.Level, machine: new() { Preferences = _preferences });
        // Gives the level time to come up before a test asks for its stand or its hero.
        game.Run(seconds: .2);
        return game;
    }

    private T Get<T>() => _game.Get<T>();
}
