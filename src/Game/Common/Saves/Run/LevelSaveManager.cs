namespace Brevane.Tarnwick.Saves.Run;

/// <summary>What the save knows of the run as a whole.</summary>
internal interface ILevelSaveManager
{
    /// <summary>Begins a run. To be saved by the caller.</summary>
    void SetSegment(int segmentIndex, string segmentId, string environmentId);

    /// <summary>Ends the run, without a way back.</summary>
    void DiscardLevelSave();

    /// <param name="isRestore">The run goes on where it was interrupted.</param>
    void ConfirmRestoreLevelSave(bool isRestore);
}

internal sealed class LevelSaveManager(
    ILevelParametersSaveProvider parameters, IReadOnlyList<ILevelSave> levelSaves, ISaveManager saves) : ILevelSaveManager
{
    public void SetSegment(int segmentIndex, string segmentId, string environmentId)
    {
        DiscardLevelSave();
        parameters.SelectedEnemiesPools.Clear();
        parameters.CurrentSegmentId = segmentId;
        parameters.CurrentSegmentIndex = segmentIndex;
        parameters.CurrentLevelIndex = 0;
        parameters.CurrentEnvironmentId = environmentId;
        ConfirmRestoreLevelSave(isRestore: false);   // it may still be set, if the game was closed while the last run was to go on
    }

    public void DiscardLevelSave()
    {
        foreach (var save in levelSaves) save.ResetToDefaults();
        saves.Save(isInstant: true);
    }

    public void ConfirmRestoreLevelSave(bool isRestore)
    {
        parameters.IsOnLevel = parameters.IsOnLevelConfirmed = true;
        parameters.IsLevelRestored = isRestore;
    }
}
