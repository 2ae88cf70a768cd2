/*
 * Sells something for hard money through a popup button. Setup colours the price, and a click
 * checks the balance afresh, since it may have changed while the popup was open. If it suffices,
 * the amount is taken and saved before the element's callback runs; if not, the presenter reports
 * it and the callback is skipped.
 */
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Wallet;

namespace Brevane.Tarnwick.Ui.Popups;

/// <summary>Takes the price before it runs the callback. A price that is too high is red; before there is a wallet, all are.</summary>
internal sealed class HardButtonPopupRenderer(
    Lazy<IHardMoneyProvider>? hardMoneyProvider, Lazy<ISaveManager>? saveManager, Lazy<IBasePopupsPresenter> basePopupsPresenter)
    : TextButtonPopupElementRender<HardButtonPopupElement>
{
    protected override void Setup(HardButtonPopupElement element, SceneObject made, ISimplePopupElementsContainerRender containerRender)
    {
        base.Setup(element, made, containerRender);
        Recolour(element, made);
    }

    protected override void OnButtonClick(HardButtonPopupElement element, SceneObject made)
    {
        if (!CanPay(element))
        {
            basePopupsPresenter.Value.ShowErrorNotEnoughCurrency(_ => Recolour(element, made));
            return;
        }
        hardMoneyProvider!.Value.Quantity -= element.Amount;
        saveManager?.Value.Save(isInstant: true);
        base.OnButtonClick(element, made);
    }

    /// <summary>
    /// Without a provider the comparison is with null and so false, which is why the payment may
    /// rely on the provider being there.
    /// </summary>
    private bool CanPay(HardButtonPopupElement element) => hardMoneyProvider?.Value.Quantity >= element.Amount;

    private void Recolour(HardButtonPopupElement element, SceneObject made) =>
        ComponentOf(made).Text.SetColor(CanPay(element) ? SimplePopupConstants.WhiteTextColor : SimplePopupConstants.RedTextColor);
}
