using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Inventory;

/// <summary>Asks before equipment is taken apart.</summary>
internal interface IBreakdownConfirmPopupPresenter
{
    void Present(Action confirmAction);
}

internal sealed class BreakdownConfirmPopupPresenter(IPopupSystem popups) : IBreakdownConfirmPopupPresenter
{
    private const string BreakdownTitleKey = "ui.hero.inventory.breakdown.confirm.title", BreakdownConfirmKey = "ui.hero.inventory.breakdown.confirm.text";

    public void Present(Action confirmAction)
    {
        var popup = new SimplePopupConfig();
        popup.AddYellowText(BreakdownTitleKey).AddWhiteText(BreakdownConfirmKey);
        popup.AddAnswers(popups, confirmAction, destroys: true);
        popups.ForceShow(popup);
    }
}
