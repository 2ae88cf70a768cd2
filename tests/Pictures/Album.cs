using Brevane.Engine.Desktop;
using Brevane.Engine.Interface;
using Brevane.Engine.Scenes;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Pictures;

/// <summary>All pictures by name, each with what draws it into a file.</summary>
internal static class Album
{
    public static IEnumerable<(string Name, Action<string> Draw)> All(Order order) => Interface(order).Concat(RoomPictures.All(order));

    private static IEnumerable<(string Name, Action<string> Draw)> Interface(Order order)
    {
        foreach (var (name, play) in Moments.All) yield return ("moment-" + name, file => SaveMoment(order, play, file));
        using var game = Moments.Begin(order);
        using var window = new GameWindow("Pictures", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        foreach (var screen in game.Scene.Services.Resolve<ScreenLibrary>().Screens)
            yield return (screen, file => Save(game, window, file, () => game.Scene.Root.ScreenLayer().Create("Screens/" + screen)));
        foreach (var (name, show) in SamplePopups.All)
            yield return ("popup-" + name, file => Save(game, window, file, () => show(game.Scene)));
    }

    private static void SaveMoment(Order order, Action<GameHost> play, string file)
    {
        using var game = Moments.Begin(order);
        using var window = new GameWindow("Pictures", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        play(game);
        window.Save(file);
    }

    private static void Save(GameHost game, GameWindow window, string file, Func<SceneObject> open)
    {
        var made = open();
        game.Run(.4);
        window.Save(file);
        made.Destroy();
        game.Step();
    }
}
