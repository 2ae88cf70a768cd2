using Brevane.Engine;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Tarnwick.Ui;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Pictures;

/// <summary>Shows a scene of the game, or a sheet that is drawn by hand.</summary>
internal sealed class Gallery(string language) : IGame, IDisposable
{
    public GameHost Game { get; private set; } = new();

    /// <summary>Drawn instead of the game.</summary>
    public Action<Stage>? Sheet { get; set; }

    public InputDevices Input => Game.Input;

    public ArtLibrary Art => Game.Art;

    public void Enter(string scene)
    {
        if (Game.Scene.Name == scene) return;
        Game.Dispose();
        Game = new(scene: scene, machine: new() { Language = new(language == "Ru" ? LanguageCode.Russian : LanguageCode.English) });
        foreach (var own in Game.Scene.Root.ScreenLayer().Children.ToList()) own.Destroy();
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
}
