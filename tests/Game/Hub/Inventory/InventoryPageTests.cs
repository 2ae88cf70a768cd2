/*
 * Drives the inventory page of a running hub by clicks and keys, then checks the items in the bag
 * as well as what the page shows. xUnit builds the class anew for each test, so each one has its
 * own host, started from the prepared hub save and disposed of afterwards. The constructor empties
 * the bag's equipment, and a test then fills it through Find before it opens the page. Places in
 * Slots and counts of the bag therefore come from the test's own finds. Taking apart and feeding
 * go through a question first, so those tests check the bag before and after the answer.
 */
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.Inventory;

public sealed class InventoryPageTests : IDisposable
{
    private const string Bram = HeroIdProvider.CrossbowmanBram, Crossbow = "id.equipment.crossbowman.weapon", Amulet = "id.equipment.amulet.heart",
        Scroll = "id.consumable.scroll.weapon.1.1";

    private readonly GameHost _game = new(scene: GameScenes.Hub, machine: new() { Preferences = PreparedSaves.Of(PreparedGame.Hub) });

    public InventoryPageTests()
    {
        // The hub runs for a second before the list is emptied, and a test adds its items only
        // after that. Whatever the prepared save left in the list would shift the places and
        // counts that the tests name outright.
        _game.Run(seconds: 1);
        Get<PlayerGachaInventorySave>().GachaItemsInfos.Clear();
    }

    private IUserInventory Bag => Get<IUserInventory>();

    /// <summary>
    /// Read from the scene at each use, so a test sees the list as it is after its last click. A
    /// place such as Slots[0] may hold another item by then.
    /// </summary>
    private IReadOnlyList<GachaSlot> Slots => _game.Scene.Get<ItemList>().Slots;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void What_is_put_on_is_worn_and_seen_on_the_hero_at_once()
    {
        var amulet = Find(Amulet);
        Find(Crossbow, level: 3);
        _game.Click("InventoryButton");
        // The amulet was found first but stands second, so the list has an order of its own and
        // does not follow the finds. The clicks below rely on these two places.
        Assert.Equal([Crossbow, Amulet], Slots.Take(2).Select(slot => slot.GachaItemInfo!.Id));
        _game.Click(Slots[1].Button);
        _game.Click("_equipButton");

        Assert.Equal(Bram, amulet.UsedByHero);
        // A frame is drawn before the label is read, here and after the next choice. The sign
        // before the number and the bracket after it pin the whole amount, so +12 would not pass
        // for +1.
        _game.Draw(new() { Camera = new(default, new(1280, 720), 1) });
        Assert.Contains($">+{amulet.AdditionalCharacteristics[0].Value:0}<", _game.Scene.Get<Label>("_playerHealth").Text);
        Assert.Equal(amulet, _game.Scene.Get<GachaSlot>("_gachaSlots.amulet").GachaItemInfo);
        // Putting the item on also closes its description, so the crossbow has to be chosen from
        // the list afresh.
        Assert.False(_game.Scene.Root.FindChild("ItemDescriptionContainer")!.IsActive);
        _game.Click(Slots[0].Button);
        _game.Draw(new() { Camera = new(default, new(1280, 720), 1) });
        Assert.DoesNotContain("+", _game.Scene.Get<Label>("_playerHealth").Text);   // the crossbow gives none

        // A worn item can also be reached through its place on the hero, and from there it is
        // taken off.
        _game.Click(_game.Scene.Get<GachaSlot>("_gachaSlots.amulet").Button);
        _game.Click("_unEquipButton");
        Assert.Null(amulet.UsedByHero);
    }

    [Fact]
    public void An_enhanced_item_keeps_its_place_in_the_list_and_spent_scrolls_leave_it()
    {
        Find(Crossbow);
        // The quantity is changed by a difference and not set: with 5 scrolls in the bag the
        // change is 1 - 5 = -4, which leaves exactly one. A single enhancement then uses them up.
        Bag.ChangeConsumableItemQuantity(Scroll, 1 - Bag.QuantityOf(Scroll));
        _game.Click("InventoryButton");
        _game.Click(Slots[0].Button);
        _game.Click("_feedButton");
        Assert.IsType<ErrorPopupConfig>(Get<IPopupSystem>().GetLastPopup());   // there is nothing to feed it with
        _game.Click("_enhanceButton");
        // The same place is read again after the list has changed: the crossbow went from level 1
        // to 2 and still stands first.
        Assert.Equal(2, ((GachaItemInfo)Slots[0].GachaItemInfo!).Level);
        Assert.DoesNotContain(Slots, slot => slot.GachaItemInfo!.Id == Scroll);
        Assert.False(_game.Scene.Get<Button>("_enhanceButton").IsInteractable);
        Assert.True(_game.Scene.Get<Label>("_source").SceneObject.IsActive);   // it tells where more scrolls come from
    }

