using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Community;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Pictures;

/// <summary>What a player sees on the way: each from a game of its own, played with its buttons.</summary>
internal static class Moments
{
    public static readonly Dictionary<string, Action<GameHost>> All = new()
    {
        ["title"] = game => game.Run(seconds: 1),
        ["loading"] = game => Enter(game, seconds: .1),
        ["hub"] = game => Enter(game, seconds: 1.5),
        ["hub-settings"] = game => Click(game, "SettingsButton"),
        ["hub-community"] = game => Click(game, "CommunityButton"),
        ["hub-language"] = game => Click(game, "SettingsButton", "_LanguageButton"),
        ["hub-language-question"] = game => Click(game, "SettingsButton", "_LanguageButton", "SquareButtonLanguage"),
        ["hub-error"] = game =>
        {
            Enter(game, seconds: 1);
            game.Scene.Services.Resolve<IExceptionHandler>().Handle(new InvalidOperationException("The rat king has eaten the map"));
            game.Run(seconds: 1);
        },
        ["hub-rate"] = game =>
        {
            Enter(game, seconds: 1);
            game.Scene.Services.Resolve<IRateUsPopupPresenter>().Show();
            game.Run(seconds: .5);
            game.Scene.Get<Button>("_rateStars.2").Click();
            game.Run(seconds: .5);
        },
        ["battle"] = game => Click(game, "_startSmMissionButton"),
    };

    public static GameHost Begin(Order order)
    {
        var preferences = new MemoryPreferences();
        PreparedSaves.Write(PreparedGame.Middle, preferences);
        var language = order.Language == "Ru" ? LanguageCode.Russian : LanguageCode.English;
        return new(scene: GameScenes.Start, machine: new() { Preferences = preferences, Language = new(language) }, report: Tell);
    }

    private static void Tell(object source, Exception fault) => Console.Error.WriteLine($"{source}: {fault.Message}");

    private static void Enter(GameHost game, double seconds)
    {
        game.Press(Key.Space);
        game.Step();
        game.Release(Key.Space);
        game.Run(seconds);
    }

    private static void Click(GameHost game, params ReadOnlySpan<string> buttons)
    {
        Enter(game, seconds: 1);
        foreach (var button in buttons)
        {
            game.Scene.Get<Button>(button).Click();
            game.Run(seconds: 1);
        }
    }
}
