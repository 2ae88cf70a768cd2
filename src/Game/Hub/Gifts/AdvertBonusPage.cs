/*
 * Names the gift before the player agrees to the video. Either button closes the page, and yes
 * then has the bonus service start the video and pay.
 */
using Brevane.Engine.Interface;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Gifts;

/// <summary>Asks whether the player wants to hear a tip, and what he gets for it.</summary>
[Screen("25-advert-bonus")]
internal sealed class AdvertBonusPage(IDailyAdBonusService bonus) : Page
{
    [Required] private readonly Label _whiteText = null!;
    [Required] private readonly Button _laterButton = null!, _yesButton = null!;

    protected override void OnCreated()
    {
        // Only the first reward is named, and only if it is a currency; otherwise the label is
        // left as it is.
        if (bonus.Reward is [{ LootRewardModel: ICurrencyModel currency, Quantity: var quantity }, ..])
            _whiteText.Show("ui.ad.hub.reward.confirm.title", currency.CurrencyType, quantity);
        _laterButton.Clicked += Close;
        _yesButton.Clicked += () =>
        {
            Close();
            bonus.Watch();
        };
    }
}
