using Brevane.Engine;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Pictures;

/// <summary>Shows a scene of the game, or a sheet that is drawn by hand.</summary>
internal sealed class Gallery(string language) : IGame, IDisposable
{
    public GameHost Game { get; private set; } = Begin(GameScenes.Start, language);

    /// <summary>Drawn instead of the game.</summary>
    public Action<Stage>? Sheet { get; set; }

    public InputDevices Input => Game.Input;

    public ArtLibrary Art => Game.Art;

    public void Enter(string scene)
    {
        if (Game.Scene.Name == scene) return;
        Game.Dispose();
        Game = Begin(scene, language);
    }

    public void Step() => Game.Step();

    public void Draw(Stage stage)
    {
        if (Sheet is null) Game.Draw(stage);
        else
        {
            stage.Canvas = stage.Camera.Screen;
            Sheet(stage);
        }
    }

    public void Dispose() => Game.Dispose();

    /// <summary>Begins a scene without its own screens.</summary>
    private static GameHost Begin(string scene, string language)
    {
        var game = new GameHost(scene: scene, machine: new()
        {
            Language = new(language == "Ru" ? LanguageCode.Russian : LanguageCode.English), Preferences = PreparedSaves.Of(PreparedGame.InRun),
        });
        foreach (var own in game.Scene.Root.ScreenLayer().Children) own.Destroy();
        game.Run(seconds: 1);   // in a level, until the hero stands in a room
        return game;
    }
}
