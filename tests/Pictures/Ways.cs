using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Pictures;

/// <summary>Lead a game to where there is something to be seen.</summary>
internal static class Ways
{
    /// <param name="isNew">For somebody who has never played.</param>
    /// <param name="save">The prepared save that it begins with otherwise.</param>
    public static GameHost Begin(Order order, bool isNew, string save = nameof(PreparedGame.Middle))
    {
        var preferences = isNew ? new MemoryPreferences() : PreparedSaves.Read(save);
        var language = order.Language == "Ru" ? LanguageCode.Russian : LanguageCode.English;
        return new(scene: GameScenes.Start, machine: new() { Preferences = preferences, Language = new(language) }, report: Tell);
    }

    /// <summary>From the title on.</summary>
    public static void Enter(this GameHost game, double seconds) => game.Tap(Key.Space, seconds);

    public static void EnterAndClick(this GameHost game, params ReadOnlySpan<string> buttons)
    {
        game.Enter(seconds: 1);
        foreach (var button in buttons) game.Click(button, seconds: 1);
    }

    /// <returns>The hero, and the room where he stands.</returns>
    public static (IHeroController Hero, int Room) StartMission(this GameHost game)
    {
        game.EnterAndClick("_startSmMissionButton");
        var hero = game.Hero;
        var (room, _) = game.Get<ILevelGridsContainer>().LevelGrids.First(grid => grid.Value.Contains(hero.Position));
        return (hero, room);
    }

    private static void Tell(object source, Exception fault) => Console.Error.WriteLine($"{source}: {fault.Message}");
}
