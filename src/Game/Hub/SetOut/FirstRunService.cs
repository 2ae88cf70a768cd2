using Brevane.Engine.Interface;
using Brevane.Tarnwick.Loading;
using Brevane.Tarnwick.Saves.Run;
using Brevane.Tarnwick.Tutorials;
using Brevane.Tarnwick.Ui;

namespace Brevane.Tarnwick.Hub;

/// <summary>Stands in for the hub until the first run is won: every way leads back into it.</summary>
internal sealed class FirstRunService(
    IStartGameObserver game, LastRun last, ILevelParametersSaveProvider run, IRestoreLevelPopupPresenter question, ITutorialsSaveProvider tutorials,
    IStoryModeService storyMode, ILoadScreen loadScreen, Scene scene)
{
    /// <summary>Begins it anew, unless the player has come further than its first floor.</summary>
    public void GoOn()
    {
        var isLaunch = !game.IsGameLoaded;
        game.StartGame();
        if (last.PutAway() is not null || !last.CanGoOn()) Begin();
        else if (!isLaunch) question.Restore();   // a new language leads here, too
        else if (run.CurrentLevelIndex == 0) Begin();
        else if (last.GoesOnUnasked) question.Restore();
        else Ask();
    }

    private void Begin()
    {
        tutorials.Clear();
        storyMode.StartMission();
    }

    private void Ask()
    {
        // The hub is still shut: what the loading screen has shown stays behind the question.
        var behind = scene.Root.ScreenLayer();
        foreach (var screen in behind.Children) screen.IsActive = false;
        behind.Create("Screens/02-loading/_background").GetBelow<LivingScene>().Backdrop = LoadingPlace.FirstScene;
        question.Show(onDiscard: Begin);
        loadScreen.SetActive(false);
    }
}
