namespace Brevane.Tarnwick.Saves;

/// <summary>One record of the save. Each scene has its own, filled as the scene begins.</summary>
internal interface ISave
{
    string Id { get; }

    /// <summary>Written with the names of its classes, and without what is zero or empty.</summary>
    bool IsTypeJson => false;
}

/// <summary>A record that may grow so large that no fight should wait for its text: it is made of a copy, on another thread.</summary>
internal interface ILargeSave : ISave
{
    ISave Copy();
}

/// <summary>A record of the run, which goes with it.</summary>
internal interface ILevelSave : ISave
{
    /// <summary>Back to what it is while no run has started.</summary>
    void ResetToDefaults();

    /// <summary>Clears what belongs to the floor that has ended.</summary>
    void ResetOnEndLevel()
    {
    }
}

/// <summary>Told of the save once all records are filled, in the order written in <see cref="HandlerOrder"/>.</summary>
internal interface ISavePostLoadHandler
{
    /// <param name="success">False if nothing was stored, and the game is new.</param>
    void OnSaveLoaded(bool success);
}

/// <summary>Marks the owner of a record. Such classes are bound by themselves, in the hub and in the level.</summary>
internal interface ISaveProvider;
