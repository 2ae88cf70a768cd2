using System.Globalization;
using Brevane.Engine.Loop;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Data.Localization;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Sprites;

namespace Brevane.Tarnwick.Ui;

/// <summary>Shows on a line what a reward is. Weapons and armour have slots of their own, which are filled elsewhere.</summary>
internal sealed class RewardItemFillService(
    ILocalizationProvider localizationProvider, ISpritesProvider spritesProvider, ISpriteRepository spriteRepository, GameLoop loop)
{
    private const string LootDescriptionKey = ".reward.description";

    public void AddLine(SceneObject list, IRewardModelLootInfo reward) => Fill(list.Create<RewardItem>(RewardItem.Template), reward);

    public void Fill(IRewardItem item, IRewardModelLootInfo reward, float multiplier = 1)
    {
        switch (reward.LootRewardModel)
        {
            case ICurrencyModel currency:
                item.SetTitle(localizationProvider.Get(currency.Id));
                FillCurrencyItem(item, currency.CurrencyType, (uint)(reward.Quantity * multiplier));
                break;
            case IConsumableRewardModel consumable:
                item.SetQuality((QualityType)consumable.ConsumableItemModel.Rank);
                loop.Forget(FillAsync(item, consumable.ConsumableItemModel.Icon, "×" + Text((uint)(reward.Quantity * multiplier))));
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
        loop.Forget(FillAsync(item, iconPath, lootId.Length == 0 ? "" : localizationProvider.Get(lootId + LootDescriptionKey)));

    private static string Text(uint quantity) => quantity.ToString(CultureInfo.InvariantCulture);

    private async Task FillAsync(IRewardItem item, string iconPath, string text) =>
        item.FillItem(await spriteRepository.GetSprite(ItemIcons.AddressOf(iconPath)), text);
}
