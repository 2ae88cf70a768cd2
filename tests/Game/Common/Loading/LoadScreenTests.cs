/*
 * Hides and shows the loading screen several times and checks that its row of dots still has one
 * light.
 */
using System.Numerics;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tests.Loading;

public class LoadScreenTests
{
    [Fact]
    public void However_often_one_has_waited_a_single_light_runs_along_the_row()
    {
        using var game = new GameHost(scene: GameScenes.Start);
        var screen = game.Scene.Get<LoadScreen>();
        for (var times = 0; times < 4; times++)
        {
            screen.SetActive(false);
            game.Run(seconds: .5);
            // Shown again in the middle of things, so a run left over from an earlier showing
            // would light a second dot.
            screen.SetActive(true);
            game.Run(seconds: .13);
        }
        Assert.Single(screen.SceneObject.FindAllBelow<Picture>(), dot => dot.SceneObject.Name.StartsWith("_loadingDot") && dot.SceneObject.LocalScale == Vector2.One);
    }
}
