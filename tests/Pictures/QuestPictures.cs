using System.Numerics;
using Brevane.Engine.Desktop;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Hub;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Missions;
using Brevane.Tarnwick.Quests;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Pictures;

/// <summary>What assignments want found or smashed: each as it waits, as the hero stands before it, and just after he has used it.</summary>
internal static class QuestPictures
{
    private static readonly string[] Things = ["quest.item.chronicle", "quest.item.rune", "quest.item.signet", "quest.object.idol", "quest.object.totem", "quest.object.brazier"];

    public static IEnumerable<(string Name, Action<string> Draw)> All(Order order) =>
        Things.Select(thing => ("quest-" + thing[(thing.LastIndexOf('.') + 1)..], new Action<string>(file => Draw(order, thing, file))))
            .Append(("quest-key", file => DrawKey(order, file))).Append(("quest-tasks", file => DrawTasks(order, file)));

    /// <summary>A good day: some tasks are done, then the cups are full, then all is taken.</summary>
    private static void DrawTasks(Order order, string file)
    {
        using var game = Ways.Begin(order, isNew: false);
        using var window = new GameWindow("Tasks", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        game.Press(Key.Space);
        game.Run(seconds: 1);
        var quests = game.Get<IDailyQuestsProvider>();
        foreach (var (quest, share) in quests.Quests.Skip(1).Zip([.3f, 1, .7f, 1, .5f, 1])) quest.CurrentGoal!.CurrentAmount = (int)(quest.CurrentGoal.TargetAmount * share);
        game.Click("MissionButton", seconds: 1);
        window.Save(file);
        foreach (var quest in quests.Quests.Skip(1)) quest.CurrentGoal!.CurrentAmount = quest.CurrentGoal.TargetAmount;
        while (quests.Quests.Count > 1) game.Click("claimButton", seconds: 1);
        window.Save(file.Replace(".png", "-full.png"));
        game.Click("mainClaimButton", seconds: 1);
        window.Save(file.Replace(".png", "-paid.png"));
        game.Click("_dim", seconds: 1);
        window.Save(file.Replace(".png", "-done.png"));
    }

    /// <summary>The reward that opens the assignments, and the hub after it.</summary>
    private static void DrawKey(Order order, string file)
    {
        using var game = Ways.Begin(order, isNew: false, save: "9");
        using var window = new GameWindow("Key", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        game.Press(Key.Space);
        game.Run(seconds: 1);
        while (game.Scene.Root.FindAllBelow<Piece>().FirstOrDefault(piece => piece.SceneObject.Name == "actReward" && piece["pin"] is not null) is { } reward)
        {
            reward.SceneObject.Get<Button>().Click();
            game.Run(seconds: 1);
            window.Save(file);
            while (game.PutAway()) game.Run(seconds: .6);   // a reward, or a chest and what was in it
        }
        window.Save(file.Replace(".png", "-after.png"));
    }

    private static void Draw(Order order, string thing, string file)
    {
        using var game = Ways.Begin(order, isNew: false);
        using var window = new GameWindow("Quests", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        game.Press(Key.Space);
        game.Run(seconds: 1);
        var hub = game.Scene.Services;
        var offered = hub.Resolve<IDungeonMissionsProvider>();
        DungeonMissionInfo? mission;
        while ((mission = offered.DungeonMissions.FirstOrDefault(one => one.QuestInfo?.CurrentGoal?.Target?.Id == thing)) is null)
            hub.Resolve<IDungeonMissionsService>().RegenerateMissions();
        mission.QuestInfo!.CurrentGoal!.TargetAmount = 20;   // so many that the first floor has one, too
        hub.Resolve<SetOutService>().SetOut(mission);
        game.Run(seconds: 2);
        var wanted = game.Scene.Root.FindAllBelow<QuestObject>().First();
        var hero = game.Hero;
        Save(new(1.9f, -1.6f), seconds: 2, "-waits");
        Save(new(0, -1), seconds: 1, "-near");
        wanted.SceneObject.GetBelow<InteractionArea>().Use();
        Save(new(0, -1), seconds: .15, "-used");
        Save(new(0, -1.6f), seconds: 1.5, "-after");

        void Save(Vector2 beside, double seconds, string ending)
        {
            hero.SceneObject.Position = wanted.SceneObject.Position + beside;
            game.Run(seconds);
            window.Save(file.Replace(".png", ending + ".png"));
            game.Run(seconds: .03);   // what follows the world on the screen has its place now
            window.Save(file.Replace(".png", ending + ".png"));
        }
    }
}
