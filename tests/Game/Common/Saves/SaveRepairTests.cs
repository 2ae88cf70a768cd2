using Brevane.Engine.Storage;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;

namespace Brevane.Tarnwick.Tests.Saves;

public sealed class SaveRepairTests
{
    [Fact]
    public void An_old_save_loses_items_of_which_there_are_none_and_gets_the_ranks_of_its_levels()
    {
        var preferences = new MemoryPreferences();
        preferences.Write("Game", """
            {
              "PlayerStatisticSave": "{\"MaxOpenedSegmentIndex\": 3}",
              "HeroesContainer": "{\"AvailableHeroes\": {\"player.crossbowman\": {\"HeroId\": \"player.crossbowman\", \"Level\": 12, \"Rank\": 1}}}",
              "GachaInventory": "{\"ConsumableItems\": [{\"Id\": \"none\"}, {\"Id\": \"less\", \"Quantity\": -3}, {\"Id\": \"two\", \"Quantity\": 2}]}"
            }
            """);
        using var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = preferences });
        game.Run(seconds: 1);

        Assert.Equal(2, game.Get<HeroesSaveContainer>().AvailableHeroes["player.crossbowman"].Rank);
        Assert.Equal("two", Assert.Single(game.Get<PlayerGachaInventorySave>().ConsumableItems).Id);
        Assert.DoesNotContain("less", preferences.Read("Game"));
    }
}
