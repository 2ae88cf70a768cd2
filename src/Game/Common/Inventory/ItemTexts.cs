using Brevane.Tarnwick.Data.Localization;

namespace Brevane.Tarnwick.Inventory;

internal static class ItemTexts
{
    /// <summary>The level of equipment, and where its ten levels end.</summary>
    public static string GetLevel(this ILocalizationProvider texts, int level) =>
        $"{texts.GetShortLevel(level)}/{GachaItemInfo.LimitAt(level)}";

    public static string GetShortLevel(this ILocalizationProvider texts, int level) => $"{texts.Get("ui.gacha.item.lvl")} {level}";
}
