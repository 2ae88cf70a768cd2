/*
 * Maps screen names to page classes by one scan of the assembly, made when All is first read. The
 * scan throws if two pages name the same screen or one names none.
 */
using System.Reflection;

namespace Brevane.Tarnwick.Ui;

/// <summary>Finds the class of each screen that is a page.</summary>
internal static class PageClasses
{
    private static readonly Lazy<Dictionary<string, Type>> ByScreen = new(() => typeof(Page).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Page)) && !type.IsAbstract).ToDictionary(ScreenOf));

    public static IReadOnlyDictionary<string, Type> All => ByScreen.Value;

    public static string ScreenOf(Type page) =>
        page.GetCustomAttribute<ScreenAttribute>()?.Name ?? throw new InvalidOperationException($"{page.Name} does not say which screen it is.");
}
