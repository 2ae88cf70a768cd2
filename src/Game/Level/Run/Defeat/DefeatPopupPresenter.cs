/*
 * Leads from the hero's fall to the answer the player gives. Present waits for the fall to be
 * seen, checks that the hero is still dead, notes the death, pauses the game and queues the popup.
 * DefeatScreen then calls Resurrect, Watch or Discard: the first two go on through GoOn once
 * SecondChance has been paid or watched, and the last hands over to the end of the stage. The open
 * popup is the state they share, and without it an answer has no effect.
 */
using Brevane.Engine.Loop;
using Brevane.Tarnwick.Analytics;
using Brevane.Tarnwick.Characters;
using Brevane.Tarnwick.Data;
using Brevane.Tarnwick.Pausing;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Sounds;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

/// <summary>Stops the run as the hero falls, and asks whether he gets up again.</summary>
internal sealed class DefeatPopupPresenter(
    SecondChance chance,
    IPopupSystem popups,
    ISaveManager saves,
    ILevelUserChoiceService choice,
    IStageEndRewardPopupPresenter stageEnd,
    ILevelParametersSaveProvider run,
    PlayerLevelSave hero,
    ICharactersContainer characters,
    FloorAnalyticsLogger records,
    IActPartySaveProvider parties,
    IPauseService pause,
    ISoundEffectPlayer sounds,
    GameLoop loop,
    CancellationToken sceneLife) : IDefeatPopupPresenter
{
    /// <summary>The fall is to be seen first.</summary>
    private const double FallDuration = .9;

    /// <summary>
    /// Set while the question is open, and null before and after.
    /// </summary>
    private SimplePopupConfig? _popup;

    public void Present() => loop.Forget(PresentAsync());

    public void Resurrect()
    {
        // The popup is checked before paying, so a second press after the answer takes no
        // crystals.
        if (_popup is not null && chance.Pay() is { } price) GoOn(ResurrectionType.Hard, price);
    }

    public void Watch(Action refused) => chance.Watch(watched: () => GoOn(ResurrectionType.Ad), refused);

    /// <summary>The game stays paused: the scene is left behind.</summary>
    public void Discard()
    {
        if (_popup is not { } popup) return;
        Close(popup);
        stageEnd.Present(EndSegmentWay.Death);
    }

    private async Task PresentAsync()
    {
        await loop.Delay(FallDuration, sceneLife);
        // Much can happen during the delay: the run may be over, or the hero gone or alive again,
        // and then there is nothing to ask.
        if (stageEnd.IsOver || characters.HeroRx.CurrentValue?.Entity.Has<DeadTag>() != true) return;
        // A run that is already won asks nothing and goes straight to its end.
        if (run.IsWon)
        {
            stageEnd.Present(EndSegmentWay.Death);
            return;
        }
        sounds.PlayEvent("Lose");
        NoteFall();
        pause.PauseGame();
        _popup = new() { UseBackgroundImage = false, UseScreenDim = false, FillContent = true, NeedsAnswer = chance.IsThere, IsDear = true };
        _popup.AddElement(new DefeatPopupElement());
        popups.AddToShowQueue(_popup);
    }

    /// <summary>Once, however often the game is closed at the question.</summary>
    private void NoteFall()
    {
        // The flag is saved along with the fall, so a reloaded game asks again without counting
        // another death. GoOn clears it, and the next fall counts anew.
        if (hero.IsFallNoted) return;
        hero.IsFallNoted = true;
        records.Dead();
        parties.PlayerDeath();
        saves.Save(isInstant: true);
    }

    private void GoOn(ResurrectionType type, uint price = 0)
    {
        if (_popup is not { } popup) return;
        records.Resurrect(type, price);
        (hero.Health, hero.IsFallNoted) = (PlayerLevelSave.FullHealth, false);   // or who closes the game now has paid for nothing
        // Saved before the hero rises, so the payment, the full health and the cleared flag are
        // stored together.
        saves.Save(isInstant: true);
        choice.Resurrect();
        Close(popup);
        pause.ResumeGame();
    }

    private void Close(SimplePopupConfig popup)
    {
        // Forgotten before the popup closes, so an answer given during the closing finds none.
        _popup = null;
        popups.Close(popup);
    }
}
