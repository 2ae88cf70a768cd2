/*
 * Draws one picture for each named state of the inventory, hero, enhancement and breakdown pages.
 * Pictures turns the entries of All into names and drawing actions; each action runs Draw, which
 * starts a game of its own from a prepared save, passes the title, fills the bag, runs the entry's
 * steps and saves the window. Since no two pictures share a game, steps may level a hero or change
 * the bag freely. FillBag has to come before the steps, because they look for items by the ids,
 * ranks and levels in Worn and Bag.
 */
using Brevane.Engine.Desktop;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui;
using Brevane.Toolkit;

namespace Brevane.Tarnwick.Pictures;

/// <summary>The pages of heroes and of what they wear, with a bag in which there is something of everything.</summary>
internal static class WearPictures
{
    /// <summary>
    /// Put on CrossbowmanBram by FillBag. Only the first has rank 5 in the two tables, and the
    /// steps that press a slot of rank 5 count on it.
    /// </summary>
    private static readonly (string Id, int Rank, int Level)[] Worn =
    [
        ("id.equipment.crossbowman.heavy", 5, 24), ("id.equipment.crossbowman.blade", 3, 14), ("id.equipment.helmet.guard", 3, 18),
        ("id.equipment.armor.mail", 4, 21),
    ];

    /// <summary>
    /// Stays in the bag unworn. The steps of the enhancement pages single out items by rank and
    /// level: rank 4 with level 1 is the helmet here, and rank 1 with level 1 the fang, while the
    /// heart drops out with its level 10.
    /// </summary>
    private static readonly (string Id, int Rank, int Level)[] Bag =
    [
        ("id.equipment.crossbowman.weapon", 4, 19), ("id.equipment.crossbowman.blade", 2, 3), ("id.equipment.helmet.guard", 4, 1),
        ("id.equipment.armor.leather", 2, 7), ("id.equipment.amulet.ember", 4, 12), ("id.equipment.amulet.fang", 1, 1), ("id.equipment.amulet.heart", 1, 10),
    ];

    /// <summary>
    /// Steps that lead from the started game to the page, by picture name. Growing comes before
    /// opening where a page is to be built with the higher level.
    /// </summary>
    private static readonly Dictionary<string, Action<GameHost>> All = new()
    {
        ["inventory"] = game => Open<InventoryPage>(game),
        ["inventory-weapon"] = game =>
        {
            Open<InventoryPage>(game);
            Press(game, slot => slot.GachaItemInfo is GachaItemInfo { Rank: 5 });
        },
        ["inventory-helmet"] = game =>
        {
            Open<InventoryPage>(game);
            // The same helmet id is in both tables, so IsEquipped tells the one in the bag from
            // the one on the hero.
            Press(game, slot => slot.GachaItemInfo is GachaItemInfo { Id: "id.equipment.helmet.guard", IsEquipped: false });
        },
        ["inventory-other"] = game =>
        {
            Open<InventoryPage>(game);
            Click(game, "nextButton");
            Press(game, slot => slot.GachaItemInfo is GachaItemInfo { Id: "id.equipment.helmet.guard", IsEquipped: true });
        },
        ["inventory-equipped"] = game =>
        {
            Open<InventoryPage>(game);
            Press(game, slot => slot.GachaItemInfo?.Id == "id.equipment.amulet.ember");
            Click(game, "_equipButton");
        },
        ["inventory-enhanced"] = game =>
        {
            Open<InventoryPage>(game);
            Press(game, slot => slot.GachaItemInfo is GachaItemInfo { Rank: 5 });
            // Clicked directly, since Click would let 0.3 s pass; the shorter run stops at an
            // earlier moment after the press.
            game.Scene.Get<Button>("_enhanceButton").Click();
            game.Run(seconds: .15);
        },
        ["inventory-supplies"] = game =>
        {
            Open<InventoryPage>(game);
            Press(game, slot => slot.GachaItemInfo is ConsumableItemInfo);
        },
        ["hero"] = game => Open<HeroPage>(game),
        ["hero-other"] = game =>
        {
            Open<HeroPage>(game);
            Click(game, "nextButton");
        },
        ["hero-rank"] = game =>
        {
            Grow(game, 20);
            Open<HeroPage>(game);
        },
        ["hero-last"] = game =>
        {
            Grow(game, 50);
            Open<HeroPage>(game);
        },
        ["hero-grown"] = game =>
        {
            Open<HeroPage>(game);
            game.Scene.Get<Button>("_levelUpButton").Click();
            game.Run(seconds: .25);
        },
        ["hero-new-rank"] = game =>
        {
            Grow(game, 20);
            Open<HeroPage>(game);
            game.Scene.Get<Button>("_levelUpButton").Click();
            game.Run(seconds: .15);
        },
        ["hero-stats"] = game =>
        {
            Open<HeroPage>(game);
            Click(game, "HeroCharacteristicPopupButton");
        },
        ["enhance"] = game => Feed(game, item => item is { Rank: 4, Level: 1 }),
        ["enhance-chosen"] = game =>
        {
            Feed(game, item => item is { Rank: 4, Level: 1 });
            Press(game, slot => slot.GachaItemInfo is GachaItemInfo { Rank: 4 });
        },
        ["enhance-question"] = game =>
        {
            Feed(game, item => item is { Rank: 1, Level: 1 });
            Click(game, "EnhanceSelectAllButton");
            Click(game, "_applyButton");
        },
        ["breakdown"] = game => Open<BreakdownPage>(game),
        ["breakdown-chosen"] = game =>
        {
            Open<BreakdownPage>(game);
            foreach (var rank in (int[])[1, 2]) Press(game, slot => slot.GachaItemInfo is GachaItemInfo item && item.Rank == rank);
        },
        ["breakdown-question"] = game =>
        {
            Open<BreakdownPage>(game);
            Press(game, slot => slot.GachaItemInfo is GachaItemInfo { Rank: 1 });
            Click(game, "breakdownButton");
        },
    };

