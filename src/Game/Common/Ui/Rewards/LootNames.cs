using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves.Records;

namespace Brevane.Tarnwick.Ui;

/// <summary>Finds the keys of what rewards are called.</summary>
internal static class LootNames
{
    /// <summary>Whatever it looks like: the shop's chests hold more, and players know those by their kind.</summary>
    public const string ChestOfRun = "ui.label.chest.run";

    /// <summary>Tells its name to whoever points at it, or comes to it by keys or a pad.</summary>
    public static Piece Named(this Piece piece, string key)
    {
        piece.SceneObject.Name(key);
        return piece;
    }

    /// <summary>The same for an element.</summary>
    public static void Name(this SceneObject element, string key)
    {
        if (element.Find<NameTag>() is { } tag) tag.Key = key;
        else element.Add(new NameTag { Key = key });
    }

    public static string? NameKey(this IRewardLootInfo reward) => reward switch
    {
        IRewardModelLootInfo line => line.LootRewardModel.NameKey(),
        IInventoryItem item => item.Id + ".name",
        TimeLootBoxInfo => ChestOfRun,
        _ => null,
    };

    public static string NameKey(this ILootRewardModel reward) => reward switch
    {
        IConsumableRewardModel consumable => consumable.ConsumableItemModel.Id + ".name",
        IEquipmentBalanceModel equipment => equipment.Id + ".name",
        IGachaRewardModel { EquipmentBalanceModel: { } equipment } => equipment.Id + ".name",
        IHeroRewardModel hero => hero.HeroLootModel.HeroId + ".name",
        IModeRewardModel mode => mode.ModeLootModel.ModeId + ".reward.description",
        ILootboxRewardModel chest => chest.LootboxModel.Type.NameKey(),
        var other => other.Id,
    };

    public static string NameKey(this TimeLootBoxType chest) => chest switch
    {
        TimeLootBoxType.Epic => "ui.hero.shop.panel.chest.EpicChest",
        TimeLootBoxType.Rare => "ui.label.chest.rare",
        _ => "ui.hero.shop.panel.chest.CommonChest",
    };
}
