using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Tests.Ui;

/// <summary>A game that shows one screen or piece, and a hand that presses on it.</summary>
internal sealed class OpenScreen : IDisposable
{
    private readonly Stage _stage = new();

    public OpenScreen(string template, int width = 1280, int height = 720)
    {
        Canvas = Game.Scene.Get<Canvas>();
        var screens = Game.Scene.Root.ScreenLayer();
        foreach (var own in screens.Children.ToArray()) own.Destroy();   // what the scene itself shows
        Root = screens.Create(template);
        Screen = new(width, height);
        Draw();
    }

    public GameHost Game { get; } = new();

    public Canvas Canvas { get; }

    public SceneObject Root { get; }

    private Vector2 Screen { get; }

    public T Find<T>(string name) where T : class => Root.FindChild(name)!.Get<T>();

    public Stage Draw()
    {
        Game.Step();
        _stage.Clear();
        _stage.Camera = new(default, Screen, 1);
        Game.Draw(_stage);
        return _stage;
    }

    public void Press(string name) => Press(Find<Element>(name).Frame.OnCanvas.Centre);

    /// <param name="to">Where it is let go, if not in the same place.</param>
    public void Press(Vector2 place, Vector2? to = null)
    {
        var pixel = Screen.X / Canvas.Size.X;
        Game.Point(place * pixel);
        Game.Press(MouseButton.Left);
        Game.Step();
        Game.Point((to ?? place) * pixel);
        Game.Step();
        Game.Release(MouseButton.Left);
        Game.Step();
    }

    public void Dispose() => Game.Dispose();
}
