using Brevane.Tarnwick.Data.Content;
using Brevane.Tarnwick.Data.Models.Loot;
using Brevane.Tarnwick.Progress;
using Brevane.Tarnwick.Runs;
using Brevane.Tarnwick.Saves.Records;
using Brevane.Tarnwick.Saves.Run;

namespace Brevane.Tarnwick.LootBoxes;

/// <summary>Chooses a chest to take home to the hub.</summary>
internal interface ITimeLootBoxProvider
{
    /// <returns>The chest that the present floor earns. The first floors earn none.</returns>
    TimeLootBoxInfo? GetAvailableTimeLootBox();
}

internal sealed class TimeLootBoxProvider(
    IPlayerGameStatisticsContainer attempts, ILevelParametersSaveProvider run, ISegmentProvider segment, ILevelGameSettingsProvider settings,
    ILevelGameEntitiesProvider entities, PlayerTimeChestsSave save) : ITimeLootBoxProvider
{
    private const int MinSegmentProgress = 2, SegmentAttemptsForEpicLootBox = 3;

    public TimeLootBoxInfo? GetAvailableTimeLootBox()
    {
        if (run.CurrentLevelIndex < MinSegmentProgress) return null;
        var isLastFloor = run.CurrentLevelIndex == segment.CurrentSegment?.Floors.Count - 1;
        var isQuick = attempts.GetSegmentAttemptsAmount(segment.CurrentSegmentIndex) <= SegmentAttemptsForEpicLootBox;
        return Make(isLastFloor && isQuick ? TimeLootBoxType.Epic : GetLootBoxByRotation());
    }

    /// <summary>They come in turn, so that nobody waits long for a good one.</summary>
    private TimeLootBoxType GetLootBoxByRotation()
    {
        var order = settings.GetLevelGameSettings().TimeLootBoxSettings.LootBoxSpawnOrder;
        var turn = save.RotationSettingsIndex < order.Count ? save.RotationSettingsIndex : 0;
        save.RotationSettingsIndex = turn + 1;
        return order[turn];
    }

    private TimeLootBoxInfo? Make(TimeLootBoxType kind) =>
        entities.GetLevelGameEntities().TimeLootBoxModels.FirstOrDefault(model => model.LootBoxType == kind) is { } model
            ? new() { Id = model.Id, TimeLootBoxType = kind, LootId = model.LootId }
            : null;
}
