namespace Brevane.Tarnwick.Analytics;

internal enum AccrualType { Earned, Bought }

/// <summary>Wants to know what happens in the game, or the part of it that it writes out here. It is found by itself.</summary>
internal interface IAnalyticsEngineProvider
{
    /// <param name="userId">Says nothing of who it is.</param>
    void InitializeForFirstUse(string userId)
    {
    }

    /// <param name="eventInfo">The same for all engines, and not to be changed.</param>
    void LogEvent(string eventName, IReadOnlyDictionary<string, object> eventInfo)
    {
    }

    void LogException(Exception exception)
    {
    }

    /// <summary>What is true of the player from now on.</summary>
    void SetProperty(string propertyName, object value)
    {
    }

    /// <summary>Something was paid with money.</summary>
    void LogPurchase(string transactionId, string productId, decimal localizedPrice, string isoCode)
    {
    }

    /// <summary>Something was paid with what the game itself gives.</summary>
    void LogVirtualPurchase(string id, string type, int amount, IReadOnlyDictionary<string, int> resources)
    {
    }

    void LogCurrencyAccrual(string currencyName, int currencyAmount, string source, AccrualType accrualType)
    {
    }
}
