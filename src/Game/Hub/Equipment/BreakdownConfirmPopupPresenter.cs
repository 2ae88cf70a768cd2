/*
 * Has the player confirm before items are destroyed. Both public methods only choose the texts and
 * hand the action to Ask, which builds the popup and forces it to show. They do not report the
 * answer, so whatever depends on it belongs in confirmAction and not after the call.
 */
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Asks before equipment is taken apart, or fed to other equipment.</summary>
internal interface IBreakdownConfirmPopupPresenter
{
    void Present(Action confirmAction);

    void PresentFeeding(Action confirmAction);
}

internal sealed class BreakdownConfirmPopupPresenter(IPopupSystem popups) : IBreakdownConfirmPopupPresenter
{
    private const string BreakdownTitleKey = "ui.hero.inventory.breakdown.confirm.title", BreakdownConfirmKey = "ui.hero.inventory.breakdown.confirm.text",
        FeedingTitleKey = "ui.hero.inventory.feeding.confirm.title", FeedingConfirmKey = "ui.hero.inventory.feeding.confirm.text";

    public void Present(Action confirmAction) => Ask(BreakdownTitleKey, BreakdownConfirmKey, confirmAction);

    public void PresentFeeding(Action confirmAction) => Ask(FeedingTitleKey, FeedingConfirmKey, confirmAction);

    private void Ask(string title, string text, Action confirmAction)
    {
        var popup = new SimplePopupConfig();
        popup.AddYellowText(title).AddWhiteText(text);
        // Either answer in favour costs the player items, so both questions pass destroys.
        popup.AddAnswers(popups, confirmAction, destroys: true);
        popups.ForceShow(popup);
    }
}
