using Brevane.Tarnwick.Data;
using R3;

namespace Brevane.Tarnwick.Wallet;

/// <summary>What the player owns of one currency.</summary>
internal interface ICurrencyInfoProvider
{
    CurrencyType CurrencyType { get; }

    /// <summary>Whether the player's money is in it. Before the save is loaded it is empty.</summary>
    bool IsFilled { get; }

    uint Quantity { get; set; }

    /// <summary>All that was ever earned.</summary>
    uint TotalQuantity { get; set; }

    ReadOnlyReactiveProperty<uint> QuantityRx { get; }
}

/// <summary>The crystals.</summary>
internal interface IHardMoneyProvider : ICurrencyInfoProvider;

/// <summary>The gold.</summary>
internal interface ISoftMoneyProvider : ICurrencyInfoProvider;

/// <summary>The cups of the day's tasks.</summary>
internal interface IDailyCupProvider : ICurrencyInfoProvider;
