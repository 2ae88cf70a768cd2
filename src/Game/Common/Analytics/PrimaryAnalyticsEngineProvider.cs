/*
 * Turns each analytics call into one entry of the event log, with a name for its kind and a
 * dictionary for its fields. Two pieces of state thin the flow: a count of the exceptions so far,
 * and the last value of each property. Both live in memory only, so a new instance starts afresh.
 */
using Brevane.Engine.Storage;

namespace Brevane.Tarnwick.Analytics;

/// <summary>Notes everything in a file beside the saves. It leaves the machine only if the player sends it.</summary>
internal sealed class PrimaryAnalyticsEngineProvider(IEventLog log) : IAnalyticsEngineProvider
{
    private const int MostFaults = 100;   // or one in each frame would drive all else out of the file

    private readonly Dictionary<string, object> _properties = [];
    private int _faults;

    public void InitializeForFirstUse(string userId) => log.Note("FirstUse", new Dictionary<string, object> { ["userId"] = userId });

    public void LogEvent(string eventName, IReadOnlyDictionary<string, object> eventInfo) => log.Note(eventName, eventInfo);

    public void LogException(Exception exception)
    {
        // The count goes on past the limit: the 100th exception is written, the 101st is not.
        if (++_faults <= MostFaults) log.Note(exception);
    }

    public void SetProperty(string propertyName, object value)
    {
        // Only the last value is remembered, so 5, 5, 6, 5 gives three entries. Equals on boxed
        // numbers also compares their type, so 5f after 5 counts as a change.
        if (_properties.TryGetValue(propertyName, out var known) && known.Equals(value)) return;
        _properties[propertyName] = value;
        log.Note("Property", new Dictionary<string, object> { [propertyName] = value });
    }

    public void LogPurchase(string transactionId, string productId, decimal localizedPrice, string isoCode) => log.Note("Purchase", new Dictionary<string, object>
    {
        ["transactionId"] = transactionId, ["productId"] = productId, ["localizedPrice"] = localizedPrice, ["isoCode"] = isoCode,
    });

    public void LogVirtualPurchase(string id, string type, int amount, IReadOnlyDictionary<string, int> resources) =>
        log.Note("VirtualPurchase", new Dictionary<string, object> { ["id"] = id, ["type"] = type, ["amount"] = amount, ["resources"] = resources });

    /// <summary>
    /// The accrual type goes in as its name, so the field is the text Earned or Bought.
    /// </summary>
    public void LogCurrencyAccrual(string currencyName, int currencyAmount, string source, AccrualType accrualType) =>
        log.Note("CurrencyAccrual", new Dictionary<string, object>
        {
            ["currencyName"] = currencyName, ["currencyAmount"] = currencyAmount, ["source"] = source, ["accrualType"] = accrualType.ToString(),
        });
}
