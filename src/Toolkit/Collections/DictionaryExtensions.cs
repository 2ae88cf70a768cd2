namespace Brevane.Toolkit;

public static class DictionaryExtensions
{
    public static void AddOrReplace<TKey, TValue>(this IDictionary<TKey, TValue> dictionary, TKey key, TValue value) =>
        dictionary[key] = value;

    /// <summary>Counts one more. What was not counted yet has 1 then.</summary>
    public static void IncrementValue<TKey>(this IDictionary<TKey, int> dictionary, TKey key) =>
        dictionary[key] = dictionary.TryGetValue(key, out var count) ? count + 1 : 1;
}
