/*
 * Builds the loot models that are paid outside of missions, each an id with one or more rewards.
 * The public Make picks two equipment slots at random and hands them to the private one, which
 * lists the rows. Small factories below turn amounts into rewards, and the shop's crystal packs
 * are spread in from ShopEntitiesProvider. Other tables name these rows by id, such as
 * chest.loot.Common in the shop, so an id has to change in both places.
 */
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Data.Content;

/// <summary>What is paid outside of missions: chests, the calendar, quests and adverts.</summary>
internal static class LootTable
{
    /// <summary>
    /// These words become part of ids and icon paths in Scroll and Token, so a new slot needs items
    /// and icons under the same word.
    /// </summary>
    private static readonly string[] Slots = ["helmet", "amulet", "armor", "weapon"];

    /// <summary>
    /// Draws twice, first for scrolls and then for tokens, so both may get the same slot. A pick
    /// holds for the whole list: the advert and the three time boxes all ask for the same scroll.
    /// Another call draws again.
    /// </summary>
    public static IReadOnlyList<ILootModel> Make(Random chance) => Make(Slots.RandomElement(chance), Slots.RandomElement(chance));

    /// <param name="scroll">What the scrolls are for, until the game is closed.</param>
    /// <param name="token">The same for tokens.</param>
    private static IReadOnlyList<ILootModel> Make(string scroll, string token) =>
    [
        Pays("lootbox.endlevel.loot", Gold(20, 50)),
        Pays("reward", Gold(100), Crystals(0, 50)),
        Pays("loot.stage.out.win", Crystals(0, 50), Gold(0)),
        Pays("loot.stage.out.defeat", Gold(0)),
        Pays("loot.daily.day1", Gold(250), Crystals(0)),
        Pays("loot.daily.day2", Gold(0), Crystals(50)),
        Pays("loot.daily.day3", ExperienceOfHero(500)),
        Pays("loot.daily.day4", Gold(0), Crystals(100)),
        Pays("loot.daily.day5", Gold(1000), Crystals(0)),
        Pays("loot.daily.day6", ExperienceOfHero(750)),
        Pays("chest.tutor", Equipment("id.equipment.crossbowman.weapon", 1, 1), Scroll("weapon", 5)),
        Pays("chest.loot.Common", Equipment("gacha.ordinary", 1, 1)),
        Pays("chest.loot.Common.Pack", Equipment("gacha.ordinary", 10, 10)),
        Pays("chest.loot.Epic", Equipment("gacha.ordinary", 3, 5)),
        Pays("chest.loot.Epic.Pack", Equipment("gacha.ordinary", 30, 50)),
        Pays("loot.daily.day7", Equipment("gacha.ordinary", 9, 15)),
        Pays("daily.quests.loot.cups", Currency("currency.daily.cup", CurrencyType.DailyQuestsCup, 10, 10)),
        Pays("daily.quests.main.loot", Crystals(150), ExperienceOfHero(100)),
        Pays("progress.quest.player.lvl.up", Crystals(50)),
        .. ShopEntitiesProvider.GetLootModels(),
        Pays("loot.ad.daily", Crystals(25)),
        Pays(
            "loot.ad.marathon", Crystals(15), Gold(50),
            Item("id.consumable.scroll.hero.crossbowman.1.1", "Scrolls/crossbowman_scroll", ConsumableType.HeroScroll, 1),
            Scroll(scroll, 2), Token(token, 1), ExperienceOfHero(30)),
        // What runs bring home. Most runs bring an epic one, so that holds little, too.
        Pays("timelootbox.common.loot", Scroll(scroll, 1), ExperienceOfHero(10)),
        Pays("timelootbox.rare.loot", Scroll(scroll, 2), Token(token, 1), ExperienceOfHero(10)),
        Pays("timelootbox.epic.loot", Equipment("gacha.ordinary", 1, 1), Scroll(scroll, 2), ExperienceOfHero(15)),
    ];

    /// <summary>
    /// Takes any number of rewards and keeps their order; the second value is 100 for each row, as
    /// it is for the shop's packs.
    /// </summary>
    private static LootModel Pays(string id, params IParameterizedLootRewardModel[] rewards) => new(id, 100, rewards);

    /// <summary>
    /// A fixed amount is a range with equal ends: Gold(250) becomes 250 to 250, and Gold(0) still
    /// makes a reward, with nothing in it.
    /// </summary>
    private static QuantityRewardLootModel Gold(uint amount) => Gold(amount, amount);

    private static QuantityRewardLootModel Gold(uint min, uint max) => Currency("currency.soft", CurrencyType.SoftMoney, min, max);

    private static QuantityRewardLootModel Crystals(uint amount) => Crystals(amount, amount);

    private static QuantityRewardLootModel Crystals(uint min, uint max) => Currency("currency.hard", CurrencyType.HardMoney, min, max);

    private static QuantityRewardLootModel Currency(string id, CurrencyType type, uint min, uint max) =>
        new(min, max, new CurrencyModel(id, type));

    /// <summary>
    /// The id goes into the reward as it is, be it gacha.ordinary or the one weapon of chest.tutor.
    /// The bounds differ where the number may vary, as 3 to 5 for chest.loot.Epic.
    /// </summary>
    private static QuantityRewardLootModel Equipment(string id, uint min, uint max) =>
        new(min, max, new GachaRewardModel(id, QualityType.Ordinary));

    private static QuantityRewardLootModel ExperienceOfHero(uint amount) =>
        Item("id.consumable.experience", "Experience/white_crystal", ConsumableType.Experience, amount, ConsumableItemModel.RankOfHero);

    /// <summary>
    /// Scroll("weapon", 5) gives the id id.consumable.scroll.weapon.1.1 and the icon
    /// Scrolls/weapon_scroll. Scrolls of a hero have another type and call Item directly.
    /// </summary>
    private static QuantityRewardLootModel Scroll(string slot, uint amount) =>
        Item($"id.consumable.scroll.{slot}.1.1", $"Scrolls/{slot}_scroll", ConsumableType.ItemScroll, amount);

    private static QuantityRewardLootModel Token(string slot, uint amount) =>
        Item($"id.consumable.jetton.{slot}.1.1", $"Jettons/{slot}_jetton", ConsumableType.Jeton, amount);

    /// <summary>
    /// Consumables come in fixed amounts, so amount is both ends of the range. Rank is 1 unless the
    /// caller says otherwise, as ExperienceOfHero does.
    /// </summary>
    private static QuantityRewardLootModel Item(string id, string icon, ConsumableType type, uint amount, int rank = 1) =>
        new(amount, amount, new ConsumableRewardModel(new ConsumableItemModel { Id = id, Icon = icon, Type = type, Rank = rank, Lvl = 1 }));
}
