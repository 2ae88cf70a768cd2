/*
 * Asks before quitting the program, with a text that depends on whether the run is already won.
 */
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Scenes;
using Brevane.Tarnwick.Ui.Popups;

namespace Brevane.Tarnwick.Runs;

/// <summary>Tells where the run will go on, before the game ends.</summary>
internal sealed class QuitRunPopupPresenter(IPopupSystem popups, ILevelParametersSaveProvider run, QuitService program)
{
    public void Present()
    {
        var popup = new SimplePopupConfig();
        // The grey button only closes this popup and touches no pause state, so a game paused
        // underneath stays paused.
        popup.AddWhiteText(run.IsWon ? "ui.popup.quit.won" : "ui.popup.quit.run", fontSize: 32).AddIndent(50)
            .AddRow(row => row.AddGreyButton("ui.continue", () => popups.Close(popup)).AddRedButton("ui.label.quit", program.Quit), spacing: 30);
        popups.ForceShow(popup);
    }
}
