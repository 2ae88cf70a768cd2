using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.HeroGrowth;
using Brevane.Tarnwick.Sprites;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Inventory;

/// <summary>What is red in them the player is short of.</summary>
internal static class Costs
{
    private const int LongestNumber = 100_000;

    /// <summary>Adds what is needed of a consumable beside what the player owns of it.</summary>
    public static void AddCost(this Listing list, StatText numbers, IConsumableItemModel item, long owned, int needed) =>
        list.Add().Named(item.Id + ".name").Set("icon", ItemIcons.AddressOf(item.Icon)).Set("quality", Qualities.Of(item.Rank).Key)
            .Set("amount", $"{numbers.OfStack(owned)}/{needed}").SetState("short", owned < needed);

    /// <summary>Writes the gold that enhancing costs on its button.</summary>
    public static void ShowPrice(this Button button, long gold, bool isEnough) => button.SceneObject.Get<Piece>()
        .Set("text", isEnough ? "ui.hero.enhance.screen.apply.enough.money" : "ui.hero.enhance.screen.apply.not.enough.money")
        .Set("args", GoldArgs(gold));

    /// <summary>For texts that name a price in gold: its picture and its amount.</summary>
    public static string[] GoldArgs(long gold) => [nameof(CurrencyType.SoftMoney), gold.ToReadable(LongestNumber)];
}
