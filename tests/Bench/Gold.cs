using System.Numerics;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Tests.Enemies;

namespace Brevane.Tarnwick.Bench;

/// <summary>What a frame costs in which fifty gold pieces bounce and fly to the hero.</summary>
internal static class Gold
{
    private const int Pieces = 50, Drops = 12;

    public static void Tell()
    {
        using var arena = new Arena();
        var (stage, quiet, busy) = (new Stage(), new List<double>(), new List<double>());
        arena.Get<IHeroSafeModeProvider>().SetSafeMode(true);   // so they fly as soon as they lie
        for (var drop = 0; drop < Drops; drop++)
        {
            for (var step = 0; step < 120; step++) quiet.Add(Work());
            arena.Get<IDroppedLootItemDropSystem>().Drop(
                [.. Enumerable.Range(0, Pieces).Select(_ => new RewardModelLootInfo(1, new CurrencyModel("currency.soft", CurrencyType.SoftMoney)))], new Vector2(3, 0));
            Work();   // only now they are there
            while (arena.Game.Scene.Root.FindAllBelow<DroppedLootItem>().Count > 0) busy.Add(Work());
        }
        Figure.Tell("fifty gold pieces fly to the hero", Middle(busy) - Middle(quiet), "µs", goal: 300, $"in each frame, with their drawing; the slowest frame {busy[(busy.Count / 2)..].Max():0}");

        double Work()
        {
            var start = ThreadClock.Milliseconds;
            arena.Game.Step();
            stage.Clear();
            stage.Camera = new(default, new(1280, 720), 1);
            arena.Game.Draw(stage);
            return (ThreadClock.Milliseconds - start) * 1000;
        }
    }

    /// <summary>Of the second half, when all is warm.</summary>
    private static double Middle(List<double> times) => times.Skip(times.Count / 2).Order().ElementAt(times.Count / 4);
}
