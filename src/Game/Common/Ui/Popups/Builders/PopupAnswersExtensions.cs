namespace Brevane.Tarnwick.Ui.Popups;

internal static class PopupAnswersExtensions
{
    private const string UIYesLocalizationKey = "ui.yes", UINoLocalizationKey = "ui.no";

    /// <summary>Adds the two answers to a question. Each closes it first.</summary>
    public static void AddAnswers(
        this SimplePopupConfig popup, IPopupSystem popups, Action onYes, Action? onNo = null, string yes = UIYesLocalizationKey, string no = UINoLocalizationKey)
    {
        popup.AddIndent(50).AddRow(row => row.AddGreyButton(no, () => Answer(onNo)).AddGreenButton(yes, () => Answer(onYes)), spacing: 30);

        void Answer(Action? then)
        {
            popups.Close(popup);
            then?.Invoke();
        }
    }
}
