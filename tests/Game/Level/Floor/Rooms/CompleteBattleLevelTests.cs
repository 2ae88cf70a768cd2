using System.Numerics;
using Brevane.Tarnwick.LevelGeneration;
using Brevane.Tarnwick.LootBoxes;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Tests.Enemies;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Rooms;

public class CompleteBattleLevelTests
{
    [Fact]
    public void A_cleared_floor_gives_a_chest_near_the_hero_that_pays_once()
    {
        using var arena = new Arena();
        var run = arena.Get<ILevelParametersSaveProvider>();
        run.IsLevelCleared = true;
        var chest = Assert.Single(arena.Get<ILevelContainer>().InteractiveObjectsContainer.Children, thing => thing.Find<LevelLootBox>() is not null);
        Assert.NotNull(run.FindLootBox(chest.Position));
        var gold = arena.Get<ISoftMoneyProvider>().Quantity;
        arena.PutHero(chest.Position - new Vector2(0, 1));
        arena.Game.Run(seconds: 2);
        Assert.InRange(arena.Get<ISoftMoneyProvider>().Quantity - gold, 20u, 50u);
        Assert.Empty(arena.Faults);
    }
}
