using System.Numerics;
using Brevane.Engine.Desktop;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Rooms;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Pictures;

/// <summary>The living scenes, each as a row of moments: lay them side by side to see what moves.</summary>
internal static class ScenePictures
{
    private const int Moments = 16;
    private const double Apart = .25, Haste = .08;

    private static readonly (string Name, int Mission)[] Scenes = [("title", 0), ("castle", 3), ("garden", 12), ("tavern", 24), ("told", 38)];

    public static IEnumerable<(string Name, Action<string> Draw)> All(Order order) =>
        Scenes.Select(scene => ("live-" + scene.Name, new Action<string>(file => Draw(order, scene.Mission, file))))
            .Append(("way-hub", file => Pass(order, file, game => { }, game => game.Press(Key.Space))))
            .Append(("way-gate", file => Pass(order, file, StandAtGate, game => game.Press(Key.W))));

    /// <summary>The way from one screen to another.</summary>
    private static void Pass(Order order, string file, Action<GameHost> prepare, Action<GameHost> leave)
    {
        using var game = new GameHost(scene: GameScenes.Start, machine: new() { Preferences = PreparedSaves.Read("3") });
        using var window = new GameWindow("Scenes", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        game.Run(seconds: 1);
        prepare(game);
        leave(game);
        Film(game, window, file, Haste);
    }

    private static void StandAtGate(GameHost game)
    {
        game.Press(Key.Space);
        game.Run(seconds: 1);
        game.Scene.Get<Button>("_startSmMissionButton").Click();
        game.Run(seconds: 2);
        var gate = game.Scene.Get<ExitGate>();
        gate.Light.IsActive = true;
        game.Hero.SceneObject.Position = gate.SceneObject.Position + new Vector2(.5f, -1.5f);
        game.Run(seconds: 5);   // until the camera is there
    }

    private static void Film(GameHost game, GameWindow window, string file, double apart)
    {
        for (var moment = 0; moment < Moments; moment++)
        {
            game.Run(apart);
            window.Save(file.Replace(".png", $"-{moment:00}.png"));
        }
    }

    private static void Draw(Order order, int mission, string file)
    {
        using var game = new GameHost(scene: GameScenes.Start, machine: new() { Preferences = PreparedSaves.Read(Math.Max(mission, 1).ToString()) });
        using var window = new GameWindow("Scenes", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        game.Run(seconds: 1);
        if (mission > 0) game.Press(Key.Space);
        game.Run(seconds: 1.5);
        Film(game, window, file, Apart);
    }
}
