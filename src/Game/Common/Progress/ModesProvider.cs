using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Loot;
using Brevane.Tarnwick.Saves;
using Brevane.Tarnwick.Saves.Records;
using R3;

namespace Brevane.Tarnwick.Progress;

/// <summary>The ways to play that the story has opened beside itself.</summary>
internal interface IModesProvider
{
    /// <summary>Told whenever there may be a new one.</summary>
    Observable<bool> NewModeOpenedRx { get; }

    bool IsAvailableMode(string modeId);

    void AddAvailableMode(string modeId);
}

internal sealed class ModesProvider(PlayerStatisticSave save, IStoryModeProgressProvider story, IGeneralGameEntitiesProvider entities)
    : IModesProvider, ISaveProvider, ISavePostLoadHandler, IDisposable
{
    private readonly Subject<bool> _newModeOpened = new();

    public Observable<bool> NewModeOpenedRx => _newModeOpened;

    public bool IsAvailableMode(string modeId) => save.AvailableModes.Contains(modeId);

    public void AddAvailableMode(string modeId)
    {
        if (IsAvailableMode(modeId)) return;
        save.AvailableModes.Add(modeId);
        _newModeOpened.OnNext(true);
    }

    public void OnSaveLoaded(bool success)
    {
        if (!success) return;
        GiveWhatIsOwed();
        _newModeOpened.OnNext(true);
    }

    public void Dispose() => _newModeOpened.Dispose();

    /// <summary>Older versions could not give modes. An act that is over cannot do so any more.</summary>
    private void GiveWhatIsOwed()
    {
        var content = entities.GetGeneralsGameEntities();
        foreach (var reward in content.StoryModeProgressRewardModels)
            if (reward.ProgressRequired <= story.StartActProgressPoint && content.FindReward(reward.LootModel) is IModeRewardModel { ModeLootModel: var mode })
                AddAvailableMode(mode.ModeId);
    }
}