    /// <summary>
    /// Nothing is drawn while this is enumerated; each game starts only when its Draw action is
    /// called. The entry "hero-rank" becomes "wear-hero-rank".
    /// </summary>
    public static IEnumerable<(string Name, Action<string> Draw)> Pictures(Order order) =>
        All.Select(page => ("wear-" + page.Key, new Action<string>(file => Draw(order, page.Value, file))));

    private static void Draw(Order order, Action<GameHost> open, string file)
    {
        var language = order.Language == "Ru" ? LanguageCode.Russian : LanguageCode.English;
        using var game = new GameHost(scene: GameScenes.Start, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Middle), Language = new(language) });
        using var window = new GameWindow("Wear", game, (int)order.Size.X, (int)order.Size.Y, hidden: true);
        // Space leaves the title, and the second after it lets the game move on before FillBag
        // asks for its services.
        game.Press(Key.Space);
        game.Run(seconds: 1);
        FillBag(game);
        open(game);
        window.Save(file);
        // The second save goes to the same path after a little more play, so inventory-enhanced is
        // then 0.15 + 0.05 = 0.2 s past its click.
        game.Run(seconds: .05);
        window.Save(file);
    }

    internal static void FillBag(GameHost game)
    {
        var (bag, items, rows) = (game.Get<IUserInventory>(), game.Get<IGachaItemInfoFactory>(), game.Get<IGachaItemModelsProvider>());
        // Each consumable is created with 150 times its rank, so one of rank 3 gets 450.
        foreach (var row in game.Get<IGeneralGameEntitiesProvider>().GetGeneralsGameEntities().ConsumableItemModels) bag.AddConsumable(items.Create(row, 150 * row.Rank));
        // Add runs first as the argument, so an item is already in the bag when it is equipped.
        foreach (var (id, rank, level) in Worn) game.Get<EquipController>().Equip(Add(id, rank, level), HeroIdProvider.CrossbowmanBram);
        foreach (var (id, rank, level) in Bag) Add(id, rank, level);

        GachaItemInfo Add(string id, int rank, int level)
        {
            // The tables may only name combinations of id, rank and level for which the provider
            // has a row; the null check is switched off here.
            var item = items.Create(rows.GetModel(id, rank, level)!);
            bag.AddGachaItem(item);
            return item;
        }
    }

    /// <summary>
    /// Levels the hero one step at a time until he has at least this level; one who is there
    /// already stays as he is. The argument of LevelUp rises with each ten levels by whole
    /// division: 1 at level 9, 2 at 10, 5 at 49.
    /// </summary>
    private static void Grow(GameHost game, uint level)
    {
        var hero = game.Get<IHeroProgressesBank>().GetHeroProgress(HeroIdProvider.CrossbowmanBram)!;
        while (hero.LevelRx.CurrentValue < level) hero.LevelUp(1 + (int)hero.LevelRx.CurrentValue / 10);
    }

    private static void Open<TPage>(GameHost game, params object[] about) where TPage : Page
    {
        game.Get<Pages>().Open<TPage>(about);
        game.Run(seconds: 1);
    }

    private static void Feed(GameHost game, Func<GachaItemInfo, bool> isWanted)
    {
        Open<InventoryPage>(game);
        // Called before the search, as Press only finds what has a slot in the list.
        game.Scene.Get<ItemList>().ShowRest();
        Press(game, slot => slot.GachaItemInfo is GachaItemInfo item && isWanted(item));
        Click(game, "_feedButton");
    }

    /// <summary>
    /// Clicks the first slot that fits, in the order of the list. First throws when none does, so a
    /// missing item ends the drawing instead of giving a picture of the wrong state.
    /// </summary>
    private static void Press(GameHost game, Func<GachaSlot, bool> isWanted)
    {
        game.Scene.Root.FindBelow<ItemList>()!.Slots.First(isWanted).Button.Click();
        game.Run(seconds: .3);
    }

    /// <summary>
    /// Takes the object of exactly this name, or else the first button whose name ends with it;
    /// throws when there is neither.
    /// </summary>
    private static void Click(GameHost game, string button)
    {
        (game.Scene.Root.FindChild(button) ?? game.Scene.Root.FindAllBelow<Button>().First(one => one.SceneObject.Name.EndsWith(button)).SceneObject).Get<Button>().Click();
        game.Run(seconds: .3);
    }
}
