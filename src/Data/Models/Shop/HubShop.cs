using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Data.Models.Shop;

/// <summary>The tabs of the shop.</summary>
public enum ShopSelectorItemType { Chest, Gem, Gold }

public enum MarkerType { None, Popular, Best }

/// <summary>What an offer costs.</summary>
public interface ICostType;

public interface ISimpleCost : ICostType
{
    ICurrencyModel CurrencyModel { get; }
}

public interface ICostMoney : ICostType, IIdHolder<string>
{
    /// <summary>US dollars.</summary>
    float Price { get; }
}

public interface ISimpleBenefit
{
    ICurrencyModel CurrencyModel { get; }
}

/// <summary>An offer of the hub's shop. Its id is the key of its title.</summary>
public interface IHubShop : IIdHolder<string>
{
    /// <summary>The row that prices it, for gold.</summary>
    string? IdForBalanceTable { get; }

    ShopSelectorItemType ItemType { get; }
    ISimpleBenefit? Benefit { get; }
    ISimpleBenefit? Bonus { get; }
    ICostType CostType { get; }
    MarkerType SimpleMarker { get; }
    string? LootId { get; }

    /// <summary>The key of what is written about the bonus.</summary>
    string? BonusId { get; }

    string PrefabName { get; }
}

public sealed record HubShop(
    string Id,
    string? IdForBalanceTable,
    ISimpleBenefit? Benefit,
    ICostType CostType,
    MarkerType SimpleMarker,
    ShopSelectorItemType ItemType,
    string? LootId,
    string? BonusId,
    string PrefabName) : IHubShop
{
    public ISimpleBenefit? Bonus => null;
}

/// <summary>Keeps a price of its own, so that a change of the given one does not reach it.</summary>
public sealed class SimpleCost(ICurrencyModel currency) : ISimpleCost
{
    public ICurrencyModel CurrencyModel { get; } = new CurrencyModel("", currency.CurrencyType, currency.Quantity);
}

/// <param name="Id">The product's name in the store.</param>
public sealed record CostMoney(string Id, float Price) : ICostMoney;

public sealed record CostAdvertisement : ICostType;

public sealed class SimpleBenefit(ICurrencyModel currency) : ISimpleBenefit
{
    public ICurrencyModel CurrencyModel { get; } = new CurrencyModel(currency.Id, currency.CurrencyType, currency.Quantity);
}
