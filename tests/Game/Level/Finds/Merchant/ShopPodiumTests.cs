/*
 * Checks buying at the shop's podiums: the price, the refusal, a change of input device, and the
 * question asked before a carried item is replaced. The constructor sets up one podium for each
 * offer, and Take presses the key where the hero stands, which concerns the stun scroll for 20
 * gold. What is still for sale is counted by the interaction areas: two at first, and none once
 * something has been sold.
 */
using System.Numerics;
using Brevane.Engine.Input;
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Items;
using Brevane.Tarnwick.ItemShops;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Tests.Heroes;
using Brevane.Tarnwick.Ui.Popups;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Tests.ItemShops;

public sealed class ShopPodiumTests : IDisposable
{
    private readonly HeroInRoom _room = new();
    private readonly List<ShopPodium> _podiums = [];

    public ShopPodiumTests()
    {
        var offers = _room.Get<ILevelGameEntitiesProvider>().GetShopGameEntities().ShopItemModels;
        for (var index = 0; index < offers.Count; index++)
            _podiums.Add(_room.Game.Scene.Root.CreateAt(new Vector2(2 * index, 1), ShopPodium.Template).Get<ShopPodium>());
        // A loop of its own, so that all podiums exist before the first offer is made. Each one is
        // given the whole list, itself included.
        for (var index = 0; index < offers.Count; index++) _podiums[index].Offer(offers[index], _podiums);
        _room.Game.Run(seconds: .2);
    }

    private ItemInfo? Carried => _room.Get<IPlayerActiveItemProvider>().ActiveSlotItemRx.CurrentValue;

    private ISoftMoneyProvider Gold => _room.Get<ISoftMoneyProvider>();

    private int GoodsLeft => _room.Game.Scene.Root.FindAllBelow<InteractionArea>().Count();

    [Fact]
    public void One_thing_is_sold_to_who_can_pay()
    {
        // One short of the price of 20, so the gold stays as it is and both goods remain.
        Gold.Quantity = 19;
        Take();
        Assert.Null(Carried);
        Assert.Equal((19u, 2), (Gold.Quantity, GoodsLeft));

        Gold.Quantity = 50;
        _room.Game.Run(seconds: 1.5);   // the refusal goes by itself
        Take();
        Assert.Equal("item.stun.scroll", Carried!.Id);
        Assert.Equal((30u, 0), (Gold.Quantity, GoodsLeft));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_takes_up_another_device_pays_once(bool isPadNew)
    {
        Gold.Quantity = 50;
        var pad = _room.Game.Input.Pad;
        // Set to the device that is not about to be used, so the one press below both changes the
        // device and buys. Of 50 gold 30 must be left; paying twice would leave 10.
        _room.Game.Input.LastUsed.Value = isPadNew ? DeviceKind.MouseAndKeys : DeviceKind.Pad;
        _room.Game.Run(seconds: .2);
        if (isPadNew) pad.Press(PadButton.North);
        else _room.Game.Press(Key.E);
        _room.Game.Run(seconds: .2);
        Assert.Equal((isPadNew ? DeviceKind.Pad : DeviceKind.MouseAndKeys, 30u), (_room.Game.Input.LastUsed.Value, Gold.Quantity));
    }

    [Fact]
    public void What_the_hero_carries_is_not_lost_without_a_question()
    {
        Gold.Quantity = 50;
        _room.Get<IPlayerActiveItemProvider>().ChangeActiveItem(new() { Id = "item.heal", Quantity = 1 });
        Take();
        // Take has brought up the question instead of a sale, and its last button is the one that
        // agrees.
        var yes = _room.Game.Scene.Get<PopupShower>().SceneObject.FindAllBelow<ButtonPopupComponent>()[^1].Button;
        // A mouse click this soon after the question has come up must not count as an answer, so
        // he keeps the potion. The same button, set off .3 seconds later, makes the swap and
        // closes the popup.
        _room.Game.Click(yes.Element.Frame.OnCanvas.Centre);   // was meant for a vase
        _room.Game.Run(seconds: .3);
        Assert.Equal("item.heal", Carried!.Id);

        yes.Click();
        _room.Game.Run(seconds: .3);
        Assert.Equal("item.stun.scroll", Carried!.Id);
        Assert.Null(_room.Get<IPopupSystem>().GetLastPopup());
    }

    public void Dispose() => _room.Dispose();

    /// <summary>
    /// The key is held for .2 seconds and then let go, with time running after both, so that
    /// another Take is a new press.
    /// </summary>
    private void Take()
    {
        _room.Game.Press(Key.E);
        _room.Game.Run(seconds: .2);
        _room.Game.Release(Key.E);
        _room.Game.Run(seconds: .1);
    }
}
