using Brevane.Engine.Desktop;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Tutorials;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Wallet;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Pictures;

/// <summary>The lessons of the hub, step by step, for a player who follows them.</summary>
internal static class LessonPictures
{
    /// <summary>Each with the number of the mission that comes next, and what the player knows already.</summary>
    private static readonly (string Name, int Mission, string[] Known)[] Lessons =
    [
        ("chest", 2, []),
        ("level", 3, [TutorialIdConstants.MoveHub1]),
        (Heroine, 5, [TutorialIdConstants.MoveHub1, TutorialIdConstants.MoveHub2]),
        ("assignments", 9, [TutorialIdConstants.MoveHub1, TutorialIdConstants.MoveHub2]),
        ("tasks", 4, [TutorialIdConstants.MoveHub1, TutorialIdConstants.MoveHub2]),
        ("shop", 4, [TutorialIdConstants.MoveHub1, TutorialIdConstants.MoveHub2, TutorialIdConstants.OpenTasks]),
    ];

    private const int MostSteps = 20;
    private const string Heroine = "heroine";

    public static IEnumerable<(string Name, Action<string> Draw)> All(Order order) =>
        Lessons.Select(lesson => ("lesson-" + lesson.Name, new Action<string>(file => Draw(order, lesson.Mission, lesson.Known, lesson.Name == Heroine ? new HeroUnlockSignal() : new HubStartSignal(), file))));

    private static void Draw(Order order, int mission, string[] known, object signal, string file)
    {
        var language = order.Language == "Ru" ? LanguageCode.Russian : LanguageCode.English;
        using var game = new GameHost(scene: GameScenes.Start, machine: new() { Preferences = PreparedSaves.Read($"{mission}"), Language = new(language) });
        using var window = new GameWindow("Lessons", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        game.Press(Key.Space);
        game.Run(seconds: .5);
        foreach (var wallet in game.Get<IReadOnlyList<ICurrencyInfoProvider>>()) wallet.Quantity = 500;
        game.Get<PlayerGachaInventorySave>().ConsumableItems.Add(new() { Id = "id.consumable.experience.white.1.1", Level = 1, Rank = 1, Quantity = 500 });
        var tutorials = game.Get<ITutorialsSaveProvider>();
        tutorials.ResetActiveTutor();
        tutorials.Clear();
        foreach (var tutorial in known) tutorials.CompleteTutorial(tutorial);
        game.Scene.Signals.Fire(signal);
        for (var picture = 1; picture < MostSteps; picture++)
        {
            game.Run(seconds: 1.5);
            window.Save(file.Replace(".png", $"-{picture}.png"));
            game.Run(seconds: .05);   // by now all know the shape of the window
            window.Save(file.Replace(".png", $"-{picture}.png"));
            if (!tutorials.HaveActiveTutorial()) return;
            Follow(game, order.Size.X);
        }
    }

    /// <summary>Presses what is light, or puts away what covers it.</summary>
    private static void Follow(GameHost game, float windowWidth)
    {
        if (game.Scene.Get<Spotlight>() is { SceneObject.IsActive: true } light)
            game.Click(light.Holes[0].Centre * (windowWidth / game.Scene.Get<Canvas>().Size.X));
        else game.PutAway();
    }
}
