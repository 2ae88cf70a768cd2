using System.Globalization;
using Brevane.Engine.Drawing;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Data.Models.Shop;
using Brevane.Tarnwick.Depth;
using Brevane.Tarnwick.Interactions;
using Brevane.Tarnwick.Items;
using Brevane.Tarnwick.Props;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui.Popups;
using R3;

namespace Brevane.Tarnwick.ItemShops;

/// <summary>A stand with something for sale, or with nothing any more.</summary>
internal sealed class ShopPodium : SceneComponent
{
    public const string Template = "Prefabs/Interactive/ItemsShop/LevelShopItem", Icons = PictureFolders.LevelShopItems + "/";

    private const string Coins = "Sprites/UI/CurrencyImages/";
    private const float PriceSize = .24f, CoinSize = .38f, ItemSize = .65f;

    [Inject] private readonly IItemShopService _shop = null!;
    [Inject] private readonly IPlayerActiveItemProvider _items = null!;
    [Inject] private readonly ItemChangeQuestion _question = null!;
    [Inject] private readonly IBasePopupsPresenter _messages = null!;
    [Inject] private readonly ICurrentInteractiveObjectContainer _interactions = null!;
    [Inject] private readonly ArtLibrary _art = null!;

    private IReadOnlyList<ShopPodium> _all = [];
    private SceneObject? _goods;

    /// <param name="all">All that empty themselves as soon as one thing is bought.</param>
    public void Offer(IShopItemModel offer, IReadOnlyList<ShopPodium> all)
    {
        _all = all;
        var icon = Icons + offer.SaleItem.IconName;
        _goods = SceneObject.AddChild("Goods");
        var item = _goods.AddChild("Item", new(0, .8f));
        item.LocalScale = new(ItemSize);
        item.Add(new SpriteRenderer { Picture = icon, Layer = Layers.Units, Order = 1 });
        item.Add(new LampLight { Glow = .15f });
        var price = _goods.AddChild("Price", new(0, -.5f));
        AddPrice(price, offer.Price);
        var area = new InteractionArea
        {
            Subject = offer.SaleItem.Id,
            Icon = icon,
            Above = new(0, 1.2f),
            Verb = "ui.label.buy",
            Terms = [$"{offer.Quantity}", $"<icon {offer.Price.CurrencyType}> {offer.Price.Quantity}"],
            Note = "ui.label.oneForVisit",
        };
        area.Used += () => Take(offer);
        _goods.Add(new Body(new() { HalfSize = new(.95f, 1.1f), IsCircle = false, IsTrigger = true, Listens = true, Owner = SceneObject }));
        _goods.Add(area);
        // The hero stands before it then, and only its ends would look out from behind him.
        _interactions.CurrentRx.Subscribe(current => price.IsActive = current != area).AddTo(area);
    }

    [Template(Template)]
    private static void Build(SceneObject podium)
    {
        podium.Add(new SpriteRenderer { Picture = Template, Layer = Layers.Units });
        podium.Add(new PositionRendererSorter { RunOnlyOnce = true });
        podium.Add(new Body(new() { HalfSize = new(.5f, .35f), IsCircle = false, Owner = podium }));
        podium.Add(new ShopPodium());
    }

    /// <summary>On the podium's foot, behind whoever stands before it.</summary>
    private void AddPrice(SceneObject tag, ICurrencyModel price)
    {
        tag.AddChild("Ground").Add(new SpriteRenderer { Picture = "ui/pill", Layer = Layers.Units, Order = 1 });
        var coin = tag.AddChild("Coin", new(-.22f, 0));
        coin.LocalScale = new(CoinSize);
        coin.Add(new SpriteRenderer { Picture = Coins + price.CurrencyType, Layer = Layers.Units, Order = 2 });
        tag.AddChild("Amount", new(.15f, 0)).Add(new TextRenderer
        {
            Text = price.Quantity.ToString(CultureInfo.InvariantCulture),
            Style = new(_art.Typeface("Black"), PriceSize, Colour.White, PriceSize / 8, Align.Centre),
            Layer = Layers.Units,
            Order = 3,
        });
    }

    private void Take(IShopItemModel offer)
    {
        if (_items.ActiveSlotItemRx.CurrentValue is { } carried && carried.Id != offer.SaleItem.Id) _question.Ask(Icons + offer.SaleItem.IconName, () => Buy(offer));
        else Buy(offer);
    }

    private void Buy(IShopItemModel offer)
    {
        if (!_shop.Buy(offer)) _messages.ShowErrorNotEnoughCurrency();
        else
            foreach (var podium in _all) podium._goods?.Destroy();
    }
}
