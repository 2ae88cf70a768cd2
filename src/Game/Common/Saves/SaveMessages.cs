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
        _subscription = signals.SubscribeRx<SaveFailedSignal>(() => Show("ui.label.save.failed", ErrorMessages.CloseKey));
    }

    public void ShowBroken() => Show("ui.label.save.broken", "ui.label.restart");

    public void Dispose() => _subscription.Dispose();

    private void Show(string text, string answer)
    {
        var popup = new SimplePopupConfig();
        if (!_pause.IsPaused.Value)
        {
            _pause.PauseGame();
            popup.OnCloseCallback = _pause.ResumeGame;
        }
        popup.AddYellowText(ErrorMessages.TitleKey, fontSize: 32).AddWhiteText(text, fontSize: 32).AddIndent(50)
            .AddGreenButton(answer, () => _popups.Close(popup));
        _popups.ForceShow(popup);
    }
}
