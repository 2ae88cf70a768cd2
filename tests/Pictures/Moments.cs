using Brevane.Engine.Desktop;

namespace Brevane.Tarnwick.Pictures;

/// <summary>What a player sees on the way: each from a game of its own, played with its buttons.</summary>
internal static class Moments
{
    public static IEnumerable<(string Name, Action<string> Draw)> Pictures(Order order)
    {
        return
        [
            .. NewGameMoments.All.Select(moment => Picture("moment-new-" + moment.Key, moment.Value, isNew: true)),
            .. HubMoments.All.Concat(RunMoments.All).Select(moment => Picture("moment-" + moment.Key, moment.Value)),
            .. HubMoments.EachPage.Select(page => Picture("page-" + page.Key, page.Value)),
        ];

        (string, Action<string>) Picture(string name, Action<GameHost> play, bool isNew = false) => (name, file => Draw(order, isNew, play, file));
    }

    private static void Draw(Order order, bool isNew, Action<GameHost> play, string file)
    {
        using var game = Ways.Begin(order, isNew);
        using var window = new GameWindow("Pictures", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        play(game);
        window.Save(file);
        game.Run(seconds: .05);   // what follows the world on the screen has its place now
        window.Save(file);
    }
}
