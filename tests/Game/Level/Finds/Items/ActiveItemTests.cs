/*
 * Checks the hero's single item slot: when a press of the key uses something up, when it is
 * refused, and how a new item joins or replaces the carried one. Each test has a room of its own,
 * fills the slot through the provider and then reads the slot, where null means empty.
 */
using Brevane.Engine.Input;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.ECS;
using Brevane.Tarnwick.Heroes;
using Brevane.Tarnwick.Items;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Tests.Heroes;

namespace Brevane.Tarnwick.Tests.Items;

public sealed class ActiveItemTests : IDisposable
{
    private readonly HeroInRoom _room = new();

    private ItemInfo? Carried => _room.Get<IPlayerActiveItemProvider>().ActiveSlotItemRx.CurrentValue;

    private float Health => _room.Hero.Entity.Read<Health>().Value;

    [Fact]
    public void A_potion_heals_the_hurt_once_in_a_while_until_none_is_left()
    {
        Give("item.heal", 2);
        PressUse();
        Assert.Equal(2u, Carried!.Quantity);   // in full health it would be wasted

        Hurt();
        var hurt = Health;
        PressUse();
        Assert.True(Health > hurt);
        Assert.Equal(1u, Carried!.Quantity);

        Hurt();
        // Less than a second has gone by since the first potion was drunk, so this press is
        // refused although he is hurt.
        PressUse();
        Assert.Equal(1u, Carried!.Quantity);   // it still rests
        // The refused press has left him hurt, so after this wait full health cannot be what stops
        // the next one.
        _room.Game.Run(seconds: 5);
        PressUse();
        Assert.Null(Carried);
    }

    [Fact]
    public void What_is_made_for_fights_is_kept_while_nobody_would_feel_it()
    {
        Give("item.stun.scroll", 1);
        // Three cases in turn: in safe mode the scroll is kept; outside it, with nobody near, it
        // is kept and one refusal is heard; with a dummy 4 units away it is used up.
        _room.Get<IHeroSafeModeProvider>().SetSafeMode(true);
        PressUse();
        Assert.Equal(1u, Carried!.Quantity);
        _room.Get<IHeroSafeModeProvider>().SetSafeMode(false);
        // Counted only now, so that a sound made by the press in safe mode does not matter.
        var refusals = Refusals();
        PressUse();
        Assert.Equal((1u, refusals + 1), (Carried!.Quantity, Refusals()));
        _room.PutDummy(4, 0);
        PressUse();
        Assert.Null(Carried);

        int Refusals() => _room.Sounds.Played.Count(sound => sound == "NotReady");
    }

    [Fact]
    public void More_of_the_same_adds_up_and_anything_else_takes_the_place()
    {
        Give("item.heal", 3);
        Give("item.heal", 3);
        Assert.Equal(6u, Carried!.Quantity);
        Give("item.stun.scroll", 1);
        Assert.Equal(("item.stun.scroll", 1u), (Carried!.Id, Carried.Quantity));
    }

    [Theory]
    [InlineData("skill.heal", true)]
    [InlineData("skill.of.another.version", false)]
    public void A_run_that_goes_on_keeps_an_item_that_still_does_something(string skill, bool isKept)
    {
        var items = (PlayerActiveItemProvider)_room.Get<IPlayerActiveItemProvider>();
        items.ChangeActiveItem(new() { Id = "item.old", Quantity = 1, SkillId = skill });
        // Called by hand in place of loading a save. An item whose skill is known stays in the
        // slot, one with an unknown skill is taken out.
        items.OnSaveLoaded(success: true);
        Assert.Equal(isKept, Carried is not null);
    }

    public void Dispose() => _room.Dispose();

    private void Give(string id, uint quantity)
    {
        var offers = _room.Get<ILevelGameEntitiesProvider>().GetShopGameEntities().ShopItemModels;
        // First throws for an id the shop does not offer, so a wrong id fails here and not later
        // as an empty slot.
        _room.Get<IPlayerActiveItemProvider>().ChangeActiveItem(ItemInfo.Of(offers.First(offer => offer.SaleItem.Id == id).SaleItem, quantity));
    }

    private void Hurt()
    {
        // A share of the present health and not of the maximum, so that he lives through repeated
        // calls: 100 would become 40 and then 16.
        _room.Hero.Entity.Append(new Damage(Health * .6f, DamageType.Base));
        _room.Game.Run(seconds: .5);
    }

    private void PressUse()
    {
        _room.Game.Press(Key.Q);
        _room.Game.Run(seconds: .2);
        _room.Game.Release(Key.Q);
        // One step after the release, so that the next press counts as a new one.
        _room.Game.Step();
    }
}
