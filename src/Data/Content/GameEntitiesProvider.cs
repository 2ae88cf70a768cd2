/*
 * Holds the game data that is written in code and not read from JSON. Plain lists are set by
 * property initializers; those that depend on another list or on chance are built in the
 * constructor. Everything is made once, when the provider is created, and then handed out as the
 * same lists. GeneralGameEntities and HubGameEntities pass these lists on under their own names.
 */
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.Data.Models.Skills;

namespace Brevane.Tarnwick.Data.Content;

public sealed class GameEntitiesProvider : IGameEntitiesProvider
{
    /// <param name="chance">Draws what the gifts for watching adverts hold.</param>
    public GameEntitiesProvider(Random chance)
    {
        // Property initializers run before this body, so Ammo and Skills are already filled. A
        // shot id that occurs twice throws here.
        Heroes = HeroTable.Make(Ammo.ToDictionary(ammo => ammo.Id));
        // The dictionary is new but its models are those in Ammo, so heroes and artifacts refer to
        // the same shots.
        Artifacts = ArtifactTable.Make(Ammo.ToDictionary(ammo => ammo.Id));
        // Enemies name their skills by id, so Skills has to come first.
        Enemies = EnemyTable.Make(Skills);
        // The random source is used only here; the resulting list stays for the life of the
        // provider.
        LootModels = LootTable.Make(chance);
    }

    /// <summary>
    /// Has to stay an initializer, or be set before Heroes and Artifacts, which are built from it.
    /// </summary>
    public IReadOnlyList<IAmmoModel> Ammo { get; } = AmmoTable.Make();

    public IReadOnlyList<IHeroServiceModel> Heroes { get; }

    public IReadOnlyList<INpcModel> Npc { get; } =
        [new NpcModel("npc.chest.seller", "ChestSeller"), new ShopNpcModel("npc.itemsshop", "ItemsShop")];

    public IReadOnlyList<ITrapModel> Traps { get; } = TrapTable.Make();

    public IReadOnlyList<IEnemyServiceModel> Enemies { get; }

    /// <summary>
    /// Needed by the constructor for Enemies, so it has to be set before them.
    /// </summary>
    public IReadOnlyList<ISkillModel> Skills { get; } = SkillTable.Make();

    public IReadOnlyList<IShopItemModel> ShopItems { get; } =
    [
        MerchantsOffer("shop.item.stun.scroll", new("item.stun.scroll", "stun_scroll", "skill.stun.global", ItemUsingRule.InBattle, 5)),
        MerchantsOffer("shop.item.heal", new("item.heal", "item_regeneration_potion", "skill.heal", ItemUsingRule.Any, 5)),
    ];

    /// <summary>
    /// The last argument is the box's id with ".loot" added.
    /// </summary>
    public IReadOnlyList<ITimeLootBoxModel> TimeLootBoxes { get; } =
    [
        new TimeLootBoxModel("timelootbox.common", TimeLootBoxType.Common, "timelootbox.common.loot"),
        new TimeLootBoxModel("timelootbox.rare", TimeLootBoxType.Rare, "timelootbox.rare.loot"),
        new TimeLootBoxModel("timelootbox.epic", TimeLootBoxType.Epic, "timelootbox.epic.loot"),
    ];

    /// <summary>
    /// Levels of one ability share a type and differ in id and icon. Only the two kinds of speed
    /// affect the animator; health and damage do not.
    /// </summary>
    public IReadOnlyList<IAbilityEntity> Abilities { get; } =
    [
        new AbilityEntity("ability.max.health.increase.lvl1", AbilityType.HealthModifier, "HP_1", AffectsAnimator: false),
        new AbilityEntity("ability.max.health.increase.lvl2", AbilityType.HealthModifier, "HP_2", AffectsAnimator: false),
        new AbilityEntity("ability.damage.increase.lvl1", AbilityType.DamageModifier, "damage_1", AffectsAnimator: false),
        new AbilityEntity("ability.damage.increase.lvl2", AbilityType.DamageModifier, "damage_2", AffectsAnimator: false),
        new AbilityEntity("ability.movement.speed.increase.lvl1", AbilityType.MovementSpeedModifier, "speed_run", AffectsAnimator: true),
        new AbilityEntity("ability.attack.speed.increase.lvl1", AbilityType.AttackSpeedModifier, "attack_speed_1", AffectsAnimator: true),
        new AbilityEntity("ability.attack.speed.increase.lvl2", AbilityType.AttackSpeedModifier, "attack_speed_2", AffectsAnimator: true),
        new AbilityEntity("ability.heal.lvl1", AbilityType.HealthModifier, "Healing_effect", AffectsAnimator: false),
    ];

    public IReadOnlyList<ILootModel> LootModels { get; }

    /// <summary>
    /// Says only which currency is paid and gives no quantity.
    /// </summary>
    public IReadOnlyList<ICurrencyModel> LevelUpPriceModels { get; } = [new CurrencyModel("currency.soft", CurrencyType.SoftMoney)];

    public IReadOnlyList<IInteractiveItemModel> InteractiveItems { get; } =
    [
        new InteractiveItemModel("level.item.heal", "Heal"),
        new InteractiveItemModel("level.item.cultist.bomb", "CultistBomb"),
        new InteractiveItemModel("level.item.fire.trap", "FireTrap"),
    ];

    public IReadOnlyList<ILanguageItemModel> LanguageItems { get; } =
    [
        new LanguageItemModel("Русский", "LanguageFlagRus", LanguageCode.Russian),
        new LanguageItemModel("English", "LanguageFlagEng", LanguageCode.English),
    ];

    /// <summary>
    /// One entry for each of seven days, in order. The seventh has no currency type, so its 3 is
    /// not an amount of money.
    /// </summary>
    public IReadOnlyList<IDailyRewardModel> DailyRewardModels { get; } =
    [
        Day(1, CurrencyType.SoftMoney, 250),
        Day(2, CurrencyType.HardMoney, 50),
        Day(3, CurrencyType.Consumable, 500),
        Day(4, CurrencyType.HardMoney, 100),
        Day(5, CurrencyType.SoftMoney, 1000),
        Day(6, CurrencyType.Consumable, 750),
        Day(7, CurrencyType.None, 3),
    ];

    public IReadOnlyList<IArtifact> Artifacts { get; }

    /// <summary>
    /// Copied into a list at construction, so reading the property does not ask for the shops
    /// again.
    /// </summary>
    public IReadOnlyList<IHubShop> HubShops { get; } = [.. ShopEntitiesProvider.GetHubShopModels()];

    /// <summary>
    /// Offers differ only in id and item: the quantity of 3 and the price of 20 soft money are the
    /// same for each.
    /// </summary>
    private static ShopItemModel MerchantsOffer(string id, ItemModel item) =>
        new(id, item, Quantity: 3, new CurrencyModel("currency.soft", CurrencyType.SoftMoney, 20));

    /// <summary>
    /// The day's number goes into both ids: day 3 gives "ui.daily.day3" and "loot.daily.day3".
    /// </summary>
    private static DailyRewardModel Day(int day, CurrencyType currency, uint quantity) =>
        new($"ui.daily.day{day}", day, currency, quantity, $"loot.daily.day{day}");
}