    [Fact]
    public void An_item_tells_what_it_gives_and_what_its_next_level_brings()
    {
        Get<EquipController>().Equip(Find("id.equipment.helmet.guard", level: 9), Bram);
        Find("id.equipment.helmet.hood");
        _game.Click("InventoryButton");
        _game.Click(Slots[1].Button);
        // Each line of the panel is read as three texts: the name, the value now and the value at
        // the next level. The query runs only when the assertion walks through it.
        var lines = _game.Scene.Get<ItemStats>().SceneObject.FindAllBelow<Piece>().Select(line => (line["text"], line["now"], line["next"]));
        // A value that reads the same at the next level is listed too, as 2% and 2% here, beside
        // one that grows from 8 to 8.6.
        Assert.Equal([("ui.characteristics.CritChance", "2%", "2%"), ("ui.characteristics.Health", "8", "8.6"), ("ui.characteristics.HealthRecovery", "3", "3.2")], lines);
    }

    [Fact]
    public void What_another_hero_wears_names_who_has_it_and_is_taken_off_before_it_is_put_on()
    {
        var amulet = Find(Amulet);
        Get<EquipController>().Equip(amulet, Bram);
        _game.Click("InventoryButton");
        // Turns the page from Bram to the next hero, who is Selma, as the last assertion shows.
        // The amulet stays in the list although Bram wears it.
        _game.Click("nextButton");
        _game.Click(Slots[0].Button);
        _game.Draw(new() { Camera = new(default, new(1280, 720), 1) });
        Assert.Equal("Bram wears it", _game.Scene.Get<Label>("_wornBy").Text);
        Assert.False(_game.Scene.Root.FindChild("_equipButton")!.IsActive);
        // Taking it off works from Selma's page too, but does not give it to her. It has to be
        // chosen again and put on in a second step.
        _game.Click("_unEquipButton");
        Assert.Null(amulet.UsedByHero);

        _game.Click(Slots[0].Button);
        _game.Click("_equipButton");
        Assert.Equal(HeroIdProvider.Selma, amulet.UsedByHero);
    }

    [Fact]
    public void What_is_chosen_is_taken_apart_but_nothing_that_is_worn()
    {
        // Five items go into the bag: one that Bram wears, one of rank 4 and three more of levels
        // 1 to 3. The scrolls are counted before anything is taken apart.
        Get<IHeroEquipService>().Equip(Find(Crossbow), Bram);
        var (epic, scrolls) = (Find(Crossbow, rank: 4), Bag.QuantityOf(Scroll));
        foreach (var level in (int[])[1, 2, 3]) Find(Crossbow, level: level);
        _game.Click("InventoryButton");
        _game.Click("SelectItemTypeButton.Breakdown");
        // Four of the five are offered, since the worn one is left out of this tab. With nothing
        // chosen yet the button is off.
        Assert.Equal(4, Slots.Count);
        Assert.False(_game.Scene.Get<Button>("breakdownButton").IsInteractable);
        foreach (var place in (int[])[0, 1, 2, 3, 0]) _game.Click(Slots[place].Button);   // a second tap leaves it out again
        _game.Click("breakdownButton");
        // All five are still there, because the button only asks. Nothing goes before the answer.
        Assert.Equal(5, Bag.AllGachaItems.Count);

        // The question's buttons come last in the tree while it is open, and its yes is the very
        // last. A button added behind it would break this lookup.
        _game.Click(_game.Scene.Root.FindAllBelow<Button>().Last());   // yes
        // Of five items three are gone. The worn one was never offered, and the one of rank 4 lay
        // at place 0, which the second tap had left out.
        Assert.Equal([true, false], Bag.AllGachaItems.Select(item => item.IsEquipped));
        Assert.Equal(epic, Bag.AllGachaItems[1]);
        // The yield may come as jettons or as scrolls, so the two are added up and either will do.
        Assert.True(Bag.QuantityOf("id.consumable.jetton.weapon.1.1") + Bag.QuantityOf(Scroll) > scrolls);
    }

