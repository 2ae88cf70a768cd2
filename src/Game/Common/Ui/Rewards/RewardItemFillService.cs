using System.Globalization;
using Brevane.Engine.Loop;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Items;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Inventory;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Sprites;

namespace Brevane.Tarnwick.Ui;

/// <summary>Shows on a line what a reward is.</summary>
internal sealed class RewardItemFillService(
    ILocalizationProvider localizationProvider, ISpritesProvider spritesProvider, ISpriteRepository spriteRepository, GameLoop loop)
{
    private const string LootDescriptionKey = ".reward.description";

    /// <param name="multiplier">Of a line that can be counted.</param>
    public void Fill(IRewardItem item, IRewardLootInfo reward, float multiplier = 1)
    {
        if (reward is IRewardModelLootInfo line) Fill(item, line, multiplier);
        else if (reward is GachaItemInfo equipment) Fill(item, equipment.EquipmentBalancedModel);
        else if (reward is ConsumableItemInfo stack) Fill(item, stack.Model, (uint)stack.Quantity);
        else if (reward is TimeLootBoxInfo chest) FillBaseLoot(item, $"Icons/chest-{chest.TimeLootBoxType}", "");
    }

    private void Fill(IRewardItem item, IRewardModelLootInfo reward, float multiplier)
    {
        var quantity = (uint)(reward.Quantity * (double)multiplier);
        switch (reward.LootRewardModel)
        {
            case ICurrencyModel currency:
                FillCurrencyItem(item, currency.CurrencyType, quantity);
                break;
            case IConsumableRewardModel consumable:
                Fill(item, consumable.ConsumableItemModel, quantity);
                break;
            case IEquipmentBalanceModel equipment:
                Fill(item, equipment);
                break;
            case IGachaRewardModel { EquipmentBalanceModel: { } equipment }:
                Fill(item, equipment);
                break;
            case IHeroRewardModel hero:
                FillBaseLoot(item, hero.HeroLootModel.Icon, hero.HeroLootModel.HeroId);
                break;
            case ILootboxRewardModel lootbox:
                FillBaseLoot(item, lootbox.LootboxModel.Icon, "");
                break;
            case IModeRewardModel mode:
                FillBaseLoot(item, mode.ModeLootModel.Icon, mode.ModeLootModel.ModeId);
                break;
        }
    }

    public void FillCurrencyItem(IRewardItem item, CurrencyType type, uint quantity)
    {
        item.SetQuality(QualityType.None);
        item.FillItem(spritesProvider.GetCurrencySprite(type), Text(quantity));
    }

    /// <param name="lootId">Names the text below the icon, if there is one.</param>
    public void FillBaseLoot(IRewardItem item, string iconPath, string lootId) =>
        loop.Forget(FillAsync(item, ItemIcons.AddressOf(iconPath), lootId.Length == 0 ? "" : localizationProvider.Get(lootId + LootDescriptionKey)));

    private void Fill(IRewardItem item, IConsumableItemModel consumable, uint quantity)
    {
        item.SetQuality(Qualities.Of(consumable.Rank));
        loop.Forget(FillAsync(item, ItemIcons.AddressOf(consumable.Icon), "×" + Text(quantity)));
    }

    private void Fill(IRewardItem item, IEquipmentBalanceModel equipment)
    {
        item.SetQuality(Qualities.Of(equipment.Rank));
        loop.Forget(FillAsync(item, ItemIcons.AddressOf(equipment), localizationProvider.GetLevel(equipment.Lvl)));
    }

    private static string Text(uint quantity) => quantity.ToString(CultureInfo.InvariantCulture);

    private async Task FillAsync(IRewardItem item, string icon, string text) => item.FillItem(await spriteRepository.GetSprite(icon), text);
}
