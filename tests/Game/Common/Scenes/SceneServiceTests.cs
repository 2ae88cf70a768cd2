using System.Runtime.CompilerServices;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Tests.Scenes;

public class SceneServiceTests
{
    [Fact]
    public void A_scene_ends_with_its_subscriptions_and_the_next_one_begins()
    {
        using var game = new GameHost(scene: GameScenes.Hub);
        var heard = 0;
        game.Scene.Signals.SubscribeRx<StartSegmentSignal>(() => heard++);

        Load(game, SceneEnum.Level);
        game.Scene.Signals.Fire(new StartSegmentSignal(FromSave: false));

        Assert.Equal(SceneEnum.Level, game.Get<ISceneService>().CurrentScene);
        Assert.Equal(0, heard);
    }

    [Theory]
    [InlineData(GameScenes.Hub, PreparedGame.Hub)]
    [InlineData(GameScenes.Level, PreparedGame.InRun)]
    public void A_scene_that_has_ended_leaves_memory(string scene, PreparedGame save)
    {
        using var game = new GameHost(scene: scene, machine: new() { Preferences = PreparedSaves.Of(save) });
        var left = Leave(game);

        GC.Collect();

        Assert.False(left.IsAlive);
    }

    [Fact]
    public void A_scene_that_nobody_can_load_is_reported_and_this_one_goes_on()
    {
        List<Exception> faults = [];
        using var game = new GameHost(report: (_, fault) => faults.Add(fault));

        Load(game, SceneEnum.None);

        Assert.StartsWith("Can't find scene 'None'", Assert.Single(faults).Message);
        Assert.Equal(GameScenes.Level, game.Scene.Name);
    }

    [Fact]
    public void A_scene_that_cannot_begin_leads_to_the_title_which_says_why()
    {
        List<Exception> faults = [];
        using var game = new GameHost(report: (_, fault) => faults.Add(fault));
        var runner = game.Get<SceneRunner>();

        runner.Switch(GameScenes.PlanOf(GameScenes.Hub), _ => throw new InvalidOperationException("The hub is closed"));
        game.Run(seconds: .1);

        Assert.Equal(GameScenes.Start, game.Scene.Name);
        Assert.Equal("The hub is closed", Assert.Single(faults).Message);
        Assert.NotNull(game.Get<IPopupSystem>().GetLastPopup());
    }

    [Fact]
    public void A_service_that_cannot_begin_is_named_and_the_scene_does_without_it()
    {
        List<Exception> faults = [];
        using var game = new GameHost(report: (_, fault) => faults.Add(fault));
        var runner = game.Get<SceneRunner>();

        runner.Switch(GameScenes.PlanOf(GameScenes.Level), services => services.Bind<Broken>(eager: true));
        game.Run(seconds: .1);

        Assert.Equal(GameScenes.Level, game.Scene.Name);
        Assert.Equal("Broken cannot begin: no", Assert.Single(faults).Message);
    }

    // On its own, or the test itself would hold the scene.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference Leave(GameHost game)
    {
        game.Run(seconds: 1);
        var left = new WeakReference(game.Scene);
        game.Get<SceneRunner>().Switch(GameScenes.PlanOf(GameScenes.Start));
        game.Run(seconds: .1);
        return left;
    }

    private static void Load(GameHost game, SceneEnum scene)
    {
        game.Get<ISceneService>().LoadScene(scene);
        game.Step();
    }

    private sealed class Broken
    {
        public Broken() => throw new InvalidOperationException("no");
    }
}
