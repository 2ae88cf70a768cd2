using Brevane.Engine.Desktop;
using Brevane.Engine.Interface;

namespace Brevane.Tarnwick.Pictures;

/// <summary>All pictures by name, each with what draws it into a file.</summary>
internal static class Album
{
    public static IEnumerable<(string Name, Action<string> Draw)> All(Order order)
    {
        using var game = new GameHost();
        using var window = new GameWindow("Pictures", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        var canvas = game.Scene.Root.AddChild("Interface").Add(new Canvas()).SceneObject;
        foreach (var screen in game.Scene.Services.Resolve<ScreenLibrary>().Screens)
            yield return (screen, file =>
            {
                var made = canvas.Create("Screens/" + screen);
                game.Run(.1);
                window.Save(file);
                made.Destroy();
                game.Step();
            }
            );
    }
}
