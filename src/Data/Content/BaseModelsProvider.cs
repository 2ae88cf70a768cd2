/*
 * Makes currency models from a currency type alone, deriving the id from the type.
 */
using Brevane.Tarnwick.Data.Models.Loot;

namespace Brevane.Tarnwick.Data.Content;

public interface IBaseModelsProvider
{
    /// <summary>A new, empty amount of the currency.</summary>
    ICurrencyModel GetCurrencyModel(CurrencyType currencyType);
}

public sealed class BaseModelsProvider : IBaseModelsProvider
{
    public ICurrencyModel GetCurrencyModel(CurrencyType currencyType) => new CurrencyModel(IdOf(currencyType), currencyType);

    /// <summary>
    /// Soft and hard money have short ids of their own; another type is spelt out in lower case, so
    /// Consumable gives "currency.consumable".
    /// </summary>
    private static string IdOf(CurrencyType type) => type switch
    {
        CurrencyType.SoftMoney => "currency.soft",
        CurrencyType.HardMoney => "currency.hard",
        _ => $"currency.{type}".ToLowerInvariant(),
    };
}
