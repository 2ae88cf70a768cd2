namespace Brevane.Tarnwick.Ui.Popups;

internal static class PopupAnswersExtensions
{
    private const string UIYesLocalizationKey = "ui.yes", UINoLocalizationKey = "ui.no";

    /// <summary>Adds the two answers to a question. Each closes it first.</summary>
    /// <param name="destroys">Whether a yes cannot be taken back, so that keys and pads do not begin there.</param>
    public static void AddAnswers(
        this SimplePopupConfig popup, IPopupSystem popups, Action onYes, Action? onNo = null, string yes = UIYesLocalizationKey, string no = UINoLocalizationKey,
        bool destroys = false)
    {
        popup.AddIndent(50).AddRow(AddButtons, spacing: 30);

        void AddButtons(IPopupElementsContainer row)
        {
            row.AddGreyButton(no, () => Answer(onNo));
            if (destroys) row.AddRedButton(yes, () => Answer(onYes));
            else row.AddGreenButton(yes, () => Answer(onYes));
        }

        void Answer(Action? then)
        {
            popups.Close(popup);
            then?.Invoke();
        }
    }
}
