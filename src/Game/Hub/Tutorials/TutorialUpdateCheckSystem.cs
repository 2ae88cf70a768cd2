using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Sessions;

namespace Brevane.Tarnwick.Tutorials;

/// <summary>Spares players the lessons that came with an update: who has been in the hub before them knows his way.</summary>
internal sealed class TutorialUpdateCheckSystem(
    IGeneralGameEntitiesProvider content, ITutorialsSaveProvider tutorials, IActionsCounterProvider actions, IStoryModeProgressProvider story)
    : ISavePostLoadHandler
{
    private const string MigrateActionCountKey = "MigrateActionCount";

    /// <summary>With it the hub opens, and its lessons begin.</summary>
    private const int FirstMissionFromHub = 2;

    public void OnSaveLoaded(bool success)
    {
        if (!success || actions.GetActionCount(MigrateActionCountKey) > 0) return;
        if (story.CurrentMissionIndex > FirstMissionFromHub)
            foreach (var tutorial in content.GetGeneralsGameEntities().TutorialModels) tutorials.CompleteTutorial(tutorial.Id);
        actions.IncrementActionCount(MigrateActionCountKey);
    }
}
