/*
 * Shows popups about the save and holds the game meanwhile. Show is reached in two ways: by
 * SaveFailedSignal, with a lone button to close, and from SaveRecovery, which brings its own
 * answers and waits until no popup is left. The subscription lasts until Dispose.
 */
using Brevane.Tarnwick.Errors;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Signals;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Saves;

/// <summary>Tells the player what is wrong with the save. The game waits until it is read.</summary>
internal sealed class SaveMessages : IDisposable
{
    private readonly IPopupSystem _popups;
    private readonly IPauseService _pause;
    private readonly IDisposable _subscription;

    public SaveMessages(IPopupSystem popups, IPauseService pause, SignalBus signals)
    {
        (_popups, _pause) = (popups, pause);
        _subscription = signals.SubscribeRx<SaveFailedSignal>(() => Show("ui.label.save.failed", new SaveAnswer(ErrorMessages.CloseKey)));
    }

    /// <param name="answers">The last one is the one to choose.</param>
    public void Show(string text, params IReadOnlyList<SaveAnswer> answers)
    {
        // One answer leaves nothing to decide, so only two or more demand one.
        var popup = new SimplePopupConfig { NeedsAnswer = answers.Count > 1 };
        popup.HoldGame(_pause);
        popup.AddYellowText(ErrorMessages.TitleKey, fontSize: 32).AddWhiteText(text, fontSize: 32).AddIndent(50).AddRow(AddAnswers, spacing: 30);
        _popups.ForceShow(popup);

        void AddAnswers(IPopupElementsContainer row)
        {
            // Records compare by value, so an answer equal to the last one would be green as well.
            foreach (var answer in answers)
                if (answer == answers[^1]) row.AddGreenButton(answer.Key, () => Take(answer));
                else row.AddGreyButton(answer.Key, () => Take(answer));
        }

        // The popup is closed before the answer acts, so an action such as quitting runs with it
        // already dismissed.
        void Take(SaveAnswer answer)
        {
            _popups.Close(popup);
            answer.Chosen?.Invoke();
        }
    }

    public void Dispose() => _subscription.Dispose();
}

/// <summary>
/// Without Chosen the button only closes the popup, which is enough for SaveRecovery to go on.
/// </summary>
internal sealed record SaveAnswer(string Key, Action? Chosen = null);
