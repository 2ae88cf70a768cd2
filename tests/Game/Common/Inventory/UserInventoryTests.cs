/*
 * Checks that the inventory survives a save and a new start of the game. Two hosts follow one
 * another on the same preferences: ComeBack saves, disposes the first and begins the second, which
 * reads what the first has written. Bag, FirstGain and Health ask the current host at each use, so
 * whatever is to be compared has to be taken before ComeBack.
 */
using Brevane.Engine.Storage;
using Brevane.Tarnwick.Data.Characteristics;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Brevane.Tarnwick.Tests.Inventory;

public sealed class UserInventoryTests : IDisposable
{
    private readonly IPreferences _preferences = PreparedSaves.Of(PreparedGame.Hub);
    private GameHost _game;

    /// <summary>
    /// The field initializer has prepared the preferences by now, which Begin needs for the saved
    /// hub game.
    /// </summary>
    public UserInventoryTests() => _game = Begin();

    private IUserInventory Bag => Get<IUserInventory>();

    private CharacteristicModifier FirstGain => Bag.AllGachaItems[0].AdditionalCharacteristics[0];

    private float Health =>
        Get<IAllHeroesCharacteristicsProvider>().GetHeroCharacteristics(HeroIdProvider.CrossbowmanBram)!.GetStatRx(CharacteristicsType.Health).CurrentValue;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Equipment_is_the_same_after_the_save()
    {
        var before = Bag.AllGachaItems[0];
        before.UsedByHero = HeroIdProvider.CrossbowmanBram;
        ComeBack();
        var after = Bag.AllGachaItems[0];
        // A different instance proves that the item was read from the save and not carried over.
        Assert.NotSame(before, after);
        Assert.Equal((before.Id, before.Rank, before.Level, true), (after.Id, after.Rank, after.Level, after.IsEquippedByHero("player.crossbowman")));
        Assert.Equal(Numbers(before.AdditionalCharacteristics), Numbers(after.AdditionalCharacteristics));
        Assert.Equal(Numbers(before.NextLvlCharacteristics), Numbers(after.NextLvlCharacteristics));
        Assert.Equal(before.EquipmentBalancedModel, after.EquipmentBalancedModel);

        // Modifiers are compared by type and value, since those of the loaded item are other
        // objects.
        static IEnumerable<(CharacteristicsType, float)> Numbers(IEnumerable<ICharacteristicModifier> modifiers) =>
            modifiers.Select(modifier => (modifier.CharacteristicsType, modifier.Value));
    }

    [Fact]
    public void Equipment_of_an_earlier_version_gives_its_wearer_what_it_gives_today()
    {
        // Equipped before the numbers are taken, so that Health already contains the gain.
        Get<IHeroEquipService>().Equip(Bag.AllGachaItems[0], HeroIdProvider.CrossbowmanBram);
        var (gain, health) = (FirstGain.Value, Health);
        // Stands for a save with other numbers: half the gain is stored, and the full gain must be
        // back after loading. A stored value that was simply trusted would leave both the gain and
        // the health too low.
        Bag.AllGachaItems[0].AdditionalCharacteristics[0] = new(gain / 2, FirstGain.CharacteristicsType, FirstGain.ModifierType);
        ComeBack();
        Assert.Equal((CharacteristicsType.Health, gain, health), (FirstGain.CharacteristicsType, FirstGain.Value, Health));
    }

    [Theory]
    [InlineData("""{ "_usedByHero": "player.sorceress" }""", null)]   // as older versions have written it
    [InlineData("""{ "HeroId": "player.crossbowman", "UsedByHero": "player.sorceress", "_usedByHero": "player.sorceress" }""", "player.crossbowman")]
    public void Equipment_is_read_with_its_wearer_and_written_with_all_its_names(string stored, string? heroId)
    {
        // The second case has all three names, and the wearer comes from the two that say
        // sorceress. HeroId is handed through as it was read, and is null in the written text if
        // it was not there.
        var item = JsonConvert.DeserializeObject<GachaItemInfo>(stored)!;
        Assert.True(item.IsEquippedByHero("player.sorceress"));
        var written = JObject.FromObject(item);
        Assert.Equal(("player.sorceress", "player.sorceress", heroId), ((string?)written["UsedByHero"], (string?)written["_usedByHero"], (string?)written["HeroId"]));
    }

    [Fact]
    public void What_the_tables_no_longer_know_stays_in_the_save_unseen()
    {
        var (items, stacks) = (Bag.AllGachaItems.Count, Bag.ConsumableItems.Count);
        // Added to the save record and not to the bag, because the bag holds what the tables know.
        // The entries go to the end of the lists, where they are looked for after the restart.
        Get<PlayerGachaInventorySave>().GachaItemsInfos.Add(new() { Id = "id.equipment.spoon", Rank = 1, Level = 1 });
        Get<PlayerGachaInventorySave>().ConsumableItems.Add(new() { Id = "id.consumable.spoon", Rank = 1, Quantity = 7 });
        ComeBack();
        Assert.Equal((items, stacks), (Bag.AllGachaItems.Count, Bag.ConsumableItems.Count));
        Assert.Equal("id.equipment.spoon", Get<PlayerGachaInventorySave>().GachaItemsInfos[^1].Id);
        Assert.Equal(7, Get<PlayerGachaInventorySave>().ConsumableItems[^1].Quantity);
    }

    private void ComeBack()
    {
        // The save comes before Dispose, and Dispose before Begin, because the new host reads the
        // preferences that the old one writes.
        Get<ISaveManager>().Save(isInstant: true);
        _game.Dispose();
        _game = Begin();
    }

    private GameHost Begin()
    {
        var game = new GameHost(scene: GameScenes.Hub, machine: new() { Preferences = _preferences });
        // Gives the hub a second to start before a test asks for its services.
        game.Run(seconds: 1);
        return game;
    }

    private T Get<T>() => _game.Get<T>();
}