    [Fact]
    public void A_key_that_is_pressed_once_too_often_takes_nothing_apart()
    {
        Find(Crossbow);
        _game.Click("InventoryButton");
        _game.Click("SelectItemTypeButton.Breakdown");
        _game.Click(Slots[0].Button);
        _game.Tap(Key.Down);   // shows the frame
        _game.Scene.Get<Canvas>().MoveFocus(_game.Scene.Get<Button>("breakdownButton"));
        // The first press opens the question and the second falls on the answer that has the
        // focus, which is no. A yes takes a step to the right first, as the tests further down do.
        for (var presses = 0; presses < 2; presses++) _game.Tap(Key.Enter, seconds: .4);
        Assert.Single(Bag.AllGachaItems);
    }

    [Fact]
    public void What_can_still_grow_is_fed_with_what_it_needs_and_then_shown_again()
    {
        var (worn, epic) = (Find(Crossbow), Find(Crossbow, rank: 4));
        Get<EquipController>().Equip(worn, Bram);
        for (var item = 0; item < 20; item++) Find(Amulet);
        Get<ISoftMoneyProvider>().Quantity = 1000;
        _game.Click("InventoryButton");
        // Found by its item and not by its place, because the other finds share the list with it.
        _game.Click(Slots.First(slot => slot.GachaItemInfo == worn).Button);
        _game.Click("_feedButton");
        _game.Click("EnhanceSelectAllButton");
        _game.Click("_applyButton");
        // 22 are the two crossbows and the 20 amulets. Selecting all and applying has used up none
        // of them, as the question is still open.
        Assert.Equal(22, Bag.AllGachaItems.Count);

        _game.Click(_game.Scene.Root.FindAllBelow<Button>().Last());   // yes
        _game.Tap(Key.Escape, seconds: .3);
        var grown = Assert.Single(Get<IHeroEquipService>().CurrentHeroEquipment(Bram));
        Assert.Equal((10, grown), (grown.Level, _game.Scene.Root.FindBelow<ItemDescription>()!.CurrentItem));
        // 22 - 14 = 8 remain: the worn crossbow, the one of rank 4 and six amulets. Selecting all
        // therefore takes no more than the last level needs.
        Assert.Equal(8, Bag.AllGachaItems.Count);   // 14 are enough, the least first
        Assert.Contains(epic, Bag.AllGachaItems);
        Assert.False(_game.Scene.Root.FindChild("_feedButton")!.IsActiveInScene);   // it is at its last level
    }

    [Fact]
    public void The_hub_counts_what_is_new_until_the_list_has_shown_it()
    {
        Find(Amulet);
        Find(Crossbow);   // which only one of the two heroes can wear
        // The finds went straight into the bag, so a signal makes the hub count again.
        _game.Scene.Signals.Fire(new HubPopupClosedSignal());
        // Counted for each hero who can wear the item: the amulet twice and the crossbow once,
        // which makes 3.
        Assert.Equal("3", _game.Scene.Get<Piece>("InventoryButton")["number"]);
        _game.Click("InventoryButton");
        Assert.True(Slots[0].HasNotification);
        // The slot keeps its mark while this list is open, but the tab has already lost its own,
        // since the list has now shown everything that was new.
        Assert.False(IsMarked("Inventory"));
        _game.Click("backButton");
        Assert.Equal((null, true), (_game.Scene.Get<Piece>("InventoryButton")["pin"], _game.Scene.Get<Piece>("InventoryButton")["grows"]));

        Find("id.equipment.sorceress.weapon");   // this hero's list leaves it out, so it stays new
        _game.Click("InventoryButton");
        // The sorceress's weapon is not in Bram's list, so opening that list does not use up its
        // mark. The tab for taking apart carries none.
        Assert.Equal((true, false), (IsMarked("Inventory"), IsMarked("Breakdown")));

        bool IsMarked(string tab) => _game.Scene.Get<Piece>("SelectItemTypeButton." + tab)["pin"] is not null;
    }

