using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;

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

        Assert.Equal(SceneEnum.Level, game.Scene.Services.Resolve<ISceneService>().CurrentScene);
        Assert.Equal(0, heard);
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

    private static void Load(GameHost game, SceneEnum scene)
    {
        game.Scene.Services.Resolve<ISceneService>().LoadScene(scene);
        game.Step();
    }
}
