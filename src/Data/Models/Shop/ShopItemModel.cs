/*
 * Ties an item and its quantity to a price in some currency under one id, as plain data that does
 * no buying and checks no stock.
 */
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Data.Models.Shop;

public interface IShopItemModel : IIdHolder<string>
{
    IItemModel SaleItem { get; }
    uint Quantity { get; }
    ICurrencyModel Price { get; }
}

/// <summary>Something that a merchant sells during a run.</summary>
public sealed record ShopItemModel(string Id, IItemModel SaleItem, uint Quantity, ICurrencyModel Price) : IShopItemModel;