    [Fact]
    public void What_the_hero_has_a_free_place_for_is_marked_unless_another_one_wears_it()
    {
        var (worn, better, armour) = (Find(Amulet), Find(Amulet, rank: 5), Find("id.equipment.armor.leather"));
        Get<EquipController>().Equip(worn, Bram);
        Get<EquipController>().Equip(Find("id.equipment.helmet.hood"), HeroIdProvider.Selma);
        // New items are marked as well. With that flag cleared, a mark can only mean a free place
        // on the hero.
        foreach (var item in Bag.AllGachaItems) item.IsNewItem = false;
        _game.Click("InventoryButton");
        // The better amulet has no mark because Bram's place for one is taken, whatever its rank.
        // The hood has none although Bram's head is free, because Selma wears it.
        Assert.Equal([armour], Marked());
        _game.Click(_game.Scene.Get<GachaSlot>("_gachaSlots.amulet").Button);
        _game.Click("_unEquipButton");
        // Once the amulet is off, its place is free and both amulets are marked, the better one
        // first.
        Assert.Equal([armour, better, worn], Marked());

        IEnumerable<IInventoryItem?> Marked() => Slots.Where(slot => slot.HasNotification).Select(slot => slot.GachaItemInfo);
    }

    [Fact]
    public void Who_chooses_by_keys_goes_on_where_the_item_lies()
    {
        Find(Crossbow);
        Find(Amulet);
        _game.Click("InventoryButton");
        _game.Tap(Key.Enter, seconds: .1);
        _game.Tap(Key.Right, seconds: .1);
        _game.Tap(Key.Enter, seconds: .1);
        Assert.True(Slots[1].IsSelected);
        _game.Click("_equipButton");
        Assert.False(Slots[1].IsSelected);
        // No arrow is pressed in between: the focus has stayed at place 1 although the selection
        // went with the putting on.
        _game.Tap(Key.Enter, seconds: .1);
        Assert.True(Slots[1].IsSelected);
    }

    [Fact]
    public void Who_takes_apart_by_keys_goes_on_where_it_has_lain()
    {
        foreach (var level in (int[])[3, 2, 1]) Find(Crossbow, level: level);
        _game.Click("InventoryButton");
        _game.Click("SelectItemTypeButton.Breakdown");
        _game.Click(Slots[1].Button);
        _game.Tap(Key.Down);   // shows the frame
        _game.Scene.Get<Canvas>().MoveFocus(_game.Scene.Get<Button>("breakdownButton"));
        foreach (var key in (Key[])[Key.Enter, Key.Right, Key.Enter, Key.Enter]) _game.Tap(key, seconds: .6);   // yes, and collect
        Assert.Equal(2, Slots.Count);
        // Place 1 was emptied and the next item has moved up into it. The focus goes to that place
        // and not back to the start of the list.
        Assert.Same(Slots[1].Button, _game.Scene.Get<Canvas>().Chosen);
    }

    [Fact]
    public void Who_takes_apart_by_keys_stays_in_a_list_that_he_has_scrolled()
    {
        for (var item = 0; item < 100; item++) Find(Crossbow);
        _game.Click("InventoryButton");
        _game.Click("SelectItemTypeButton.Breakdown", seconds: .7);
        // The first key only shows the frame, on place 0, and Enter selects it. Ten rows of eight
        // slots further down lies place 80, which the last Enter selects.
        foreach (var key in (Key[])[Key.Down, Key.Enter, .. Enumerable.Repeat(Key.Down, 10), Key.Enter]) _game.Tap(key, seconds: .1);
        Assert.Equal([0, 80], Enumerable.Range(0, 100).Where(place => Slots[place].IsSelected));
        _game.Scene.Get<Canvas>().MoveFocus(_game.Scene.Get<Button>("breakdownButton"));
        foreach (var key in (Key[])[Key.Enter, Key.Right, Key.Enter, Key.Enter]) _game.Tap(key, seconds: .6);   // yes, and collect
        Assert.Equal(98, Bag.AllGachaItems.Count);
        // Any slot of the list will do here. What matters is that the focus has not been lost or
        // left on a button outside it.
        Assert.Contains(_game.Scene.Get<Canvas>().Chosen, Slots.Select(slot => slot.Button));
    }

    /// <summary>
    /// Puts one new item into the bag and returns it, so a test can watch the same object change,
    /// such as its UsedByHero. The id, rank and level must name a model that exists, as a missing
    /// one is not caught here.
    /// </summary>
    private GachaItemInfo Find(string id, int rank = 1, int level = 1)
    {
        var item = Get<IGachaItemInfoFactory>().Create(Get<IGachaItemModelsProvider>().GetModel(id, rank, level)!);
        Bag.AddGachaItem(item);
        return item;
    }

    private T Get<T>() where T : class => _game.Get<T>();
}
