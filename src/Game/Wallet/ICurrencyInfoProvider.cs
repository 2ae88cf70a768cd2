using Brevane.Tarnwick.Data;
using R3;

namespace Brevane.Tarnwick.Wallet;

/// <summary>What the player owns of one currency.</summary>
public interface ICurrencyInfoProvider
{
    CurrencyType CurrencyType { get; }

    uint Quantity { get; set; }

    /// <summary>All that was ever earned.</summary>
    uint TotalQuantity { get; set; }

    ReadOnlyReactiveProperty<uint> QuantityRx { get; }
}

/// <summary>The crystals.</summary>
public interface IHardMoneyProvider : ICurrencyInfoProvider;

/// <summary>The gold.</summary>
public interface ISoftMoneyProvider : ICurrencyInfoProvider;

/// <summary>The cups of the day's tasks.</summary>
public interface IDailyCupProvider : ICurrencyInfoProvider;
