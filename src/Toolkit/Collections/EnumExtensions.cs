namespace Brevane.Toolkit;

public static class EnumExtensions
{
    public static T ToEnum<T>(this int value, T defaultValue) where T : struct, Enum =>
        value.TryToEnum<T>() is { IsFound: true } found ? found.Value : defaultValue;

    public static TryGetResult<T> TryToEnum<T>(this int value) where T : struct, Enum
    {
        var member = (T)Enum.ToObject(typeof(T), value);
        return Enum.IsDefined(member) ? TryGetResult.Found(member) : TryGetResult.NotFound<T>();
    }

    /// <summary>The members by their value, negative ones last.</summary>
    public static IEnumerable<T> GetValues<T>(params IReadOnlyCollection<T> excludeNames) where T : struct, Enum =>
        Enum.GetValues<T>().Distinct().Except(excludeNames);

    public static int EnumLength<T>(params IReadOnlyCollection<T> excludeNames) where T : struct, Enum =>
        Enum.GetNames<T>().Except(excludeNames.Select(value => value.ToString())).Count();
}
